import { queryClient, useInfiniteOrdersListingQuery, useOrdersDetailQuery, useOrdersListingQuery } from 'core-api';

/**
 * Loads a changed order again wherever it shows: the list of orders, the home page's list of those that wait in a store,
 * and its own page. Ends once that one is there, and never fails.
 */
export function refreshOrder(id: string) {
  for (const queryKey of [useInfiniteOrdersListingQuery.getKey(), useOrdersListingQuery.getKey()]) {
    void queryClient.invalidateQueries({ queryKey });
  }
  return queryClient.invalidateQueries({ queryKey: useOrdersDetailQuery.getKey({ id }) });
}
