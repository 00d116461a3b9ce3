import { ExternalLoginService } from 'core-api';
import { SocialSignIn } from 'core-services';

import { AppleButton } from './AppleButton';
import { type SocialButtonProps, useSocialButton } from './useSocialButton';

export function Apple(props: SocialButtonProps) {
  const [signIn, , isResting] = useSocialButton(ExternalLoginService.Apple, SocialSignIn.apple, props);
  return <AppleButton isDisabled={isResting} onPress={signIn} />;
}
