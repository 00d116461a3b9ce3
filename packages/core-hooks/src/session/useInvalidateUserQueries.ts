import { gqlClient, queryClient, useCartQuery, useCustomerQuery, useNavigationQuery } from 'core-api';
import { Logger } from 'core-utils';

async function invalidateUserQueries() {
  const customerKey = useCustomerQuery.getKey();
  const keys = [customerKey, useCartQuery.getKey(), useNavigationQuery.getKey()];
  try {
    await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
    // Also when no screen shows the customer: what stays on this phone is filed by who it is.
    await queryClient.prefetchQuery({ queryKey: customerKey, queryFn: useCustomerQuery.fetcher(gqlClient) });
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

/** For sign-ins: what the server answers differently to each customer is loaded again. */
export const useInvalidateUserQueries = () => invalidateUserQueries;
