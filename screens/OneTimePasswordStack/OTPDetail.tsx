import { getErrorCode, gqlClient, showError, useSendCodeMutation } from 'core-api';
import { resetTo, useAppNavigation, useBusyAction, useParams, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { Box, Button, Text } from 'core-ui';

import { useLeaving } from './useLeaving';
import { useReadablePhone } from './useReadablePhone';
import { VerificationScreen } from './VerificationScreen';

/** Says which number has to be confirmed, and sends the code there. */
export function OTPDetail() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { phone = '' } = useParams('OneTimePasswordDetail');
  const { isShown, leave, goOn } = useLeaving();
  const { mutateAsync } = useSendCodeMutation(gqlClient);

  const [send, isSending] = useBusyAction(async () => {
    try {
      const answer = await mutateAsync({});
      const resend = answer.CartOps?.phoneVerification?.sendCode?.resend;
      await goOn(() => resetTo(navigation, Routes.ONE_TIME_PASSWORD_FORM, { phone, resend }));
    } catch (error) {
      if (getErrorCode(error, 'PHONE_VERIFICATION_ATTEMPTS_EXCEEDED'))
        await goOn(() => resetTo(navigation, Routes.ONE_TIME_PASSWORD_EXCEEDED));
      else showError(error);
    }
  });

  return (
    <VerificationScreen
      icon="warning"
      title={t('screens.otp.detail.title')}
      subtitle={t('screens.otp.detail.subtitle')}
      isShown={isShown}
      leave={leave}
      action={
        <Button onPress={send} isLoading={isSending}>
          {t('general.sendCode')}
        </Button>
      }
    >
      <Box gap="s8">
        <Text fontSize="xl" fontWeight="heavy" textAlign="center" textTransform="uppercase">
          {useReadablePhone(phone)}
        </Text>
        <Text textAlign="center" color="textBody">
          {t('screens.otp.detail.info')}
        </Text>
      </Box>
    </VerificationScreen>
  );
}
