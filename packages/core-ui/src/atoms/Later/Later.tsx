import { type ReactNode, useDeferredValue, useEffect, useState } from 'react';

interface Props {
  children: ReactNode;
}

/** Drawn between the frames: what the shopper looks for first has not to wait for it. */
export const Later = ({ children }: Props) => (useDeferredValue(true, false) ? children : null);

/**
 * Drawn in the next frame, in one piece: for what is needed right after the first look. Pictures that arrive meanwhile
 * would make `Later` begin anew, again and again.
 */
export function NextFrame({ children }: Props) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsDue(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue ? children : null;
}
