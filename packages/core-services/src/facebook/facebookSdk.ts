import type { FacebookSdk } from './facebookSdk.types';
import { loadFacebook } from './loadFacebook';

export const facebookSdk: FacebookSdk = {
  initialize: () => loadFacebook()?.Settings.initializeSDK(),
  setAdvertiserTrackingEnabled: async (isEnabled) => loadFacebook()?.Settings.setAdvertiserTrackingEnabled(isEnabled),
  logEvent: (name, parameters) => {
    const events = loadFacebook()?.AppEventsLogger;
    if (parameters) events?.logEvent(name, parameters);
    else events?.logEvent(name);
  },
  logPurchase: (amount, currency, parameters) =>
    loadFacebook()?.AppEventsLogger.logPurchase(amount, currency, parameters),
};
