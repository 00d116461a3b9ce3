import { useAppLoaderStore } from 'core-stores';

/** A start asks one thing, or its questions would lie on top of each other. What else is due waits for the next start. */
export function askOnce(ask: () => void) {
  const { hasAsked, setHasAsked } = useAppLoaderStore.getState();
  if (hasAsked) return;
  setHasAsked();
  ask();
}
