import { Apple as OnApple } from '../../atoms/Apple';
import { Box } from '../../atoms/Box';
import { Apple } from './Apple';
import { Facebook } from './Facebook';
import { Google } from './Google';
import type { SocialButtonProps } from './useSocialButton';

/** The ways into an account without a password of the shop. */
export const Socials = (props: SocialButtonProps) => (
  <Box wide px="s16" gap="s20">
    <OnApple>
      <Apple {...props} />
    </OnApple>
    <Google {...props} />
    <Facebook {...props} />
  </Box>
);
