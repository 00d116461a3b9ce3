import { useIsFocused } from '@react-navigation/native';
import { useAppLoaderStore } from 'core-stores';
import { Device } from 'core-theme';
import { useEffect } from 'react';
import { Platform, StatusBar } from 'react-native';

import { useTopNavigationHeight } from './useTopNavigationHeight';

/** Of the home screen's hero slides. */
export const ASPECT_RATIO = 0.75;
export const SLIDE_HEIGHT = Device.window.width / ASPECT_RATIO;

/** Light text over the hero slide, dark text once half of it has scrolled away or another screen is in front. */
export function useStatusBarFocusChange(scrollY: number) {
  const { height } = useTopNavigationHeight();
  const isFocused = useIsFocused();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const isOverSlide = scrollY <= (SLIDE_HEIGHT - height) / 2;
  const isLight = isLoaded && isFocused && isOverSlide;

  useEffect(() => {
    if (!isLight || Platform.OS === 'web') return;
    // On top of what the other screens ask for. A style set by hand would outlast this screen, or overrule the next one.
    const entry = StatusBar.pushStackEntry({ barStyle: 'light-content' });
    return () => StatusBar.popStackEntry(entry);
  }, [isLight]);
}
