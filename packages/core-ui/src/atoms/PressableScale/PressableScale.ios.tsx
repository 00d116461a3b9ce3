import { useAnimatedStyle } from 'react-native-reanimated';

import { useBoxProps } from '../../styling/boxStyle';
import { AnimatedPressable, roleOf, usePressed } from '../../styling/pressable';
import type { PressableScaleProps } from './PressableScale.types';

export function PressableScale({ scaleTo = 0.96, rippleConfig: _, ...props }: PressableScaleProps) {
  const { style, ...rest } = useBoxProps(props);
  const { pressed, ...handlers } = usePressed(props, 100, 150);
  const shrink = useAnimatedStyle(() => ({ transform: [{ scale: 1 - pressed.get() * (1 - scaleTo) }] }));
  return <AnimatedPressable accessibilityRole={roleOf(props)} {...rest} {...handlers} style={[style, shrink]} />;
}
