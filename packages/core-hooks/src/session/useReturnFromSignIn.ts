import type { AuthRedirect } from 'core-navigation';
import { Routes } from 'core-routes';
import { useUserStore } from 'core-stores';

import { goTab } from '../navigation/moves';
import { useAppNavigation } from '../navigation/useAppNavigation';
import { useAuthRedirect } from './useAuthRedirect';

/**
 * Leaves the sign-in for what the shopper was doing, or for the home page where a link had opened it. Whoever has left it
 * in the meantime is not moved again.
 */
export function useReturnFromSignIn() {
  const navigation = useAppNavigation();
  const followRedirect = useAuthRedirect();
  return async (redirect?: AuthRedirect) => {
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else if (useUserStore.getState().introductionSeen) goTab(navigation, Routes.HOME, { name: Routes.TROVANA });
    if (redirect) await followRedirect(redirect);
  };
}
