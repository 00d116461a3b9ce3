import { type CSSAnimationProperties, cubicBezier } from 'react-native-reanimated';

type Motion = CSSAnimationProperties;

interface Look {
  background: string;
  letters: string;
  /** The word mark's. */
  width: number;
  /** How a letter comes in, by its place counted from the middle of the word. */
  enter: (place: number) => Motion;
  /** The cover parts into two halves that leave: one above the other, or side by side. */
  cut: 'across' | 'down';
  leave: (side: -1 | 1, window: { width: number; height: number }) => Motion;
  duration: { enter: number; leave: number };
}

export const START_LOOKS: Record<'trovana' | 'lumisse', Look> = {
  // Like a shoe box: the letters jump up, a cut runs through them and the lid flies off.
  trovana: {
    background: '#0b0b0c',
    letters: '#ffffff',
    width: 232,
    enter: (place) => ({
      animationName: {
        from: { opacity: 0, transform: [{ translateY: 56 }] },
        '30%': { opacity: 1 },
        to: { opacity: 1, transform: [{ translateY: 0 }] },
      },
      animationDelay: (place + 3) * 25,
      animationDuration: 210,
      animationTimingFunction: cubicBezier(0.2, 1.3, 0.4, 1),
    }),
    cut: 'across',
    leave: (side, { height }) => ({
      animationName: {
        from: { transform: [{ translateX: 0 }, { translateY: 0 }] },
        '28%': { transform: [{ translateX: -side * 14 }, { translateY: 0 }] },
        to: { transform: [{ translateX: -side * 14 }, { translateY: (side * height) / 2 }] },
      },
      animationTimingFunction: cubicBezier(0.6, 0, 0.2, 1),
    }),
    duration: { enter: 360, leave: 370 },
  },
  // Like a wardrobe: the letters settle softly, then its doors glide open.
  lumisse: {
    background: '#dbf8f1',
    letters: '#0e5542',
    width: 216,
    enter: (place) => ({
      animationName: {
        from: { opacity: 0, transform: [{ translateX: place * 14 }] },
        to: { opacity: 1, transform: [{ translateX: 0 }] },
      },
      animationDelay: Math.abs(place) * 25,
      animationDuration: 325,
      animationTimingFunction: cubicBezier(0.2, 0.7, 0.2, 1),
    }),
    cut: 'down',
    leave: (side, { width }) => ({
      animationName: {
        from: { transform: [{ translateX: 0 }] },
        to: { transform: [{ translateX: (side * width) / 2 }] },
      },
      animationTimingFunction: cubicBezier(0.65, 0, 0.25, 1),
    }),
    duration: { enter: 400, leave: 430 },
  },
};
