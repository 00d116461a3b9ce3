import { ExternalLoginService } from 'core-api';
import { useTranslation } from 'core-hooks';
import { SocialSignIn } from 'core-services';
import { Logger } from 'core-utils';
import { useEffect, useState } from 'react';

import { SocialButton } from './SocialButton';
import { type SocialButtonProps, useSocialButton } from './useSocialButton';

function FacebookButton(props: SocialButtonProps) {
  const { t } = useTranslation();
  const [signIn, isBusy, isResting] = useSocialButton(ExternalLoginService.Facebook, SocialSignIn.facebook, props);
  return (
    <SocialButton
      glyph="logo-facebook"
      title={t('screens.auth.facebook')}
      isLoading={isBusy}
      isDisabled={isResting}
      onPress={signIn}
    />
  );
}

export function Facebook(props: SocialButtonProps) {
  const [canAsk, setCanAsk] = useState(false);
  useEffect(() => void SocialSignIn.canAskFacebook().then(setCanAsk, Logger.sentry.captureException), []);
  return canAsk ? <FacebookButton {...props} /> : null;
}
