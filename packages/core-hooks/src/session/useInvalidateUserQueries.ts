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
  const customerKey = useCustomerQuery.getKey();
  const hooks = [useCartQuery, useCheckoutQuery, useAdditionalServicesQuery, useNavigationQuery];
  const keys = [customerKey, ...hooks.map(({ getKey }) => getKey())];
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  // Also when no screen shows the customer: what stays on this phone is filed by who it is.
  await prefetch(useCustomerQuery);
}

export const invalidateUserQueries = () => atMost(PATIENCE, loadAgain());

/** For sign-ins: what the server answers differently to each customer is loaded again. */
export const useInvalidateUserQueries = () => invalidateUserQueries;
