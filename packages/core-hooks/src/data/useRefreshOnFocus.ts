import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Fetches again whenever the shopper comes back to the screen. For its first showing the query's `staleTime` decides. */
export function useRefreshOnFocus(refetch: () => unknown, enabled = true) {
  const isFirstFocus = useRef(true);
  // A new function at every drawing must not fetch again.
  const refresh = useEffectEvent(() => void refetch());

  useFocusEffect(
    useCallback(() => {
      if (!enabled) return;
      if (!isFirstFocus.current) refresh();
      isFirstFocus.current = false;
    }, [enabled]),
  );
}
