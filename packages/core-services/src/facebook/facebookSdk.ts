import type { FacebookSdk } from './facebookSdk.types';
import { loadFacebook } from './loadFacebook';

const CURRENCY = /^[A-Z]{3}$/;

export const facebookSdk: FacebookSdk = {
  initialize: () => loadFacebook()?.Settings.initializeSDK(),
  setAdvertiserTrackingEnabled: async (isEnabled) => loadFacebook()?.Settings.setAdvertiserTrackingEnabled(isEnabled),
  logEvent: (name, parameters) => {
    const events = loadFacebook()?.AppEventsLogger;
    if (parameters) events?.logEvent(name, parameters);
    else events?.logEvent(name);
  },
  logPurchase: (amount, currency, parameters) => {
    // A purchase without a currency would end the whole app on Android, just as the order is confirmed.
    if (CURRENCY.test(currency)) loadFacebook()?.AppEventsLogger.logPurchase(amount, currency, parameters);
    else facebookSdk.logEvent('fb_mobile_purchase', parameters);
  },
};
