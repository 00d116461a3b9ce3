import { ExternalLoginService } from 'core-api';
import { useTranslation } from 'core-hooks';
import { SocialSignIn } from 'core-services';

import { SocialButton } from './SocialButton';
import { type SocialButtonProps, useSocialButton } from './useSocialButton';

export function Facebook(props: SocialButtonProps) {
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
