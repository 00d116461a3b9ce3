import { createStandIn } from '../standIn';
import type { SignInAnswer, SignInSdk } from './signInSdk.types';

const signIn = (provider: string) => async (): Promise<SignInAnswer> => ({
  status: 'signedIn',
  token: `${provider}-token`,
  email: `shopper@${provider}.example`,
  name: { givenName: 'Alex', familyName: 'Novak' },
});

export const signInSdk = createStandIn<SignInSdk>('signIn', {
  setUpGoogle: () => {},
  forgetGoogleAccount: async () => {},
  forgetFacebookAccount: async () => {},
  canAskFacebook: async () => true,
  signInWithApple: signIn('apple'),
  signInWithFacebook: signIn('facebook'),
  signInWithGoogle: signIn('google'),
});
