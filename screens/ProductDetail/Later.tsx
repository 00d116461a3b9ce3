import { type ReactNode, useDeferredValue } from 'react';

/** Drawn between the frames: what the shopper looks for first has not to wait for it. */
export function Later({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
