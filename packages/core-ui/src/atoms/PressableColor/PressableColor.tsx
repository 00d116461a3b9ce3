import { type Color, duration, getColor, useTheme } from 'core-theme';
import { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { useBoxProps } from '../../styling/boxStyle';
import { AnimatedPressable, type PressableProps, roleOf, usePressed } from '../../styling/pressable';

export interface PressableColorProps extends PressableProps {
  isSelected?: boolean;
  /** A selected one can be pressed again to take the choice back. */
  enableDeselect?: boolean;
  /** The background while pressed or selected. */
  pressedColor?: Color;
}

/** For rows: their delay keeps them from flashing up whenever a scroll starts on them. */
export function PressableColor({
  isSelected,
  enableDeselect = true,
  pressedColor = 'backgroundXLight',
  bg,
  unstable_pressDelay = duration.d50,
  ...props
}: PressableColorProps) {
  const theme = useTheme();
  const { style, ...rest } = useBoxProps(props);
  const { pressed, ...handlers } = usePressed(props);
  const tint = getColor(theme, pressedColor);
  const resting = isSelected ? getColor(theme, 'backgroundGray') : getColor(theme, bg ?? `${pressedColor}:o0`);
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pressed.get(), [0, 1], [resting, tint]),
  }));
  return (
    <AnimatedPressable
      {...rest}
      {...handlers}
      accessibilityRole={roleOf(props)}
      accessibilityState={props.accessibilityState ?? (isSelected === undefined ? undefined : { selected: isSelected })}
      unstable_pressDelay={unstable_pressDelay}
      disabled={props.disabled || (isSelected && !enableDeselect)}
      style={[style, background]}
    />
  );
}
