/*
 * Draws a progress ring from two circles of the same shape: a full track and, above it, a dashed
 * one whose offset hides the part not yet done. The shared value drives the ring without rendering
 * React again. The percentage in the middle goes through React state instead, and is set when the
 * whole number changes.
 */
import { byBrand } from 'core-config';
import { type FontSize, useTheme } from 'core-theme';
import { type ReactNode, useState } from 'react';
import Animated, { type SharedValue, useAnimatedProps, useAnimatedReaction } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface Props {
  /** Points. */
  size: number;
  /** From 0 to 1. */
  progress: SharedValue<number>;
  strokeWidth?: number;
  fontSize?: FontSize;
  /** Stands in the middle instead of the percentage. */
  children?: ReactNode;
}

function Percentage({ progress, fontSize = 'xl' }: Pick<Props, 'progress' | 'fontSize'>) {
  const [percent, setPercent] = useState(0);
  useAnimatedReaction(
    // 0.57 * 100 is a little less than 57.
    () => Math.floor(progress.get() * 100 + 1e-9),
    (next, last) => {
      // The reaction runs as a worklet, so the state setter has to be called back on the React
      // Native thread. Comparing first spares a render for frames that show the same number.
      if (next !== last) scheduleOnRN(setPercent, next);
    },
  );
  return (
    <Row>
      <Text
        fontSize={fontSize}
        fontWeight="heavy"
        color={byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' })}
      >
        {`${percent}%`}
      </Text>
    </Row>
  );
}

/** A ring that fills clockwise from the top. */
export function CircularProgress({ size, progress, strokeWidth = 14, fontSize, children }: Props) {
  const { colors } = useTheme();
  // A stroke is centred on its path, so half of it lies outside the radius: size 140 and stroke 14
  // give 63, and 63 + 7 just reaches the edge at 70.
  const radius = size / 2 - strokeWidth / 2;
  const length = 2 * Math.PI * radius;
  const middle = size / 2;
  const circle = {
    cx: middle,
    cy: middle,
    r: radius,
    strokeWidth,
    fill: 'none',
    strokeLinecap: 'round',
    // Circles begin at the right.
    transform: `rotate(-90 ${middle} ${middle})`,
  } as const;
  // One dash as long as the ring is shifted by the part not yet done. With radius 63 the length is
  // about 395.8, so 0.57 leaves an offset of about 170.2.
  const fill = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - progress.get()),
    // The round ends of a line without length would still make a dot.
    strokeOpacity: progress.get() > 0 ? 1 : 0,
  }));

  return (
    <Box wide h={size} w={size} align="center">
      <Svg width={size} height={size}>
        <Circle {...circle} stroke={colors.backgroundXGray} />
        <AnimatedCircle
          {...circle}
          stroke={colors.status.success}
          strokeDasharray={[length, length]}
          animatedProps={fill}
        />
      </Svg>
      <Box absolute inset={0} align="center" justify="center">
        {!children && <Percentage progress={progress} fontSize={fontSize} />}
        {children}
      </Box>
    </Box>
  );
}
