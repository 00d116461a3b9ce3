import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/** The phone's back button closes what is open before it leaves the page below: the last that was opened comes first. */
export function useBackToClose(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      leave();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
}
