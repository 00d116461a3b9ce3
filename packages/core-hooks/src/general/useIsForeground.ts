import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the app is in front. It takes that for granted until the app comes or goes. */
export function useIsForeground() {
  const [isForeground, setIsForeground] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setIsForeground(state === 'active'));
    return () => subscription.remove();
  }, []);
  return isForeground;
}
