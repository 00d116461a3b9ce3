import { Device } from 'core-theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Modal screens begin below the status bar on Apple's phones, so their bar needs no room for it. */
export function useTopNavigationHeight(modal = false) {
  const insets = useSafeAreaInsets();
  const top = modal && Device.isApple ? 0 : insets.top;
  return { top, height: Device.topNavigationHeight + top, bottom: insets.bottom };
}
