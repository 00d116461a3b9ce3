import { type RefObject, useRef } from 'react';

/**
 * Tells a list that it has been scrolled, for those that report what is seen only from then on. Phones notice by
 * themselves; browsers don't know when a drag begins.
 */
export function useInteraction(list: RefObject<{ recordInteraction: () => void } | null>) {
  const hasBegun = useRef(false);
  return () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    list.current?.recordInteraction();
  };
}
