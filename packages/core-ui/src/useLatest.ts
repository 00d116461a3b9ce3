import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that stays the same for ever and calls the newest one it was given: what holds it need not be drawn again. */
export function useLatest<Args extends unknown[]>(run?: (...args: Args) => void) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
