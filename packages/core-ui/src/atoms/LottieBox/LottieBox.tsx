import LottieView, { type AnimationObject } from 'lottie-react-native';

import type { LottieBoxProps } from './LottieBox.types';
import { useStillPicture } from './useStillPicture';

/** Plays an animated drawing. */
export function LottieBox({
  source,
  width = '100%',
  height = '100%',
  autoPlay = true,
  loop = true,
  onAnimationFinish,
  style,
  ...props
}: LottieBoxProps) {
  const isStill = useStillPicture({ autoPlay, loop, onAnimationFinish });
  return (
    <LottieView
      {...props}
      source={source as AnimationObject}
      autoPlay={autoPlay && !isStill}
      progress={isStill ? 1 : undefined}
      loop={loop}
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
      style={[{ width, height }, style]}
    />
  );
}
