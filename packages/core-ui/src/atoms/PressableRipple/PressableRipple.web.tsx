import { type Color, getColor, useTheme } from 'core-theme';
import { useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useBoxProps } from '../../styling/boxStyle';
import { PlatformPressable } from '../../styling/PlatformPressable';
import { roleOf } from '../../styling/pressable';
import { Box } from '../Box';
import type { PressableRippleProps } from './PressableRipple.types';

const RADIUS = 450;
const grow = { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } };

interface Touch {
  id: number;
  x: number;
  y: number;
  isOver: boolean;
}

/** Browsers have no ripples of their own: a circle grows from the touch and fades when the finger lifts. */
function Ripple({ touch, color }: { touch: Touch; color: Color }) {
  const backgroundColor = getColor(useTheme(), color);
  return (
    <Box absolute inset={0} overflow="hidden" pointerEvents="none">
      <Animated.View
        key={touch.id}
        style={{
          position: 'absolute',
          left: touch.x - RADIUS,
          top: touch.y - RADIUS,
          width: 2 * RADIUS,
          height: 2 * RADIUS,
          borderRadius: RADIUS,
          backgroundColor,
          opacity: touch.isOver ? 0 : 1,
          transitionProperty: 'opacity',
          transitionDuration: 300,
          animationName: grow,
          animationDuration: 500,
          animationTimingFunction: 'ease-out',
        }}
      />
    </Box>
  );
}

export function PressableRipple({ rippleConfig, children, ...props }: PressableRippleProps) {
  const [touch, setTouch] = useState<Touch>();
  const { style, ...rest } = useBoxProps(props);

  const start = (event: GestureResponderEvent) => {
    const { locationX: x, locationY: y, timestamp } = event.nativeEvent;
    setTouch({ id: timestamp, x, y, isOver: false });
    props.onPressIn?.(event);
  };
  const end = (event: GestureResponderEvent) => {
    setTouch((last) => last && { ...last, isOver: true });
    props.onPressOut?.(event);
  };
  const ripple = touch && <Ripple touch={touch} color={(rippleConfig?.color as string) ?? 'primary.base:o10'} />;
  return (
    <PlatformPressable
      accessibilityRole={roleOf(props)}
      {...rest}
      style={style as StyleProp<ViewStyle>}
      onPressIn={start}
      onPressOut={end}
    >
      {!rippleConfig?.foreground && ripple}
      {children}
      {rippleConfig?.foreground && ripple}
    </PlatformPressable>
  );
}
