import { Platform } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

const isWeb = Platform.OS === 'web';

/** The style of a panel that unfolds below its header: `progress` runs from 0 (closed) to 1. */
export const useUnfolding = (height: SharedValue<number>, progress: SharedValue<number>) =>
  useAnimatedStyle(() => {
    const isClosed = progress.get() === 0;
    return {
      // Phones leave out what has no height at all, and could not measure what is in it.
      height: height.get() * progress.get() + 1,
      opacity: isClosed ? 0 : 1,
      // Browsers' tab key would go through fields that nobody sees.
      ...(isWeb && { visibility: isClosed ? 'hidden' : 'visible' }),
    };
  });
