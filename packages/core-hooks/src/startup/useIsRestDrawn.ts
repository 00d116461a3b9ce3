import { useAppLoaderStore } from 'core-stores';
import { useDeferredValue } from 'react';

/**
 * Whether what the first screen can do without is drawn, too. Turns true for all who ask in one drawing, which is made
 * between the frames.
 */
export const useIsRestDrawn = () => useDeferredValue(useAppLoaderStore.use.isFirstScreenDrawn());
