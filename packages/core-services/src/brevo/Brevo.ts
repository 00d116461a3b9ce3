import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { getNotificationEventStatus } from '../permissions/permissions';
import { pushSdk } from './pushSdk';

export type CartUpdateAction = 'add' | 'remove';

/** Keeps the service out of development builds; a failure is reported and answered with null. */
export function handler<Arguments extends unknown[], Answer>(operation: (...args: Arguments) => Promise<Answer>) {
  return async (...args: Arguments): Promise<Answer | null> => {
    if (!Config.IS_PRODUCTION && !Config.IS_STAGING) {
      Logger.log('[Brevo] - SDK not configured in development.');
      return null;
    }
    try {
      return await operation(...args);
    } catch (error) {
      Logger.sentry.captureException(error);
      return null;
    }
  };
}

export const Brevo = {
  trackEvent: handler(pushSdk.trackEvent),
  setUserId: handler(async (id?: string | null) => {
    const status = await getNotificationEventStatus();
    await pushSdk.setUserId(id || null);
    await pushSdk.setProperty('notification_status', status);
  }),
  setPropertyNotificationStatus: handler(async () =>
    pushSdk.setProperty('notification_status', await getNotificationEventStatus()),
  ),
  setLocale: handler(pushSdk.setLocale),
  setUserConsent: handler(pushSdk.setUserConsent),
  setCountry: handler(pushSdk.setCountry),
  setCurrency: handler(pushSdk.setCurrency),
  setGeolocation: handler(pushSdk.setGeolocation),
  subscribeToNotifications: handler(pushSdk.subscribe),
  isSubscribedToNotifications: handler(pushSdk.isSubscribed),
  getPushToken: handler(pushSdk.getPushToken),
  unsubscribeFromNotifications: handler(pushSdk.unsubscribe),
  getInitialURL: handler(pushSdk.getInitialURL),
};
