import { getNotificationPermissionStatus, NotificationPermissionStatus } from 'core-services';
import { useUserStore } from 'core-stores';
import { subscribeDevice } from 'core-ui';
import { Logger } from 'core-utils';
import { openSettings } from 'expo-linking';

/** The system asks only once: whoever has said no to it before can change that in its settings alone. */
export const subscribeAgain: typeof subscribeDevice = async (location, isWanted, options) => {
  const status = await getNotificationPermissionStatus().catch(Logger.sentry.captureException);
  const isRefused = status === NotificationPermissionStatus.Denied && useUserStore.getState().didAskPermissions;
  if (isRefused) await openSettings().catch(Logger.sentry.captureException);
  else await subscribeDevice(location, isWanted, options);
};
