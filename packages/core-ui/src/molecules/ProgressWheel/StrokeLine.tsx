import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path } from 'react-native-svg';

import { ACTIVE } from '../Ticker/countdownColors';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface Props {
  d: string;
  strokeWidth: number;
  progress: SharedValue<number>;
  /** The progress at which the line is fully lit; it begins one step before. */
  turn: number;
  step: number;
}

export function StrokeLine({ progress, turn, step, ...line }: Props) {
  const light = useAnimatedProps(() => ({
    strokeOpacity: Math.min(1, Math.max(0, (progress.get() - turn) / step + 1)),
  }));
  return <AnimatedPath {...line} stroke={ACTIVE} animatedProps={light} />;
}
