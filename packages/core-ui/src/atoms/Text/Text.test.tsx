import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text } from './Text';

const readSize = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).fontSize;

/** What the phone tells of the lines that it has made of the text. */
function breakInto(...texts: string[]) {
  const lines = texts.map((text) => ({ text }));
  fireEvent(screen.getByText(texts.join('')), 'textLayout', { nativeEvent: { lines } });
}

it.each([
  ['whole words', ['EINE ', 'GESCHENKKARTE'], 42],
  ['a hyphen at the end of a line', ['GESCHENK-', 'KARTE'], 42],
  ['a slash at the end of a line', ['TRAININGSHOSEN/', 'SHORTS'], 42],
  ['a word that goes on in the next line', ['EINE ', 'GESCHENKKA', 'RTE'], (42 * 10) / 13],
  ['a word that would get too small', ['WWW.EXAMPLE', '.COM/GESCHE', 'NKKARTE'], 42 * 0.6],
])('%s', (_, lines, size) => {
  render(<Text fontSize="3xl">{lines.join('')}</Text>);
  breakInto(...lines);
  expect(readSize(lines.join(''))).toBeCloseTo(size);
});

it('gets smaller until the word fits, and another text begins with its own size', () => {
  const { rerender } = render(<Text fontSize="3xl">GESCHENKKARTE</Text>);
  breakInto('GESCHENKKA', 'RTE');
  breakInto('GESCHENKKART', 'E');
  breakInto('GESCHENKKARTE');
  expect(readSize('GESCHENKKARTE')).toBeCloseTo((((42 * 10) / 13) * 12) / 13);
  rerender(<Text fontSize="3xl">GUTSCHEINKARTE</Text>);
  expect(readSize('GUTSCHEINKARTE')).toBe(42);
});
