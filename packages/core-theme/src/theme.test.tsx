/*
 * Checks the theme code from end to end: the colours that reach a component for a brand and a
 * device mode, the generated scales, the way colour names are read, and the names inside the font
 * files. The first test goes through the provider and a drawn text, the others call the functions
 * or read the files directly.
 */
import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import { Text, useColorScheme } from 'react-native';

import { fonts } from './fonts';
import { getColor } from './getColor';
import { ThemeProviders, useTheme } from './ThemeProviders';
import { generate } from './themes/generate';

const ShownColor = () => <Text>{useTheme().colors.surface.dark}</Text>;

// Only lumisse has a dark look of its own, so `surface.dark` changes to #0E5542 there. Trovana
// keeps #141414, and a device without a stated mode gets the light theme.
it.each([
  ['trovana', 'dark', '#141414'],
  ['lumisse', 'dark', '#0E5542'],
  ['lumisse', 'unspecified', '#141414'],
] as const)('%s on a device in %s mode', (app, mode, color) => {
  // `jest.mocked` only changes the type: `useColorScheme` must already be a mock before this runs.
  jest.mocked(useColorScheme).mockReturnValue(mode);
  render(
    <ThemeProviders app={app}>
      <ShownColor />
    </ThemeProviders>,
  );
  expect(screen.getByText(color)).toBeTruthy();
});

it('gives every scale eleven steps', () => {
  const { primary, secondary, tertiary } = generate('lumisse').dark.colors;
  for (const scale of [primary, secondary, tertiary]) {
    // The pattern takes capital hex digits only, so a step that is missing, undefined or in small
    // letters lowers the count below eleven.
    expect(Object.values(scale).filter((color) => /^#[0-9A-F]{6}$/.test(color))).toHaveLength(11);
  }
});

// A dot walks into a group and `:o20` sets the opacity to 20 percent: trovana's `status.error`
// #FA3232 becomes rgba(250, 50, 50, 0.2). Names that the theme doesn't hold come back as they are.
it.each([
  ['background', '#FFFFFF'],
  ['primary.base', '#141414'],
  ['status.error:o20', 'rgba(250, 50, 50, 0.2)'],
  ['textPrimary:o0', 'rgba(20, 20, 20, 0)'],
  ['#ff0000:o50', 'rgba(255, 0, 0, 0.5)'],
  ['rebeccapurple', 'rebeccapurple'],
  ['transparent', 'transparent'],
])('reads the colour %s', (color, value) => {
  expect(getColor(generate('trovana').light, color)).toBe(value);
});

it.each(Object.keys(fonts))('the file of %s bears its name, by which phones find it', (family) => {
  const file = readFileSync(`assets/fonts/${family.startsWith('Neue') ? 'neue' : 'orvek'}/${family}.ttf`);
  // Font files can store their names as UTF-16 with the high byte first, so each plain letter
  // follows a zero byte.
  expect(file.includes(Buffer.from(`\0${family.split('').join('\0')}`))).toBe(true);
});
