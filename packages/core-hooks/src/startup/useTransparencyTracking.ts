import { useAppLoaderStore } from 'core-stores';
import { Logger } from 'core-utils';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { useEffect } from 'react';

const log = Logger.tag('Transparency');

export function useTransparencyTracking() {
  const isLoaded = useAppLoaderStore.use.isLoaded();
  useEffect(() => {
    if (!isLoaded) return;
    requestTrackingPermissionsAsync()
      .then(({ status }) => log(`Tracking transparency status: ${status}`))
      .catch(Logger.sentry.captureException);
  }, [isLoaded]);
}
