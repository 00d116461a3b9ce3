import { gqlClient, useForgottenPasswordFormQuery } from 'core-api';
import { useSafeGoBack } from 'core-hooks';
import { Box, TopNavigation } from 'core-ui';

import { ServerForm } from '../ServerForm';
import { ForgotPasswordForm } from './ForgotPasswordForm';

export function ForgotPassword() {
  const goBack = useSafeGoBack();
  const query = useForgottenPasswordFormQuery(gqlClient);
  return (
    <Box flex={1} bg="background">
      <TopNavigation divider accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />} />
      <ServerForm
        query={query}
        text={query.data?.formSchema?.forgottenPassword}
        options={{ autoFocus: true }}
        name="ForgotPassword"
      >
        {(schema) => <ForgotPasswordForm {...schema} />}
      </ServerForm>
    </Box>
  );
}
