import { useTheme } from 'core-theme';
import Animated from 'react-native-reanimated';

const wave = {
  from: { transform: [{ scale: 0.4 }], opacity: 0.6 },
  to: { transform: [{ scale: 1 }], opacity: 0 },
};

/** Pulses behind what is marked as chosen. */
export function WaveCircle({ size = 64 }: { size?: number }) {
  const { base } = useTheme().colors.primary;
  return (
    <Animated.View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: base,
        animationName: wave,
        animationDuration: 1600,
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-out',
      }}
    />
  );
}
