import { useState } from 'react';
import { type NativeSyntheticEvent, Text, type TextLayoutEventData } from 'react-native';

import { SMALLEST, type WholeWordsProps } from './WholeWords.types';

/**
 * How much of the word that goes on in the next line has found room in its own. All of it, when none does. A line may
 * end at a dash or a slash as well.
 */
function findRoom(lines: string[]) {
  for (const [index, line] of lines.entries()) {
    const [start = ''] = /[^\s/–—-]*$/.exec(line) ?? [];
    const [rest = ''] = /^\S*/.exec(lines[index + 1] ?? '') ?? [];
    if (start && rest) return start.length / (start.length + rest.length);
  }
  return 1;
}

/**
 * A text with a long word, which gets smaller where that has no room in a line: phones would break it anywhere. Their own
 * `adjustsFontSizeToFit` only counts lines.
 */
export function WholeWords({ fontSize, style, ...props }: WholeWordsProps) {
  const [share, setShare] = useState(1);
  // Comes again with the smaller text, until the word is whole.
  const measure = ({ nativeEvent: { lines } }: NativeSyntheticEvent<TextLayoutEventData>) =>
    setShare(Math.max(SMALLEST, share * findRoom(lines.map(({ text }) => text))));
  return <Text {...props} onTextLayout={measure} style={[style, share < 1 && { fontSize: fontSize * share }]} />;
}
