import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { ICON_DELAY, ICON_DURATION, PROGRESS_DURATION, PROGRESS_SIZE } from './constants';

export function StepProgress({ index, isActive }: { index: number; isActive: boolean }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const fill = withTiming(isActive ? 1 : 0, { duration: PROGRESS_DURATION, easing: Easing.linear });
    progress.set(withDelay((index + 1) * (ICON_DURATION + ICON_DELAY), fill));
  }, [progress, index, isActive]);
  const width = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return (
    <Box flex={1} h={PROGRESS_SIZE} bg="secondary.base" zIndex="z1">
      <ABox h={PROGRESS_SIZE} bg="status.success" style={width} />
    </Box>
  );
}
