import { ABox, TopNavigation } from 'core-ui';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { SURFACE_POINTS } from './scrollPoints';

export function Surface({ translateY }: { translateY: SharedValue<number> }) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(translateY.get(), SURFACE_POINTS.offsets, SURFACE_POINTS.opacities, Extrapolation.CLAMP),
  }));
  return (
    <ABox absolute inset={0} pointerEvents="none" shouldRasterizeIOS style={fade}>
      <TopNavigation.Surface divider />
    </ABox>
  );
}
