import { customerToUserProperties, loginMethodMapper } from 'core-analytics';
import { type ExternalLoginInput, gqlClient, type LoginExternalMutation, useLoginExternalMutation } from 'core-api';
import {
  showAccountError,
  useAppNavigation,
  useInvalidateUserQueries,
  useReturnFromSignIn,
  useStackLogin,
} from 'core-hooks';
import type { AuthRedirect } from 'core-navigation';
import { type AccountName, Brevo, Firebase, setAffiliateCookie } from 'core-services';
import { selectorDevice, useUserStore } from 'core-stores';
import { Logger, removeNullValues } from 'core-utils';

interface SocialAccount extends ExternalLoginInput {
  email: string | null;
  fullName: AccountName | null;
  redirect?: AuthRedirect;
}

type Answer = NonNullable<NonNullable<LoginExternalMutation['CustomerOps']>['loginExternal']>;

/** Takes an account of a social service to the shop: its customer is signed in, anybody else gets to register. */
export function useSocials() {
  const navigation = useAppNavigation();
  const { mutateAsync: loginExternal } = useLoginExternalMutation(gqlClient);
  const invalidateUserQueries = useInvalidateUserQueries();
  const returnFromSignIn = useReturnFromSignIn();
  const { goProfileVerified } = useStackLogin();

  const welcome = async ({ viewer, viewerEcommerce }: Answer, { type, redirect }: SocialAccount) => {
    await invalidateUserQueries();
    void Brevo.setUserId(viewer?.email ?? undefined);
    if (viewerEcommerce)
      Firebase.Analytics.logEvent('login', {
        login_method: loginMethodMapper[type],
        ...customerToUserProperties(viewer, viewerEcommerce),
      });
    await returnFromSignIn(redirect);
  };

  /** Never fails: the shopper has been told. */
  return async (account: SocialAccount) => {
    const { accessToken, type, email, fullName, redirect } = account;
    try {
      const answer = await loginExternal({
        input: { accessToken, type },
        device: selectorDevice(useUserStore.getState()),
      });
      const { externalUserData, ...customer } = answer.CustomerOps?.loginExternal ?? {};
      if (customer.viewer) await welcome(customer, account);
      else if (navigation.isFocused())
        goProfileVerified({
          accessToken,
          ...removeNullValues(externalUserData ?? {}),
          type,
          email: externalUserData?.email ?? email,
          fullName,
          redirect,
        });
    } catch (error) {
      Logger.sentry.captureException(error);
      showAccountError(error);
    }
    await setAffiliateCookie(useUserStore.getState().publicShopUrl).catch(Logger.sentry.captureException);
  };
}
