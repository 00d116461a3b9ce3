export type AccountName = { givenName: string | null; familyName: string | null } & Partial<
  Record<'middleName' | 'namePrefix' | 'nameSuffix' | 'nickname', string | null>
>;

export type SignInAnswer =
  | { status: 'signedIn'; token: string | null; email: string | null; name: AccountName | null }
  /** The shopper closed the provider's page, an earlier sign-in still runs, or the phone lacks Google's services. */
  | { status: 'cancelled' | 'inProgress' | 'unavailable' };

/** Any other failure of a provider rejects. */
export type SignInSdk = {
  setUpGoogle(clientIds: { android: string; apple: string }): void;
  forgetGoogleAccount(): Promise<void>;
  forgetFacebookAccount(): Promise<void>;
  /** Whether Facebook would give a token that the shop can check. */
  canAskFacebook(): Promise<boolean>;
  signInWithApple(): Promise<SignInAnswer>;
  signInWithFacebook(): Promise<SignInAnswer>;
  signInWithGoogle(): Promise<SignInAnswer>;
};
