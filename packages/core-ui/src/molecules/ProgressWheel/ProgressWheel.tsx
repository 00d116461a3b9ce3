/*
 * Draws a ring of unlit lines as one path and lays a lit StrokeLine over each of them. Each
 * StrokeLine works out its own opacity from the shared progress value, so the ring can move
 * without a React render. The middle holds the children or, without them, a Ticker that gets the
 * remaining props.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Ticker } from '../Ticker';
import { INACTIVE } from '../Ticker/countdownColors';
import { StrokeLine } from './StrokeLine';

interface Props extends ComponentProps<typeof Ticker> {
  /** Points. */
  size: number;
  strokeWidth?: number;
  strokeLength?: number;
  divisions?: number;
  /** From 0 to 1. */
  progress: SharedValue<number>;
  /** In the middle, in place of the time. */
  children?: ReactNode;
}

/** From the middle outwards, clockwise from twelve o'clock. */
function getLines({
  size,
  strokeWidth,
  strokeLength,
  divisions,
}: Required<Pick<Props, 'size' | 'strokeWidth' | 'strokeLength' | 'divisions'>>) {
  // With a size of 200, a stroke width of 4 and a length of 16 the middle is 100, and the lines
  // run from radius 80 to 96. One stroke width stays free at the edge.
  const middle = size / 2;
  const inner = middle - strokeLength - strokeWidth;
  const outer = inner + strokeLength;
  return Array.from({ length: divisions }, (_, index) => {
    const angle = (2 * Math.PI * index) / divisions;
    // Screen y grows downwards, so the cosine is negated to put index 0 at the top. Of 60
    // divisions, index 15 has a quarter turn and lies at three o'clock.
    const [x, y] = [Math.sin(angle), -Math.cos(angle)];
    return `M${middle + inner * x} ${middle + inner * y}L${middle + outer * x} ${middle + outer * y}`;
  });
}

/** A ring of short lines that light up one after another. */
export function ProgressWheel({
  size,
  strokeWidth = 4,
  strokeLength = 16,
  divisions = 60,
  progress,
  children,
  ...ticker
}: Props) {
  // A line's text is also its key. Of 60 lines, the one at index 15 starts to light at 14/60 and
  // is full at 0.25; the first is already full at 0.
  const lines = getLines({ size, strokeWidth, strokeLength, divisions });
  return (
    <Center w={size} h={size}>
      <Svg width={size} height={size}>
        <Path d={lines.join('')} stroke={INACTIVE} strokeWidth={strokeWidth} />
        {lines.map((line, index) => (
          <StrokeLine
            key={line}
            d={line}
            strokeWidth={strokeWidth}
            turn={index / divisions}
            step={1 / divisions}
            progress={progress}
          />
        ))}
      </Svg>
      <Box absolute inset={0} align="center" justify="center">
        {children || <Ticker {...ticker} />}
      </Box>
    </Center>
  );
}
