/*
 * Checks the background that a colour's name leads to. For names without a colour nothing is
 * rendered, so there is no root and the result is undefined.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ColorSquare } from './ColorSquare';

it.each([
  ['Navy', '#000080'],
  ['Black', '#000000'],
  ['Transparent', undefined],
  ['Camouflage', undefined],
])('%s is shown as %s', (colorName, color) => {
  render(<ColorSquare colorName={colorName} />);
  expect(StyleSheet.flatten(screen.root?.props.style)?.backgroundColor).toBe(color);
});
