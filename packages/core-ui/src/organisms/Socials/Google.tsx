import { ExternalLoginService } from 'core-api';
import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { SocialSignIn } from 'core-services';
import { Logger } from 'core-utils';
import { useEffect } from 'react';
import { Platform } from 'react-native';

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

/** Without its own client id Google's button ends the app on iPhones. Browsers have a stand-in, which needs none. */
const isReal = (id: string) => Boolean(id) && (Platform.OS === 'web' || !id.startsWith('development'));

export function Google(props: SocialButtonProps) {
  const isSetUp = isReal(Config.CLIENT_ID_GOOGLE_ANDROID) && isReal(Config.CLIENT_ID_GOOGLE_APPLE);
  useEffect(() => {
    if (!isSetUp) Logger.sentry.captureMessage('Google credentials not found');
  }, [isSetUp]);
  return isSetUp ? <GoogleButton {...props} /> : null;
}
