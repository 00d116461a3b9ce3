import { type RouteProp, useRoute } from '@react-navigation/native';
import { gqlClient, useForgottenPasswordSetNewPasswordFormQuery } from 'core-api';
import type { LoginParamList } from 'core-navigation';
import { Screen } from 'core-ui';

import { ServerForm } from '../ServerForm';
import { ForgotPasswordNewPasswordForm } from './ForgotPasswordNewPasswordForm';

/** What the link in the shop's e-mail opens. */
export function ForgotPasswordNewPassword() {
  const { params } = useRoute<RouteProp<Partial<LoginParamList>, 'ForgotPasswordNewPassword'>>();
  const query = useForgottenPasswordSetNewPasswordFormQuery(gqlClient);
  return (
    <Screen>
      <ServerForm query={query} text={query.data?.formSchema?.setNewPassword} name="ForgotPasswordNewPassword">
        {(schema) => <ForgotPasswordNewPasswordForm {...schema} token={params?.token ?? ''} />}
      </ServerForm>
    </Screen>
  );
}
