import {
  getErrorCode,
  getErrorMessages,
  gqlClient,
  queryClient,
  showError,
  useCartQuery,
  useCodeVerifyMutation,
} from 'core-api';
import {
  resetTo,
  useAppNavigation,
  useBusyAction,
  useParams,
  useSendOnce,
  useStackCart,
  useTranslation,
  watchCart,
} from 'core-hooks';
import { Routes } from 'core-routes';
import { duration } from 'core-theme';
import { Button, ConfirmationCode, type ConfirmationCodeHandle, Text } from 'core-ui';
import { Logger, wait } from 'core-utils';
import { useEffect, useRef } from 'react';
import { Trans } from 'react-i18next';

import { useLeaving } from './useLeaving';
import { useReadablePhone } from './useReadablePhone';
import { VerificationScreen } from './VerificationScreen';

const LENGTH = 6;

/** Takes the code that has come by text message. The right one leads on to the order's summary. */
export function OTPForm() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { phone, resend } = useParams('OneTimePasswordForm');
  const { goSummary } = useStackCart();
  const { isShown, hide, leave, goOn } = useLeaving();
  const { mutateAsync } = useCodeVerifyMutation(gqlClient);
  const sendOnce = useSendOnce<boolean, object>();
  const code = useRef<ConfirmationCodeHandle>(null);

  useEffect(() => {
    const timer = setTimeout(() => code.current?.focus(), duration.d1000);
    return () => clearTimeout(timer);
  }, []);

  const check = async (typed: string) => {
    // A code works once. The order can go a step further since then.
    const isRight = await sendOnce(
      async () => Boolean((await mutateAsync({ code: typed })).CartOps?.phoneVerification?.verify),
      watchCart((cart, known) => (cart?.maxStep ?? 0) > (known?.maxStep ?? 0)),
      () => true,
    );
    if (!isRight) return code.current?.setState('error');
    await queryClient.invalidateQueries({ queryKey: useCartQuery.getKey() });
    code.current?.setState('success');
    await wait(duration.d1600);
    await goOn(goSummary);
  };

  const [verify] = useBusyAction(async () => {
    const typed = code.current?.getValue() ?? '';
    if (typed.length !== LENGTH) return code.current?.setState('error');
    code.current?.setState('loading');
    try {
      await check(typed);
    } catch (error) {
      if (getErrorCode(error, 'PHONE_VERIFICATION_ATTEMPTS_EXCEEDED'))
        return goOn(() => resetTo(navigation, Routes.ONE_TIME_PASSWORD_EXCEEDED));
      Logger.sentry.captureException(error);
      // Only the shop can say that the code is wrong.
      const isRefused = getErrorMessages(error).length > 0;
      code.current?.setState(isRefused ? 'error' : 'idle');
      if (!isRefused) showError(error);
    }
  });

  return (
    <VerificationScreen
      icon="phone"
      title={t('screens.otp.form.title')}
      subtitle={
        <Text textAlign="center" color="textBody">
          <Trans
            i18nKey="screens.otp.form.subtitle"
            values={{ phone: useReadablePhone(phone) }}
            components={{ bold: <Text fontWeight="heavy" color="textBody" /> }}
          />
        </Text>
      }
      isShown={isShown}
      leave={leave}
      action={
        <Button onPress={() => void (code.current?.getState() === 'success' ? leave() : verify())}>
          {t('general.verifyCode')}
        </Button>
      }
    >
      <ConfirmationCode ref={code} count={LENGTH} resend={resend} onComplete={verify} onExceeded={hide} />
    </VerificationScreen>
  );
}
