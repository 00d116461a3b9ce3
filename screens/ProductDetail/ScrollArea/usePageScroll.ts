import { useBottomTabHeight } from 'core-hooks';
import { Device, spacing } from 'core-theme';
import type { ScrollView, View } from 'react-native';
import { useAnimatedRef, useSharedValue } from 'react-native-reanimated';

/** A stripe of news can stand on the tab bar. */
const ABOVE_TABS = spacing.s48;

/** The page's scroll container, its offset, and the ways to move it. */
export function usePageScroll() {
  const scroller = useAnimatedRef<ScrollView>();
  const translateY = useSharedValue(0);
  const { height } = useBottomTabHeight();

  const scrollTo = (y: number) => scroller.current?.scrollTo({ x: 0, y, animated: Device.isApple });

  return {
    scroller,
    translateY,
    scrollTop: () => scrollTo(0),
    /** Scrolls down until all of the view stands above the tab bar. */
    bringIntoView: (view: View | null) =>
      view?.measureInWindow((_x, y, _width, viewHeight) => {
        const hidden = y + viewHeight - (Device.window.height - height - ABOVE_TABS);
        if (hidden > 0) scrollTo(translateY.get() + hidden);
      }),
  };
}
