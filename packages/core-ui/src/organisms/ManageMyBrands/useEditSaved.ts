import { goFlow, useAppNavigation, useIsUserAuthenticated } from 'core-hooks';
import type { LoginSource, StackName } from 'core-navigation';
import { type AuthRedirectType, Routes } from 'core-routes';

interface Editor {
  source: LoginSource;
  type: typeof AuthRedirectType.SAVE_MY_BRANDS | typeof AuthRedirectType.SAVE_MY_SIZES;
  stack: StackName;
  open: () => void;
}

/** Opens the editor of saved brands or sizes. Guests come to it through the sign-in. */
export function useEditSaved({ source, type, stack, open }: Editor) {
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserAuthenticated();
  return () => {
    if (isSignedIn) return open();
    const params = { redirect: { stack, type }, source, type: 'SignIn' as const };
    goFlow(navigation, Routes.LOGIN, { name: Routes.AUTH, params });
  };
}
