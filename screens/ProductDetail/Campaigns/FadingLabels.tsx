import { AText, Box, Text, type useFold } from 'core-ui';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  progress: ReturnType<typeof useFold>['progress'];
  more?: string | null;
  less?: string | null;
}

const useFade = (progress: SharedValue<number>, points: number[], opacities: number[]) =>
  useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), points, opacities, 'clamp') }));

/** What a press does, in a line that fades from one text to the other while the panel moves. */
export function FadingLabels({ progress, more, less }: Props) {
  const label = { fontSize: '3xs', textDecoration: 'underline', absolute: true, top: 0, left: 0, m: 0 } as const;
  return (
    <Box aria-hidden>
      <Text fontSize="3xs" m={0}>
        {' '}
      </Text>
      <AText {...label} style={useFade(progress, [0, 0.5], [1, 0])}>
        {more}
      </AText>
      <AText {...label} style={useFade(progress, [0.5, 1], [0, 1])}>
        {less}
      </AText>
    </Box>
  );
}
