import { duration } from 'core-theme';
import { memo, type ReactNode, useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';

interface Props {
  isLoading: boolean;
  children?: ReactNode;
  /** Milliseconds. */
  hideDuration?: number;
}

/** Lays a placeholder over the top of content that loads, and fades it out. */
export const LazySkeleton = memo(function LazySkeleton({ isLoading, children, hideDuration = duration.d300 }: Props) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.set(isLoading ? 1 : withTiming(0, { duration: hideDuration, easing: Easing.linear }));
  }, [opacity, isLoading, hideDuration]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <ABox absolute top={0} left={0} right={0} zIndex="z10" pointerEvents="none" aria-hidden={!isLoading} style={style}>
      {children}
    </ABox>
  );
});
