import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** The style of a panel that unfolds below its header: `progress` runs from 0 (closed) to 1. */
export const useUnfolding = (height: SharedValue<number>, progress: SharedValue<number>) =>
  useAnimatedStyle(() => ({
    // Phones leave out what has no height at all, and could not measure what is in it.
    height: height.get() * progress.get() + 1,
    opacity: progress.get() === 0 ? 0 : 1,
  }));
