import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { Config } from 'core-config';
import { linking, type RootParamList } from 'core-navigation';
import { useEffect, useState } from 'react';

/**
 * In a browser the navigation reads the address bar and no other links. Links that are handed over by hand or by a test
 * are opened here, the way that the phone's arrive.
 */
export function useHandedLinks(navigation: NavigationContainerRefWithCurrent<RootParamList>) {
  const [open] = useState(() => (url: string | null) => {
    // As on a phone, links under other addresses than the app's own lead nowhere.
    const path = url?.startsWith(`${Config.SCHEME}:`) ? url.slice(Config.SCHEME.length + 1) : undefined;
    const state = path && linking.getStateFromPath(path);
    const action = state && linking.getActionFromState(state, linking.config);
    if (action) navigation.dispatch(action);
  });
  useEffect(() => linking.subscribe(open), [open]);
  return () => void linking.getInitialURL().then(open);
}
