import { useAnimatedStyle } from 'react-native-reanimated';

import { useBoxProps } from '../../styling/boxStyle';
import { AnimatedPressable, type PressableProps, roleOf, usePressed } from '../../styling/pressable';

const OPACITY = { none: 1, xLow: 0.85, low: 0.7, high: 0.5, xHeight: 0.3 };

export interface PressableOpacityProps extends PressableProps {
  /** How much it dims while pressed. */
  opacityStrength?: keyof typeof OPACITY;
}

export function PressableOpacity({ opacityStrength = 'low', ...props }: PressableOpacityProps) {
  const { style, ...rest } = useBoxProps(props);
  const { pressed, ...handlers } = usePressed(props);
  const dimmed = OPACITY[opacityStrength];
  const dim = useAnimatedStyle(() => ({ opacity: 1 - pressed.get() * (1 - dimmed) }));
  return <AnimatedPressable {...rest} {...handlers} accessibilityRole={roleOf(props)} style={[style, dim]} />;
}
