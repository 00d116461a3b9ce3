import { type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const SLIDE = { duration: 500 };
/** Enough to take the bar out of sight. */
export const FOOTER_AWAY = 200;

/** Leaves the confirmation once its bar has gone. */
export const useSlideAway = (translateFooter: SharedValue<number>) => (leave: () => void) =>
  translateFooter.set(
    withTiming(FOOTER_AWAY, SLIDE, (isFinished) => {
      if (isFinished) scheduleOnRN(leave);
    }),
  );
