/*
 * Stacks the credentials form, a divider and the social sign-ins in one scroll view, and gives
 * both ways of signing in the same redirect to follow afterwards.
 */
import { useMount, useParams } from 'core-hooks';
import { Firebase } from 'core-services';
import { FormScrollView, Socials } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoginForm } from './LoginForm';
import { OrDivider } from './OrDivider';

/** The tab for those who have an account. */
export function Login() {
  const { source, redirect } = useParams('Auth');
  const { bottom } = useSafeAreaInsets();

  // Logged once per mount. Auth renders its tabs lazily, so a visit that starts on registration
  // logs this when the sign-in tab is first shown.
  useMount(() => {
    Firebase.Analytics.logEvent('login_open', {
      login_action: 'login_open',
      login_method: null,
      login_source: source,
    });
  });

  return (
    <FormScrollView contentContainerStyle={{ paddingTop: 24, paddingBottom: bottom + 24, gap: 24 }}>
      <LoginForm redirect={redirect} />
      <OrDivider />
      <Socials source={source} redirect={redirect} />
    </FormScrollView>
  );
}
