import { useEffect } from 'react';

/** Runs both again whenever one of them is a new function. */
export function useLifecycles(mount: () => void, unmount?: () => void) {
  useEffect(() => {
    mount();
    return () => unmount?.();
  }, [mount, unmount]);
}
