import { gqlClient, showErrorText, useAddDeviceTokenMutation } from 'core-api';
import { Brevo, Firebase, signInAnonymously } from 'core-services';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

/** Subscribes this phone to push messages and tells the shop. Stops on the way once it is not wanted any more. */
export async function subscribeDevice(location: string | null, isWanted: () => boolean) {
  const { setFirebaseId, setNotificationToken } = useUserStore.getState();
  try {
    const firebaseId = (await signInAnonymously())?.uid;
    if (!isWanted()) return;
    if (!firebaseId) return showErrorText('general.errors.firebaseId');
    setFirebaseId(firebaseId);

    await Brevo.subscribeToNotifications();
    const token = await Brevo.getPushToken();
    if (!isWanted()) return;
    Firebase.Analytics.logEvent('notification_status', { location, status: token ? 'yes' : 'no' });
    if (!token) return showErrorText('general.errors.notificationToken');

    Firebase.Analytics.logEvent('notification_confirm', { location });
    setNotificationToken(token);
    await useAddDeviceTokenMutation.fetcher(gqlClient, { input: { firebaseId, token } })();
  } catch (error) {
    Logger.sentry.captureException(error);
    if (isWanted()) showErrorText('general.errors.unknown');
  }
}
