import * as Analytics from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { getAuth, signInAnonymously } from '@react-native-firebase/auth';
import * as Crashlytics from '@react-native-firebase/crashlytics';

import type { FirebaseSdk } from './firebaseSdk.types';

/** A build without Firebase's key files has no Firebase app, and its SDKs throw on every call. */
const isSetUp = () => getApps().length > 0;

const analytics = async <Answer>(call: (analytics: Analytics.Analytics) => Promise<Answer>) =>
  isSetUp() ? call(Analytics.getAnalytics()) : null;
const tell = async (call: (analytics: Analytics.Analytics) => Promise<void> | void) => {
  await analytics(async (sdk) => call(sdk));
};

export const firebaseSdk: FirebaseSdk = {
  logEvent: (name, parameters) => tell((sdk) => Analytics.logEvent(sdk, name, parameters)),
  logScreenView: (screen) => tell((sdk) => Analytics.logScreenView(sdk, screen)),
  logAppOpen: () => tell((sdk) => Analytics.logAppOpen(sdk)),
  setUserId: (id) => tell((sdk) => Analytics.setUserId(sdk, id)),
  setUserProperty: (name, value) => tell((sdk) => Analytics.setUserProperty(sdk, name, value)),
  // Apple's phones never hear of a record's nulls: what is to be cleared needs a call of its own.
  setUserProperties: (properties) =>
    tell(async (sdk) => {
      await Analytics.setUserProperties(sdk, properties);
      const cleared = Object.keys(properties).filter((name) => properties[name] === null);
      await Promise.all(cleared.map((name) => Analytics.setUserProperty(sdk, name, null)));
    }),
  setDefaultEventParameters: (parameters) =>
    tell((sdk) => {
      const hasValue = Object.values(parameters).some((value) => value !== null);
      return hasValue ? Analytics.setDefaultEventParameters(sdk, parameters) : sdk.setDefaultEventParameters();
    }),
  setConsent: (consent) =>
    // This one type is refused as a boolean.
    tell((sdk) =>
      Analytics.setConsent(sdk, { ...consent, security_storage: consent.security_storage ? 'granted' : 'denied' }),
    ),
  setAnalyticsCollectionEnabled: (isEnabled) => tell((sdk) => Analytics.setAnalyticsCollectionEnabled(sdk, isEnabled)),
  getAppInstanceId: () => analytics(Analytics.getAppInstanceId),
  getSessionId: () => analytics(Analytics.getSessionId),
  recordError: (error) => {
    if (isSetUp()) Crashlytics.recordError(Crashlytics.getCrashlytics(), error);
  },
  setCrashUserId: async (id) => isSetUp() && Crashlytics.setUserId(Crashlytics.getCrashlytics(), id),
  setCrashAttributes: async (attributes) =>
    isSetUp() && Crashlytics.setAttributes(Crashlytics.getCrashlytics(), attributes),
  signInAnonymously: async () => (await signInAnonymously(getAuth())).user,
};
