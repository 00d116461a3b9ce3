/*
 * Tells the shopper about the link for a new password and names the address that
 * ForgotPasswordForm passed on. The button below goes back one step and sends nothing.
 */
import { useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import { Button, Footer, InfoPanel, Screen, ScrollView } from 'core-ui';

export function ForgotPasswordInfo() {
  const { t } = useTranslation();
  const { email = '' } = useParams('ForgotPasswordInfo');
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
