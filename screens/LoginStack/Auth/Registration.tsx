/*
 * Loads the server's registration form and hands a successful registration to useNewAccount,
 * together with the redirect from the route.
 */
import { gqlClient, useUserRegistrationQuery } from 'core-api';
import { useMount, useParams } from 'core-hooks';
import { Firebase } from 'core-services';
import { RegistrationForm, ServerForm } from 'core-ui';

import { useNewAccount } from '../useNewAccount';
import { ONCE_A_START } from './LoginForm';

/** The tab for those who have no account yet. */
export function Registration() {
  const { source, redirect } = useParams('Auth');
  // Shares the cache settings of the sign-in form: once loaded, the answer doesn't go stale, so
  // coming back to this tab asks the server nothing.
  const query = useUserRegistrationQuery(gqlClient, undefined, ONCE_A_START);
  const welcome = useNewAccount(redirect);

  useMount(() => {
    Firebase.Analytics.logEvent('registration_open', { registration_source: source });
  });

  return (
    <ServerForm query={query} text={query.data?.formSchema?.registration} name="Registration">
      {(schema) => <RegistrationForm {...schema} location={source} onSuccess={welcome} />}
    </ServerForm>
  );
}
