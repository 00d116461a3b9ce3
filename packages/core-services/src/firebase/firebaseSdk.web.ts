import { createStandIn } from '../standIn';
import type { FirebaseSdk } from './firebaseSdk.types';

export const firebaseSdk = createStandIn<FirebaseSdk>('firebase', {
  logEvent: async () => {},
  logScreenView: async () => {},
  logAppOpen: async () => {},
  setUserId: async () => {},
  setUserProperty: async () => {},
  setUserProperties: async () => {},
  setDefaultEventParameters: async () => {},
  setConsent: async () => {},
  setAnalyticsCollectionEnabled: async () => {},
  getAppInstanceId: async () => 'stand-in-instance',
  getSessionId: async () => 1700000000,
  recordError: () => {},
  setCrashUserId: async () => {},
  setCrashAttributes: async () => {},
  signInAnonymously: async () => ({ uid: 'stand-in-anonymous' }),
});
