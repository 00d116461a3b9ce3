import { showError } from 'core-api';
import { Config } from 'core-config';
import { Brevo } from 'core-services';
import { useDeviceStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { memo, useEffect } from 'react';

async function subscribe() {
  if (await Brevo.isSubscribedToNotifications()) {
    Logger.json('Already subscribed to notifications');
    return;
  }
  const answer = await Brevo.subscribeToNotifications();
  // The facade answers failures with null, and a development build has no service to fail.
  if (answer === null && !Config.IS_DEVELOPMENT) throw new Error('Subscribing to notifications failed');
  Logger.json('Subscribing to notifications');
}

/** Keeps the device subscribed to push messages once the shopper has allowed them. Draws nothing. */
export const Notifications = memo(function Notifications() {
  const language = useUserStore.use.language();
  const notificationToken = useUserStore.use.notificationToken();
  const isConnected = useDeviceStore.use.isConnected();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of language runs the check again
  useEffect(() => {
    if (isConnected && notificationToken) subscribe().catch(showError);
  }, [language, isConnected, notificationToken]);

  return null;
});
