/*
 * Draws one box of the code entry: its digit, the cursor when it is next in line, and a border
 * whose colour tells its state. The parent decides what it shows; the cell itself keeps just the
 * animated value behind the border.
 */
import { useTheme } from 'core-theme';
import { useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Text } from '../../atoms/Text';
import { Cursor } from './Cursor';
import { HEIGHT, WIDTH } from './constants';

interface Props {
  symbol?: string;
  isFocused: boolean;
  hasError: boolean;
}

export function Cell({ symbol, isFocused, hasError }: Props) {
  const { status, inputBorder, primary } = useTheme().colors;
  const colors = [status.error, inputBorder, primary.base];
  // -1 is an error, 0 an empty cell at rest, 1 a focused or filled one; they match the order of
  // `colors`.
  const mood = useSharedValue(0);

  useEffect(() => {
    // An error wins over focus and content, so filled cells take the error colour too.
    if (hasError) mood.set(withTiming(-1));
    else mood.set(withTiming(isFocused || symbol ? 1 : 0));
  }, [hasError, isFocused, symbol, mood]);

  const border = useAnimatedStyle(() => ({ borderColor: interpolateColor(mood.get(), [-1, 0, 1], colors) }));

  return (
    <ABox
      w={WIDTH}
      h={HEIGHT}
      flexShrink={1}
      borderRadius="rb8"
      borderWidth="s2"
      align="center"
      justify="center"
      style={border}
    >
      <Text fontSize="xl" fontWeight="heavy" m={0}>
        {symbol}
      </Text>
      {isFocused && (
        <Center absolute inset={0}>
          <Cursor />
        </Center>
      )}
    </ABox>
  );
}
