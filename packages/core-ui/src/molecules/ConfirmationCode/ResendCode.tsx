import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { ABox } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { ARow } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { useResendCode } from './useResendCode';

interface Props {
  /** When the shopper may ask for another code, as an ISO date. Only the first one counts. */
  resend?: string | null;
  /** No more codes are given: the screen for that follows shortly. */
  onExceeded?: () => void;
}

const layout = LinearTransition.springify();
const late = FadeIn.delay(duration.d400);

/** Counts down to the moment from which a new code may be asked for, and then asks for it. */
export function ResendCode({ resend, onExceeded }: Props) {
  const { t } = useTranslation();
  const { secondsLeft, isSending, sendCode } = useResendCode(resend, onExceeded);

  if (isSending)
    return (
      <ABox key="sending" align="center" entering={late} layout={layout}>
        <ActivityIndicator />
      </ABox>
    );

  if (secondsLeft > 0)
    return (
      <ABox key="waiting" entering={FadeIn} exiting={FadeOut.duration(duration.d350)} layout={layout}>
        <Text fontSize="xs" color="textBody" textAlign="center" m={0}>
          {t('screens.otp.form.timerRequest', { timer: secondsLeft })}
        </Text>
      </ABox>
    );

  return (
    <ARow key="ready" wrap="wrap" align="center" justify="center" gap="s4" entering={late} layout={layout}>
      <Text fontSize="xs" color="textBody" textAlign="center" m={0}>
        {t('screens.otp.form.didNotReceive')}
      </Text>
      <PressableOpacity onPress={sendCode} hitSlop={13}>
        <Text fontSize="xs" fontWeight="heavy" textAlign="center" textDecoration="underline" m={0}>
          {t('screens.otp.form.sendAgain')}
        </Text>
      </PressableOpacity>
    </ARow>
  );
}
