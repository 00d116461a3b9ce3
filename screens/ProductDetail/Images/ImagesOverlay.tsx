import { Device } from 'core-theme';
import { ABox } from 'core-ui';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { PRODUCT_IMAGE_HEIGHT } from '../sizes';

const POINTS = [
  0,
  PRODUCT_IMAGE_HEIGHT / 3,
  PRODUCT_IMAGE_HEIGHT / 1.5,
  PRODUCT_IMAGE_HEIGHT - Device.topNavigationHeight,
];
const OPACITIES = [0, 0, 0.5, 0.9];

/** Pales the pictures while the page scrolls over them. */
export function ImagesOverlay({ translateY }: { translateY: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(translateY.get(), POINTS, OPACITIES, 'clamp') }));
  return <ABox absolute inset={0} bg="singletons.white" pointerEvents="none" style={style} />;
}
