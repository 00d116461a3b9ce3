import { duration } from 'core-theme';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** The style of a footer that comes up from below the screen, and goes there again. */
export function useSlideUp(isShown: boolean, height: number, milliseconds: number = duration.d300) {
  const offset = useSharedValue(height);
  useEffect(
    () => offset.set(withTiming(isShown ? 0 : height, { duration: milliseconds })),
    [offset, isShown, height, milliseconds],
  );
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
