import { loginMethodMapper } from 'core-analytics';
import { ExternalLoginService, showErrorText } from 'core-api';
import { useSignInAction } from 'core-hooks';
import type { AuthRedirect, LoginSource } from 'core-navigation';
import { Firebase, type SignInAnswer } from 'core-services';
import { Logger } from 'core-utils';

import { useSocials } from './useSocials';

export interface SocialButtonProps {
  /** Where in the app the sign-in was asked for. */
  source?: LoginSource;
  /** What to open after it. */
  redirect?: AuthRedirect;
}

const tellFailure = () => showErrorText('general.errors.socials');

/** A press opens the service's page and takes what it answers to the shop. Busy until the shopper is signed in. */
export function useSocialButton(
  type: ExternalLoginService,
  askService: () => Promise<SignInAnswer>,
  { source, redirect }: SocialButtonProps,
) {
  const signIn = useSocials();

  return useSignInAction(async () => {
    Firebase.Analytics.logEvent('login_open', {
      // The blank belongs to the name that analytics knows.
      login_action: ' third_party_click',
      login_method: loginMethodMapper[type],
      login_source: source,
    });
    try {
      const answer = await askService();
      if (answer.status === 'signedIn') {
        if (!answer.token) return tellFailure();
        return await signIn({ accessToken: answer.token, type, email: answer.email, fullName: answer.name, redirect });
      }
      // Google's page also ends like this where it is set up wrongly, which nobody would tell us otherwise.
      if (type === ExternalLoginService.Google) Logger.sentry.captureMessage(`Google sign-in ended - ${answer.status}`);
      if (answer.status === 'unavailable') tellFailure();
    } catch (error) {
      Logger.sentry.captureException(error);
      tellFailure();
    }
  });
}
