import { Logger } from 'core-utils';

import { signInSdk } from './signInSdk';

/** Each opens the provider's own page and answers how it ended; an unexpected failure reaches the caller. */
export const SocialSignIn = {
  apple: () => signInSdk.signInWithApple(),
  facebook: () => signInSdk.signInWithFacebook(),
  google: async () => {
    try {
      // Otherwise Google takes the account of last time without asking.
      await signInSdk.forgetGoogleAccount();
    } catch (error) {
      Logger.sentry.captureException(error);
    }
    return signInSdk.signInWithGoogle();
  },
};
