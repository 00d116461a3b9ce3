import { getNotificationPermissionStatus, NotificationPermissionStatus } from 'core-services';
import { useAppLoaderStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useEffect, useEffectEvent } from 'react';

/** Calls `onMissing` when push messages aren't allowed. */
export function useNotificationCheck(onMissing: () => void) {
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const tell = useEffectEvent(onMissing);
  useEffect(() => {
    if (!isLoaded) return;
    let isCurrent = true;
    getNotificationPermissionStatus()
      .then((status) => {
        if (isCurrent && status !== NotificationPermissionStatus.Authorized) tell();
      })
      .catch(Logger.sentry.captureException);
    return () => {
      isCurrent = false;
    };
  }, [isLoaded]);
}
