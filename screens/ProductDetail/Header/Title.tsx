import { ABox, Text } from 'core-ui';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { TITLE_POINTS } from './scrollPoints';

interface Props {
  translateY: SharedValue<number>;
  children?: string | null;
}

/** The page has the name as its heading; readers of the screen need no second one. */
export function Title({ translateY, children }: Props) {
  const slide = useAnimatedStyle(() => {
    const follow = (values: number[]) =>
      interpolate(translateY.get(), TITLE_POINTS.offsets, values, Extrapolation.CLAMP);
    return { opacity: follow(TITLE_POINTS.opacities), transform: [{ translateY: follow(TITLE_POINTS.shifts) }] };
  });
  return (
    <ABox mx="s66" shouldRasterizeIOS aria-hidden style={slide}>
      <Text fontWeight="heavy" textAlign="center" numberOfLines={1} m={0}>
        {children}
      </Text>
    </ABox>
  );
}
