/*
 * Takes the token out of the route's params and passes it, along with the server's form, to the
 * form that sets the new password.
 */
import { gqlClient, useForgottenPasswordSetNewPasswordFormQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { Screen, ServerForm } from 'core-ui';

import { ForgotPasswordNewPasswordForm } from './ForgotPasswordNewPasswordForm';

/** What the link in the shop's e-mail opens. */
export function ForgotPasswordNewPassword() {
  // Without a token the form still opens, but its save stops before the request.
  const { token = '' } = useParams('ForgotPasswordNewPassword');
  const query = useForgottenPasswordSetNewPasswordFormQuery(gqlClient);
  return (
    <Screen>
      <ServerForm query={query} text={query.data?.formSchema?.setNewPassword} name="ForgotPasswordNewPassword">
        {(schema) => <ForgotPasswordNewPasswordForm {...schema} token={token} />}
      </ServerForm>
    </Screen>
  );
}
