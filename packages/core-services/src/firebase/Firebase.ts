import { Logger } from 'core-utils';

import * as Analytics from '../analytics/analytics';
import { firebaseSdk } from './firebaseSdk';

const Crashlytics = {
  catchError: (error: Error) => firebaseSdk.recordError(error),
  setUser: async (id: string, attributes: Record<string, string>) => {
    try {
      await Promise.all([firebaseSdk.setCrashUserId(id), firebaseSdk.setCrashAttributes(attributes)]);
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  },
};

export const Firebase = { Analytics, Crashlytics };

/** Gives the phone an identity for push messages before anyone signs in; a failure reaches the caller. */
export const signInAnonymously = () => firebaseSdk.signInAnonymously();
