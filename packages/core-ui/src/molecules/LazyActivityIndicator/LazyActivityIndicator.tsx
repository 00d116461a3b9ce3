import { duration } from 'core-theme';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { ABox } from '../../atoms/Box';

/** A spinner over the whole parent. Touches reach what lies below at all times. */
export function LazyActivityIndicator({ isLoading }: { isLoading: boolean }) {
  const progress = useSharedValue(isLoading ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(isLoading ? 1 : 0, { duration: duration.d500 }));
  }, [progress, isLoading]);
  const style = useAnimatedStyle(() => ({ opacity: progress.get() }));
  return (
    <ABox
      absolute
      inset={0}
      align="center"
      justify="center"
      bg="background"
      pointerEvents="none"
      aria-hidden={!isLoading}
      style={style}
    >
      <ActivityIndicator size="large" animating={isLoading} />
    </ABox>
  );
}
