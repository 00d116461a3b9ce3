/*
 * Draws one segment of the stepper: a bar that fills, then an icon that gets a badge in the
 * success colour. Both parts time themselves from `turn` without signalling each other, so their
 * delays must be changed together. `index` is the place in the row and `turn` the order of
 * movement; they differ when segments empty from the end.
 */
import { duration } from 'core-theme';
import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  ZoomIn,
  ZoomOut,
} from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { type IconName, Svg } from '../../atoms/Svg';

interface Place {
  index: number;
  /** When it is this segment's turn to move. */
  turn: number;
}

function StepProgress({ percentage, turn }: Place & { percentage: number }) {
  const progress = useSharedValue(0);
  // The value starts at 0, so on mount the bar grows from nothing; later it moves on from where it
  // stands. Turn 1 starts after one `d400`, just when the bar of turn 0 has finished.
  useEffect(() => {
    const move = withTiming(percentage, { duration: duration.d400, easing: Easing.linear });
    progress.set(withDelay(turn * duration.d400, move));
  }, [percentage, turn, progress]);
  const fill = useAnimatedStyle(() => ({ width: `${progress.get()}%` }));
  return (
    <Box flex={1} h={5} bg="grayLightBorder">
      <ABox h={5} bg="status.success" style={fill} />
    </Box>
  );
}

const SIZE = { w: 's32', h: 's32', borderRadius: 'r16' } as const;

/**
 * The badge enters once its own bar is done, at `turn + 1` times `d400`, plus `index` times
 * `d200`: for index 1 and turn 1 that is two `d400` and one `d200`. On leaving, index 1 goes at
 * once and index 0 one `d400` later.
 */
function StepItem({ icon, isActive, index, turn }: Place & { icon: IconName; isActive: boolean }) {
  return (
    <Center {...SIZE} bg="secondary.base">
      <Svg name={icon} color="primary.base" />
      {isActive && (
        <ABox
          absolute
          inset={0}
          entering={ZoomIn.duration(150)
            .springify()
            .delay(index * duration.d200 + (turn + 1) * duration.d400)}
          exiting={ZoomOut.duration(150)
            .springify()
            .delay(Math.abs(index - 1) * duration.d400)}
        >
          <Center {...SIZE} bg="status.success">
            <Svg name={icon} />
          </Center>
        </ABox>
      )}
    </Center>
  );
}

interface Props extends Place {
  icon: IconName;
  isActive: boolean;
  percentage: number;
  share: number;
}

export const Step = ({ icon, isActive, percentage, share, ...place }: Props) => (
  <Row flex={share} align="center">
    <StepProgress percentage={percentage} {...place} />
    <StepItem icon={icon} isActive={isActive} {...place} />
  </Row>
);
