import { gqlClient, useAddDeviceTokenMutation } from 'core-api';
import { Brevo, Firebase, signInAnonymously } from 'core-services';
import { AlertVariant, useAlertsStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { i18n, type TextKey } from 'locales';

const showError = (key: TextKey) =>
  useAlertsStore.getState().setAlert({ message: i18n.t(key), variant: AlertVariant.ERROR });

/** Subscribes this phone to push messages and tells the shop. Stops on the way once it is not wanted any more. */
export async function subscribeDevice(location: string | null, isWanted: () => boolean) {
  const { setFirebaseId, setNotificationToken } = useUserStore.getState();
  try {
    const firebaseId = (await signInAnonymously())?.uid;
    if (!isWanted()) return;
    if (!firebaseId) return showError('general.errors.firebaseId');
    setFirebaseId(firebaseId);

    await Brevo.subscribeToNotifications();
    const token = await Brevo.getPushToken();
    if (!isWanted()) return;
    void Firebase.Analytics.logEvent('notification_status', { location, status: token ? 'yes' : 'no' });
    if (!token) return showError('general.errors.notificationToken');

    void Firebase.Analytics.logEvent('notification_confirm', { location });
    setNotificationToken(token);
    await useAddDeviceTokenMutation.fetcher(gqlClient, { input: { firebaseId, token } })();
  } catch (error) {
    Logger.sentry.captureException(error);
    if (isWanted()) showError('general.errors.unknown');
  }
}
