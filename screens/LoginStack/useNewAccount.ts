import { useInvalidateUserQueries, useStackLogin } from 'core-hooks';
import type { AuthRedirect } from 'core-navigation';

/** What follows each registration: the app loads its new customer and congratulates. */
export function useNewAccount(redirect?: AuthRedirect) {
  const invalidateUserQueries = useInvalidateUserQueries();
  const { goProfileCreated } = useStackLogin();
  return async () => {
    await invalidateUserQueries();
    goProfileCreated({ redirect });
  };
}
