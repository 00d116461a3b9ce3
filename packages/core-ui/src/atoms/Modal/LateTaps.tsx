import { createStore } from 'core-stores';
import { duration } from 'core-theme';
import { useEffect, useState } from 'react';

import { Box } from '../Box';

const useClosings = createStore<{ count: number; add: () => void }>((set) => ({
  count: 0,
  add: () =>
    set((state) => {
      state.count += 1;
    }),
}));

/** For each dialog: tells `LateTaps` when it closes. */
export function useClosing(isVisible: boolean) {
  useEffect(() => (isVisible ? useClosings.getState().add : undefined), [isVisible]);
}

/**
 * Lies over the app for a moment after a dialog. The second of two quick taps on its button would press what appears
 * beneath it.
 */
export function LateTaps() {
  const closings = useClosings.use.count();
  const [past, setPast] = useState(closings);
  useEffect(() => {
    const timer = setTimeout(() => setPast(closings), duration.d400);
    return () => clearTimeout(timer);
  }, [closings]);
  // An open sheet is drawn after this.
  return past !== closings && <Box absolute inset={0} zIndex={1} />;
}
