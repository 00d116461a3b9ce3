/*
 * Runs the sign-in with credentials from the request to the way back. The mutation comes first,
 * then the refresh of the user's queries, then analytics, then the return to where the shopper
 * came from; a failure on the way ends in an account error.
 */
import { customerToUserProperties } from 'core-analytics';
import { gqlClient, type LoginInput, type LoginUserMutation, useLoginUserMutation } from 'core-api';
import { showAccountError, useInvalidateUserQueries, useReturnFromSignIn, useSignInAction } from 'core-hooks';
import type { AuthRedirect } from 'core-navigation';
import { Brevo, Firebase } from 'core-services';
import { selectorDevice, useUserStore } from 'core-stores';

type Account = NonNullable<LoginUserMutation['CustomerOps']>['login'];

function reportLogin(account: Account) {
  // An answer without a customer is left out of analytics, but the caller still goes on to the
  // return.
  if (!account?.viewer || !account.viewerEcommerce) return;
  Firebase.Analytics.logEvent('login', {
    login_method: 'credentials',
    ...customerToUserProperties(account.viewer, account.viewerEcommerce),
  });
  void Brevo.setUserId(account.viewer.email ?? undefined);
}

/** Signs in and leads back to what the shopper was doing; busy until they are there. */
export function useLogin(redirect?: AuthRedirect) {
  const { mutateAsync: loginUser } = useLoginUserMutation(gqlClient);
  const invalidateUserQueries = useInvalidateUserQueries();
  const returnFromSignIn = useReturnFromSignIn();

  return useSignInAction(async (input: LoginInput) => {
    try {
      // The device is read from the store at the moment of the call, so the hook needs no
      // subscription to it.
      const answer = await loginUser({ input, device: selectorDevice(useUserStore.getState()) });
      // Awaited before the return, so that the screen the shopper comes back to doesn't start from
      // the queries of a guest.
      await invalidateUserQueries();
      reportLogin(answer.CustomerOps?.login);
      await returnFromSignIn(redirect);
    } catch (error) {
      showAccountError(error);
    }
  });
}
