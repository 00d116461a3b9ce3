import { ExternalLoginService } from 'core-api';
import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { SocialSignIn } from 'core-services';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { SocialButton } from './SocialButton';
import { type SocialButtonProps, useSocialButton } from './useSocialButton';

function GoogleButton(props: SocialButtonProps) {
  const { t } = useTranslation();
  const [signIn, isBusy, isResting] = useSocialButton(ExternalLoginService.Google, SocialSignIn.google, props);
  return (
    <SocialButton
      glyph="logo-google"
      title={t('screens.auth.google')}
      isLoading={isBusy}
      isDisabled={isResting}
      onPress={signIn}
    />
  );
}

export function Google(props: SocialButtonProps) {
  const isSetUp = Boolean(Config.CLIENT_ID_GOOGLE_ANDROID && Config.CLIENT_ID_GOOGLE_APPLE);
  useEffect(() => {
    if (!isSetUp) Logger.sentry.captureMessage('Google credentials not found');
  }, [isSetUp]);
  return isSetUp ? <GoogleButton {...props} /> : null;
}
