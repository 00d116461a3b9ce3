import type { QueryKey } from '@tanstack/react-query';
import {
  prefetch,
  queryClient,
  useAdditionalServicesQuery,
  useCartQuery,
  useCheckoutQuery,
  useCustomerQuery,
  useNavigationQuery,
  usePersonalizedSalesQuery,
  useRaffleRegistrationQuery,
  useScratchCardQuery,
  useStockAlertQuery,
} from 'core-api';
import { atMost } from 'core-utils';

/** How long a shopper waits for cart and customer, who are loaded on behind. */
export const PATIENCE = 3000;

/** An answer that is still on its way was asked for by whoever used the phone before: it must not count any more. */
function askAgain({ getKey }: { getKey: () => QueryKey }) {
  const queryKey = getKey();
  void queryClient.cancelQueries({ queryKey }, { silent: true });
  return queryClient.invalidateQueries({ queryKey });
}

async function loadAgain() {
  // Sections of the home page, which nobody waits for.
  for (const hook of [useScratchCardQuery, usePersonalizedSalesQuery]) void askAgain(hook);
  // Forms fill themselves in once, as they open: with the customer's own data, not with a guest's none.
  for (const hook of [useStockAlertQuery, useRaffleRegistrationQuery])
    void queryClient.resetQueries({ queryKey: hook.getKey() });
  const hooks = [useCartQuery, useCheckoutQuery, useAdditionalServicesQuery, useNavigationQuery];
  await Promise.all([
    // A guest's answer, that there is no customer, must not stand in for one who can't be loaded.
    queryClient.resetQueries({ queryKey: useCustomerQuery.getKey() }),
    ...hooks.map(askAgain),
  ]);
  // Also when no screen shows the customer: what stays on this phone is filed by who it is.
  await prefetch(useCustomerQuery);
}

export const invalidateUserQueries = () => atMost(PATIENCE, loadAgain());

/** For sign-ins: what the server answers differently to each customer is loaded again. */
export const useInvalidateUserQueries = () => invalidateUserQueries;
