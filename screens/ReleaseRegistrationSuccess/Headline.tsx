import { spacing, typography } from 'core-theme';
import { Box, Text } from 'core-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

const SIZES = ['4xl', '3xl', '2xl', 'xl'] as const;
const look = { fontWeight: 'black', textAlign: 'center' } as const;

/** As large as its longest word allows, which would be broken in two otherwise. */
export function Headline({ children }: { children: string }) {
  const room = useWindowDimensions().width - 2 * spacing.s16;
  const [longest] = children.split(' ').sort((one, other) => other.length - one.length);
  /** Of that word in the largest size. */
  const [width, setWidth] = useState(0);
  const share = (size: (typeof SIZES)[number]) =>
    typography.fontSizes[size].neue.fontSize / typography.fontSizes['4xl'].neue.fontSize;
  return (
    <Box>
      <Text fontSize={SIZES.find((size) => width * share(size) <= room) ?? 'xl'} {...look} accessibilityRole="header">
        {children}
      </Text>
      <Box absolute w="300%" align="flex-start" opacity={0} aria-hidden pointerEvents="none">
        <Text fontSize="4xl" {...look} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {longest}
        </Text>
      </Box>
    </Box>
  );
}
