import { Config } from 'core-config';
import { brandMarks } from 'core-resources';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

interface Look {
  background: string;
  letters: string;
  width: number;
  duration: number;
  /** Where a letter stands when its part of the animation has come this far, 0 to 1. */
  move: (progress: number, fromCentre: number) => { x: number; y: number; opacity: number };
}

const LOOKS: Record<keyof typeof brandMarks, Look> = {
  // Thrown upwards, one letter after the other.
  trovana: {
    background: '#0b0b0c',
    letters: '#ffffff',
    width: 232,
    duration: 620,
    move: (progress) => {
      'worklet';
      return { x: 0, y: interpolate(progress, [0, 0.3, 1], [0, 10, -150]), opacity: progress < 0.9 ? 1 : 0 };
    },
  },
  // Drifting apart like a curtain.
  lumisse: {
    background: '#dbf8f1',
    letters: '#0e5542',
    width: 216,
    duration: 760,
    move: (progress, fromCentre) => {
      'worklet';
      return { x: progress * fromCentre * 26, y: 0, opacity: 1 - progress };
    },
  },
};

const STAGGER = 0.45;
/** The app opens even where the animation's end is never reported. */
const LONGEST = 2000;

const brand = Config.IS_LUMISSE ? 'lumisse' : 'trovana';
const look = LOOKS[brand];
const mark = brandMarks[brand];
const [, , markWidth = 1, markHeight = 1] = mark.viewBox.split(' ').map(Number);

function Letter({ path, index, progress }: { path: string; index: number; progress: SharedValue<number> }) {
  const last = mark.letters.length - 1;
  const style = useAnimatedStyle(() => {
    const start = (index / last) * STAGGER;
    const own = interpolate(progress.value, [start, start + 1 - STAGGER], [0, 1], 'clamp');
    const { x, y, opacity } = look.move(own, index - last / 2);
    return { opacity, transform: [{ translateX: x }, { translateY: y }] };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Svg viewBox={mark.viewBox} width="100%" height="100%">
        <Path d={path} fill={look.letters} fillRule="evenodd" />
      </Svg>
    </Animated.View>
  );
}

/** The brand's word mark, still until it is told to play; then the letters leave and the cover fades with them. */
export function StartAnimation({ isPlaying, onEnd }: { isPlaying: boolean; onEnd: () => void }) {
  const progress = useSharedValue(0);
  const cover = useSharedValue(1);

  useEffect(() => {
    if (!isPlaying) return;
    progress.value = withTiming(1, { duration: look.duration, easing: Easing.in(Easing.cubic) });
    cover.value = withDelay(
      look.duration * 0.6,
      withTiming(0, { duration: 260 }, (isFinished) => {
        if (isFinished) scheduleOnRN(onEnd);
      }),
    );
    const timer = setTimeout(onEnd, LONGEST);
    return () => clearTimeout(timer);
  }, [isPlaying, onEnd, progress, cover]);

  const fade = useAnimatedStyle(() => ({ opacity: cover.value }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.cover, fade]}>
      <View style={styles.mark}>
        {mark.letters.map((path, index) => (
          <Letter key={path} path={path} index={index} progress={progress} />
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', backgroundColor: look.background, justifyContent: 'center' },
  mark: { width: look.width, height: (look.width * markHeight) / markWidth },
});
