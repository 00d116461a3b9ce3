import { Logger } from 'core-utils';
import { addListener, initial, setItems } from 'expo-quick-actions';

import type { LauncherMenu as Menu } from './launcherSdk.types';

let startedBy = initial;

/** What the phone offers at a long press on the app's icon. */
export const LauncherMenu: Menu = {
  setItems: (items) => setItems(items).catch(Logger.sentry.captureException),
  onChoice: (listener) => {
    if (startedBy) listener(startedBy.id);
    startedBy = undefined;
    const subscription = addListener(({ id }) => listener(id));
    return () => subscription.remove();
  },
};
