import { type RouteProp, useRoute } from '@react-navigation/native';
import { useSafeGoBack, useTranslation } from 'core-hooks';
import type { LoginParamList } from 'core-navigation';
import { Button, Footer, InfoPanel, Screen, ScrollView } from 'core-ui';

export function ForgotPasswordInfo() {
  const { t } = useTranslation();
  const { email } = useRoute<RouteProp<LoginParamList, 'ForgotPasswordInfo'>>().params;
  const goBack = useSafeGoBack();
  return (
    <Screen exit="Close">
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
        <InfoPanel
          title={t('screens.forgotPassword.linkTitle')}
          subtitle={t('screens.forgotPassword.linkSubtitle', { email })}
        />
      </ScrollView>
      <Footer px="s16" pt="s12">
        <Button onPress={goBack}>{t('general.close')}</Button>
      </Footer>
    </Screen>
  );
}
