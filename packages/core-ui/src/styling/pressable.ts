import { type ComponentProps, useEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';

import type { BoxStyleProps } from './boxStyle';
import { PlatformPressable } from './PlatformPressable';
import type { PlatformPressableProps } from './PlatformPressable.types';

export const AnimatedPressable = Animated.createAnimatedComponent(PlatformPressable);

type Inherited = Omit<PlatformPressableProps, 'style' | 'children' | 'android_ripple' | keyof BoxStyleProps>;

/** What all pressables of the kit take. They can be sized and placed like a box. */
export interface PressableProps extends Inherited, BoxStyleProps {
  children?: React.ReactNode;
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** Readers of the screen hear "button", unless there is nothing to press or the caller knows better. */
export const roleOf = ({ accessible, onPress, accessibilityRole }: PressableProps) =>
  accessibilityRole ?? (onPress && accessible !== false ? 'button' : undefined);

/** Runs from 0 (resting) to 1 (pressed) on the display side. A press answers at once and fades after it. */
export function usePressed({ onPressIn, onPressOut }: PressableProps, fadeIn = 0, fadeOut = 250) {
  const pressed = useSharedValue(0);
  // Where a press opens another screen, a list that rests beneath it never hears of the press's end.
  useEffect(() => () => pressed.set(0), [pressed]);
  return {
    pressed,
    onPressIn: (event: GestureResponderEvent) => {
      pressed.set(fadeIn ? withTiming(1, { duration: fadeIn }) : 1);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      pressed.set(withTiming(0, { duration: fadeOut }));
      onPressOut?.(event);
    },
  };
}
