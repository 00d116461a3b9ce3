import { type Color, duration, getColor, type Radius, useTheme } from 'core-theme';
import { useEffect } from 'react';
import { Easing, interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ABox } from '../Box';
import { Col } from '../Col';

interface Props {
  /** From 0 to 1. */
  progress: number;
  size?: 'small' | 'medium';
  color?: Color;
  /** Colour of the track. */
  surface?: Color;
  borderRadius?: Radius | number;
  /** For readers of the screen. A bar without it only draws what stands beside it. */
  name?: string;
}

/** The bar keeps its colour until nine tenths and turns into the success colour over the last one. */
export function ProgressBar({
  progress,
  size = 'small',
  color = 'primary.base',
  surface = 'backgroundLight',
  borderRadius = 'r16',
  name,
}: Props) {
  const theme = useTheme();
  const shown = useSharedValue(0);
  const from = getColor(theme, color);
  const to = theme.colors.status.success;

  useEffect(() => {
    shown.set(withTiming(progress, { duration: duration.d500, easing: Easing.inOut(Easing.ease) }));
  }, [shown, progress]);
  const fill = useAnimatedStyle(() => ({
    width: `${shown.get() * 100}%`,
    backgroundColor: interpolateColor(shown.get(), [0, 0.9, 1], [from, from, to]),
  }));

  return (
    <Col wide>
      <Col
        wide
        bg={surface}
        h={size === 'small' ? 's4' : 's12'}
        borderRadius={borderRadius}
        overflow="hidden"
        {...(name && {
          accessible: true,
          accessibilityRole: 'progressbar',
          accessibilityLabel: name,
          'aria-valuemin': 0,
          'aria-valuemax': 100,
          'aria-valuenow': Math.round(progress * 100),
        })}
      >
        <ABox tall borderRadius={borderRadius} style={fill} />
      </Col>
    </Col>
  );
}
