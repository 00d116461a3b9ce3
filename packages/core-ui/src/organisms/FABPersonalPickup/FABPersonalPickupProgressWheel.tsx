import { useBottomTabHeight, useTopNavigationHeight } from 'core-hooks';
import type { PersonalPickupRecord } from 'core-stores';
import { spacing } from 'core-theme';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { FABProgressWheel } from './FABProgressWheel';

const SPACING = spacing.s16;
const SIZE = spacing.s64;
/** Browsers press whatever the finger leaves, also after a drag. */
const AFTER_DRAG = 300;

/** A bubble that can be dragged, and rests at the nearer side. */
export function FABPersonalPickupProgressWheel(pickup: PersonalPickupRecord) {
  const window = useWindowDimensions();
  const [deviceWidth] = useState(window.width);
  const { height: navigationHeight } = useTopNavigationHeight();
  const { height: tabHeight } = useBottomTabHeight();
  const [left, right] = [SPACING, deviceWidth - SPACING - SIZE];
  const [top, bottom] = [navigationHeight + SPACING, window.height - tabHeight - SPACING - SIZE];

  const offsetX = useSharedValue(right);
  const offsetY = useSharedValue(bottom);
  const pressed = useSharedValue(false);
  const lastDrag = useSharedValue(0);

  const pan = Gesture.Pan()
    .onBegin(() => pressed.set(true))
    .onChange(({ changeX, changeY }) => {
      const [x, y] = [offsetX.get() + changeX, offsetY.get() + changeY];
      const [nearX, nearY] = [clamp(x, left, right), clamp(y, top, bottom)];
      offsetX.set(x === nearX ? x : withSpring(nearX));
      offsetY.set(y === nearY ? y : withSpring(nearY));
    })
    .onEnd(({ absoluteX, velocityX, velocityY }) => {
      lastDrag.set(Date.now());
      offsetX.set(withSpring(absoluteX < deviceWidth / 2 ? left : right, { velocity: velocityX }));
      offsetY.set(withSpring(clamp(offsetY.get(), top, bottom), { velocity: velocityY }));
    })
    .onFinalize(() => pressed.set(false));

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: offsetX.get() },
      { translateY: offsetY.get() },
      { scale: withTiming(pressed.get() ? 1.2 : 1) },
    ],
  }));

  return (
    <GestureDetector gesture={pan}>
      <ABox absolute top={0} left={0} w={SIZE} h={SIZE} borderRadius="r50" style={place}>
        <FABProgressWheel {...pickup} canPress={() => Date.now() - lastDrag.get() > AFTER_DRAG} />
      </ABox>
    </GestureDetector>
  );
}
