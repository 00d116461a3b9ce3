import { useLatest } from 'core-hooks';
import { useEffect } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

import type { LottieBoxProps } from './LottieBox.types';

/** Whoever wants less motion sees the last picture at once. What waits for the end hears of it all the same. */
export function useStillPicture({ autoPlay, loop, onAnimationFinish }: Partial<LottieBoxProps>) {
  const isStill = useReducedMotion();
  const finish = useLatest(onAnimationFinish);
  const isOver = isStill && autoPlay && !loop;
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, finish]);
  return isStill;
}
