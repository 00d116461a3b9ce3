import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/** The phone's back button. A handler that returns true has dealt with the press; after false the app goes back. */
export function useBackHandler(handler: () => boolean) {
  const navigation = use(NavigationContext);
  // Screens stay mounted beneath others and must not swallow presses that are meant for those.
  const handle = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler());

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handle());
    return () => subscription.remove();
  }, []);
}
