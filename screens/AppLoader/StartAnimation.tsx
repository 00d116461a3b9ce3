import { Config } from 'core-config';
import { brandMarks } from 'core-resources';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

import { START_LOOKS } from './startLooks';

const look = START_LOOKS[Config.APP];
const mark = brandMarks[Config.APP];
const [, , markWidth = 1, markHeight = 1] = mark.viewBox.split(' ').map(Number);
const middle = (mark.letters.length - 1) / 2;

/** Where the halves begin. */
const EDGES = {
  across: { [-1]: { top: 0 }, 1: { bottom: 0 } },
  down: { [-1]: { left: 0 }, 1: { right: 0 } },
} as const;

const Drawing = ({ letters }: { letters: string[] }) => (
  <Svg viewBox={mark.viewBox} width="100%" height="100%">
    {letters.map((path) => (
      <Path key={path} d={path} fill={look.letters} fillRule="evenodd" />
    ))}
  </Svg>
);

const Entrance = () => (
  <View style={styles.cover}>
    <View style={styles.mark}>
      {mark.letters.map((path, index) => (
        <Animated.View
          key={path}
          style={[StyleSheet.absoluteFill, { animationFillMode: 'both', ...look.enter(index - middle) }]}
        >
          <Drawing letters={[path]} />
        </Animated.View>
      ))}
    </View>
  </View>
);

/** One half of the cover, which shows its half of the word mark. */
function Half({ side }: { side: -1 | 1 }) {
  const window = useWindowDimensions();
  const isAcross = look.cut === 'across';
  const edge = EDGES[look.cut][side];
  return (
    <Animated.View
      style={[
        styles.half,
        isAcross ? styles.lid : styles.door,
        edge,
        { animationDuration: look.duration.leave, animationFillMode: 'both', ...look.leave(side, window) },
      ]}
    >
      <View style={[styles.whole, isAcross ? styles.tall : styles.wide, edge]}>
        <View style={styles.mark}>
          <Drawing letters={mark.letters} />
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The brand's word mark comes in while the app loads. Once told to play, the cover parts and shows the app. Both motions
 * run beside the app's own thread, which is busy at the start; clocks tell their ends, so that a motion which doesn't
 * run ends as well.
 */
export function StartAnimation({ isPlaying, onEnd }: { isPlaying: boolean; onEnd: () => void }) {
  const [hasEntered, setHasEntered] = useState(false);
  const isLeaving = isPlaying && hasEntered;

  useEffect(() => {
    const timer = setTimeout(() => setHasEntered(true), look.duration.enter);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(onEnd, look.duration.leave);
    return () => clearTimeout(timer);
  }, [isLeaving, onEnd]);

  if (!isLeaving) return <Entrance />;
  return (
    <>
      <Half side={-1} />
      <Half side={1} />
    </>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: look.background,
    justifyContent: 'center',
  },
  door: { bottom: 0, top: 0, width: '50%' },
  half: { backgroundColor: look.background, overflow: 'hidden', position: 'absolute' },
  // Wider than the window: the cut moves it sideways.
  lid: { height: '50%', left: -20, right: -20 },
  mark: { width: look.width, height: (look.width * markHeight) / markWidth },
  tall: { height: '200%', left: 0, right: 0 },
  whole: { alignItems: 'center', justifyContent: 'center', position: 'absolute' },
  wide: { bottom: 0, top: 0, width: '200%' },
});
