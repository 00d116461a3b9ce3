import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useAppState } from '../general/useAppState';

/** Ids that were reported as seen on this visit of the screen. Callers add to it; it empties itself. */
export function useViewPromotions(enabled = true) {
  const [seen] = useState(() => new Set<string>());
  const appState = useAppState();

  useFocusEffect(
    useCallback(() => {
      if (enabled) seen.clear();
    }, [enabled, seen]),
  );
  useEffect(() => {
    if (enabled && appState === 'inactive') seen.clear();
  }, [enabled, appState, seen]);
  return seen;
}
