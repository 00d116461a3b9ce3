import type { AuthParams, LoginParamList, ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';

import { goFlow, replaceRoutes, resetTo } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackLogin() {
  const navigation = useAppNavigation();
  const go = (target: Target<ScreenIn<'Login'>>) => goFlow(navigation, Routes.LOGIN, target);

  return {
    goSignIn: (params: Omit<AuthParams, 'type'>) => go({ name: Routes.AUTH, params: { ...params, type: 'SignIn' } }),
    goForgotPassword: () => go({ name: Routes.FORGOT_PASSWORD }),
    /** Takes the place of the form that asked for the link. */
    goForgotPasswordInfo: (params: LoginParamList['ForgotPasswordInfo']) =>
      replaceRoutes(navigation, { name: Routes.FORGOT_PASSWORD_INFO, params }, [Routes.FORGOT_PASSWORD]),
    /** Takes the place of the whole sign-in: nobody goes back to the form of an account that they have. */
    goProfileCreated: (params: LoginParamList['ProfileCreated']) => resetTo(navigation, Routes.PROFILE_CREATED, params),
    goProfileVerified: (params: LoginParamList['ProfileVerified']) => go({ name: Routes.PROFILE_VERIFIED, params }),
  };
}
