import type { AuthRedirect } from 'core-navigation';

import { useAppNavigation } from '../navigation/useAppNavigation';
import { useAuthRedirect } from './useAuthRedirect';

/** Leaves the sign-in for what the shopper was doing. Whoever has left it in the meantime is not moved again. */
export function useReturnFromSignIn() {
  const navigation = useAppNavigation();
  const followRedirect = useAuthRedirect();
  return async (redirect?: AuthRedirect) => {
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    if (redirect) await followRedirect(redirect);
  };
}
