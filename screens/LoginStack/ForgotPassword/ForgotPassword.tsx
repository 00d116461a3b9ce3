/*
 * Loads the server's form for a forgotten password and renders ForgotPasswordForm from its schema,
 * asking for the focus at once since typing is all there is to do here.
 */
import { gqlClient, useForgottenPasswordFormQuery } from 'core-api';
import { Screen, ServerForm } from 'core-ui';

import { ForgotPasswordForm } from './ForgotPasswordForm';

export function ForgotPassword() {
  const query = useForgottenPasswordFormQuery(gqlClient);
  return (
    <Screen>
      <ServerForm
        query={query}
        text={query.data?.formSchema?.forgottenPassword}
        options={{ autoFocus: true }}
        name="ForgotPassword"
      >
        {(schema) => <ForgotPasswordForm {...schema} />}
      </ServerForm>
    </Screen>
  );
}
