import {
  type OrdersListingQuery,
  queryClient,
  useInfiniteOrdersListingQuery,
  useOrdersDetailQuery,
  useOrdersListingQuery,
} from 'core-api';

function refreshLists() {
  for (const queryKey of [useInfiniteOrdersListingQuery.getKey(), useOrdersListingQuery.getKey()]) {
    void queryClient.invalidateQueries({ queryKey });
  }
}

/**
 * Loads a changed order again wherever it shows: the list of orders, the home page's list of those that wait in a store,
 * and its own page. Ends once that one is there, and never fails.
 */
export function refreshOrder(id: string) {
  refreshLists();
  return queryClient.invalidateQueries({ queryKey: useOrdersDetailQuery.getKey({ id }) });
}

/** An order's own page is newer than the list that it was opened from. */
export function refreshOutdatedLists(id: string, state: string) {
  const lists = queryClient.getQueriesData<{ pages: OrdersListingQuery[] }>({
    queryKey: useInfiniteOrdersListingQuery.getKey(),
  });
  const orders = lists.flatMap(([, data]) => data?.pages ?? []).flatMap((page) => page.orders?.listing?.items ?? []);
  if (orders.some((order) => order?.id === id && order.state?.type !== state)) refreshLists();
}
