import { useAppState } from 'core-hooks';
import { useDeviceStore } from 'core-stores';
import { useEffect } from 'react';

/** Tells the device store whether the app is in front. Draws nothing. */
export function AppState() {
  const appState = useAppState();
  const setAppState = useDeviceStore.use.setAppState();
  useEffect(() => setAppState(appState), [appState, setAppState]);
  return null;
}
