import { useTranslation } from 'core-hooks';

import { useLeaving } from './useLeaving';
import { VerificationScreen } from './VerificationScreen';

/** No more codes for now. */
export function OTPExceeded() {
  const { t } = useTranslation();
  const { isShown, leave } = useLeaving();
  return (
    <VerificationScreen
      icon="circle-with-cross"
      title={t('screens.otp.detail.title')}
      subtitle={t('screens.otp.exceeded.info')}
      isShown={isShown}
      leave={leave}
    />
  );
}
