import { type RouteProp, useRoute } from '@react-navigation/native';
import { gqlClient, useForgottenPasswordSetNewPasswordFormQuery } from 'core-api';
import { useSafeGoBack } from 'core-hooks';
import type { LoginParamList } from 'core-navigation';
import { Box, TopNavigation } from 'core-ui';

import { ServerForm } from '../ServerForm';
import { ForgotPasswordNewPasswordForm } from './ForgotPasswordNewPasswordForm';

/** What the link in the shop's e-mail opens. */
export function ForgotPasswordNewPassword() {
  const { params } = useRoute<RouteProp<Partial<LoginParamList>, 'ForgotPasswordNewPassword'>>();
  const goBack = useSafeGoBack();
  const query = useForgottenPasswordSetNewPasswordFormQuery(gqlClient);
  return (
    <Box flex={1} bg="background">
      <TopNavigation divider accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />} />
      <ServerForm query={query} text={query.data?.formSchema?.setNewPassword} name="ForgotPasswordNewPassword">
        {(schema) => <ForgotPasswordNewPasswordForm {...schema} token={params?.token ?? ''} />}
      </ServerForm>
    </Box>
  );
}
