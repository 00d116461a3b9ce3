import LottieView, { type AnimationObject } from 'lottie-react-native';

import type { LottieBoxProps } from './LottieBox.types';

/** Plays an animated drawing. */
export const LottieBox = ({
  source,
  width = '100%',
  height = '100%',
  autoPlay = true,
  loop = true,
  onAnimationFinish,
  style,
  ...props
}: LottieBoxProps) => (
  <LottieView
    {...props}
    source={source as AnimationObject}
    autoPlay={autoPlay}
    loop={loop}
    onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
    style={[{ width, height }, style]}
  />
);
