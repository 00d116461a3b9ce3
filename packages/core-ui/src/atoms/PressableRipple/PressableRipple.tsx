import { Device, getColor, useTheme } from 'core-theme';
import type { StyleProp, ViewStyle } from 'react-native';

import { useBoxProps } from '../../styling/boxStyle';
import { PlatformPressable } from '../../styling/PlatformPressable';
import { roleOf } from '../../styling/pressable';
import { PressableOpacity } from '../PressableOpacity';
import type { PressableRippleProps } from './PressableRipple.types';

/** Only Android draws ripples. The other phones dim what is pressed, as their own apps do. */
export function PressableRipple({ rippleConfig, ...props }: PressableRippleProps) {
  const color = getColor(useTheme(), 'primary.base:o10');
  const { style, ...rest } = useBoxProps(props);
  if (Device.isApple) return <PressableOpacity {...props} />;
  return (
    <PlatformPressable
      {...rest}
      accessibilityRole={roleOf(props)}
      android_ripple={{ color, ...rippleConfig }}
      style={style as StyleProp<ViewStyle>}
    />
  );
}
