import {
  prefetch,
  queryClient,
  useAdditionalServicesQuery,
  useCartQuery,
  useCheckoutQuery,
  useCustomerQuery,
  useNavigationQuery,
} from 'core-api';
import { atMost } from 'core-utils';

/** How long a shopper waits for cart and customer, who are loaded on behind. */
export const PATIENCE = 3000;

async function loadAgain() {
  const hooks = [useCartQuery, useCheckoutQuery, useAdditionalServicesQuery, useNavigationQuery];
  await Promise.all([
    // A guest's answer, that there is no customer, must not stand in for one who can't be loaded.
    queryClient.resetQueries({ queryKey: useCustomerQuery.getKey() }),
    ...hooks.map(({ getKey }) => queryClient.invalidateQueries({ queryKey: getKey() })),
  ]);
  // Also when no screen shows the customer: what stays on this phone is filed by who it is.
  await prefetch(useCustomerQuery);
}

export const invalidateUserQueries = () => atMost(PATIENCE, loadAgain());

/** For sign-ins: what the server answers differently to each customer is loaded again. */
export const useInvalidateUserQueries = () => invalidateUserQueries;
