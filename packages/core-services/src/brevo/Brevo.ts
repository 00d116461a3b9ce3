import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { getNotificationEventStatus } from '../permissions/permissions';
import { setAttributes, setContact, setContactConsent, trackContactEvent } from './contact';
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
  trackEvent: handler(trackContactEvent),
  /** Takes the customer's e-mail, or nothing once they have signed out. */
  setUserId: handler(async (id?: string | null) =>
    setContact(id || null, { NOTIFICATION_STATUS: await getNotificationEventStatus() }),
  ),
  setPropertyNotificationStatus: handler(async () =>
    setAttributes({ NOTIFICATION_STATUS: await getNotificationEventStatus() }),
  ),
  setLocale: handler((locale: string) => setAttributes({ LOCALE: locale })),
  setUserConsent: handler(setContactConsent),
  setCountry: handler((country: string) => setAttributes({ COUNTRY: country })),
  setCurrency: handler((currency: string) => setAttributes({ CURRENCY: currency })),
  setGeolocation: handler((latitude: number, longitude: number) =>
    setAttributes({ LATITUDE: latitude, LONGITUDE: longitude }),
  ),
  subscribeToNotifications: handler(pushSdk.subscribe),
  isSubscribedToNotifications: handler(pushSdk.isSubscribed),
  getPushToken: handler(pushSdk.getPushToken),
  unsubscribeFromNotifications: handler(pushSdk.unsubscribe),
  getInitialURL: handler(pushSdk.getInitialURL),
};
