import { getColor, useTheme } from 'core-theme';
import { useId } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedProps, useSharedValue } from 'react-native-reanimated';
import Svg, { G, Image, Mask, Path, Rect } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { Box } from '../../atoms/Box';
import { testID } from '../../testID';
import { getShare, scratch } from './scratchGrid';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const BRUSH = 44;
/** Nobody scratches every corner. */
const ENOUGH = 0.5;

interface Props {
  /** The cover: a picture's address. */
  pattern: string;
  /** Points. */
  width: number;
  height: number;
  /** Called once, when enough of the cover is gone. */
  onFinished: () => void;
}

/** A cover that a finger scratches away. */
export function ScratchArea({ pattern, width, height, onFinished }: Props) {
  const theme = useTheme();
  const id = `scratched-${useId().replace(/\W/g, '')}`;
  const line = useSharedValue('M-100 -100');
  const cells = useSharedValue<boolean[]>([]);
  const isFinished = useSharedValue(false);
  const drawn = useAnimatedProps(() => ({ d: line.get() }));

  const pan = Gesture.Pan()
    .minDistance(0)
    .onBegin(({ x, y }) => line.set(`${line.get()}M${x} ${y}l0.1 0`))
    .onUpdate(({ x, y }) => {
      line.set(`${line.get()}L${Math.round(x)} ${Math.round(y)}`);
      cells.set([...scratch(cells.get(), x, y, { width, height }, BRUSH / 2)]);
    })
    // Not before the finger is lifted: browsers would take the next tap for the rest of a touch whose target has gone.
    .onFinalize(() => {
      if (isFinished.get() || getShare(cells.get()) < ENOUGH) return;
      isFinished.set(true);
      scheduleOnRN(onFinished);
    });

  return (
    <GestureDetector gesture={pan}>
      <Box
        w={width}
        h={height}
        collapsable={false}
        testID={testID.general.scratchArea}
        style={{ touchAction: 'none' } as object}
      >
        <Svg width={width} height={height}>
          <Mask id={id} x={0} y={0} width={width} height={height} maskUnits="userSpaceOnUse">
            <Rect width={width} height={height} fill="white" />
            <AnimatedPath
              animatedProps={drawn}
              d="M-100 -100"
              fill="none"
              stroke="black"
              strokeWidth={BRUSH}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Mask>
          <G mask={`url(#${id})`}>
            {/* Covers until the picture has loaded, and when it never does. */}
            <Rect width={width} height={height} fill={getColor(theme, 'backgroundDark')} />
            <Image href={{ uri: pattern }} width={width} height={height} preserveAspectRatio="xMidYMid slice" />
          </G>
        </Svg>
      </Box>
    </GestureDetector>
  );
}
