import { useIsUserAuthenticated, useStackLogin } from 'core-hooks';
import type { LoginSource, StackName } from 'core-navigation';
import type { AuthRedirectType } from 'core-routes';

interface Editor {
  source: LoginSource;
  type: typeof AuthRedirectType.SAVE_MY_BRANDS | typeof AuthRedirectType.SAVE_MY_SIZES;
  stack: StackName;
  open: () => void;
}

/** Opens the editor of saved brands or sizes. Guests come to it through the sign-in. */
export function useEditSaved({ source, type, stack, open }: Editor) {
  const { goSignIn } = useStackLogin();
  const isSignedIn = useIsUserAuthenticated();
  return () => (isSignedIn ? open() : goSignIn({ redirect: { stack, type }, source }));
}
