import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { useBackToClose } from './useBackToClose';

/** Whether the caller's page lies on top. What stands outside of all pages always does. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

type Phase = 'away' | 'shown' | 'covered';

function follow(phase: Phase, isOpen: boolean, isInFront: boolean): Phase {
  if (!isOpen) return 'away';
  if (phase === 'covered') return phase;
  if (isInFront) return 'shown';
  // What opens late, over another page, waits for its own.
  return phase === 'shown' ? 'covered' : phase;
}

/**
 * For whatever a page opens over itself: a sheet, a question, a menu. It closes as another page comes over its own, or
 * shoppers would act on something that they no longer see, and by "back", which then doesn't leave the page. Tells
 * whether it shows.
 */
export function useLayer(isOpen: boolean, close: () => void) {
  const isInFront = useIsInFront();
  // Phones let a covered page rest: its answer to `close` can come as late as its return, and until then it is not shown.
  const [phase, setPhase] = useState<Phase>('away');
  const next = follow(phase, isOpen, isInFront);
  if (next !== phase) setPhase(next);

  const leave = useEffectEvent(close);
  useEffect(() => {
    if (next === 'covered') leave();
  }, [next]);

  const isShown = next === 'shown';
  useBackToClose(isShown, close);
  return isShown;
}
