import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

interface Countdown {
  /** Milliseconds, both. */
  timeLeft: number;
  duration: number;
}

/** The share of a countdown that has passed. Its time changes once a second; this moves on in between. */
export function usePickupProgress({ timeLeft, duration }: Countdown) {
  const progress = useSharedValue(0);
  useEffect(
    () => progress.set(withTiming(1 - timeLeft / duration, { duration: 1000, easing: Easing.linear })),
    [progress, timeLeft, duration],
  );
  return progress;
}
