import { useEffect, useEffectEvent } from 'react';

/** Calls the function of the latest render. */
export function useUnmount(callback: () => void) {
  const run = useEffectEvent(callback);
  useEffect(() => () => run(), []);
}
