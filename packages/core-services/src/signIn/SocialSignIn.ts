import { Logger } from 'core-utils';

import { signInSdk } from './signInSdk';

const forget = (account: () => Promise<void>) => account().catch(Logger.sentry.captureException);

/** Each opens the provider's own page and answers how it ended; an unexpected failure reaches the caller. */
export const SocialSignIn = {
  apple: () => signInSdk.signInWithApple(),
  canAskFacebook: () => signInSdk.canAskFacebook(),
  facebook: async () => {
    // Otherwise Facebook refuses every account but that of last time.
    await forget(async () => signInSdk.forgetFacebookAccount());
    return signInSdk.signInWithFacebook();
  },
  google: async () => {
    // Otherwise Google takes the account of last time without asking.
    await forget(async () => signInSdk.forgetGoogleAccount());
    return signInSdk.signInWithGoogle();
  },
  /** The next one to sign in on this phone picks an account of their own. */
  signOut: async () => {
    await Promise.all([
      forget(async () => signInSdk.forgetGoogleAccount()),
      forget(async () => signInSdk.forgetFacebookAccount()),
    ]);
  },
};
