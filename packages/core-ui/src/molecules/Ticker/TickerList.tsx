import { type FontSize, type Spacing, spacing } from 'core-theme';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

const DIGITS = Array.from({ length: 10 }, (_, digit) => digit);

interface Props {
  digit: number;
  color: string;
  fontSize: FontSize;
  lineHeight: Spacing;
}

/** A strip of all digits behind a window that shows one. */
export function TickerList({ digit, color, fontSize, lineHeight }: Props) {
  const height = spacing[lineHeight];
  const offset = useSharedValue(-height * digit);
  useEffect(() => offset.set(withSpring(-height * digit)), [offset, height, digit]);
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Box h={height} overflow="hidden">
      <ABox style={roll}>
        {DIGITS.map((each) => (
          <Text
            key={each}
            h={height}
            fontSize={fontSize}
            lineHeight={lineHeight}
            fontWeight="heavy"
            textAlign="center"
            m={0}
            // Larger ones would not fit into the window.
            allowFontScaling={false}
            style={{ color }}
          >
            {each}
          </Text>
        ))}
      </ABox>
    </Box>
  );
}
