import { queryClient, useInfiniteOrdersListingQuery } from 'core-api';

import { refreshOutdatedLists } from './refreshOrder';

it.each([
  ['SENT', false],
  ['CANCELED', true],
])('an order whose page says %s makes a list that says SENT load again: %s', (state, isOutdated) => {
  const queryKey = useInfiniteOrdersListingQuery.getKey({ page: 1 });
  const page = { orders: { listing: { items: [{ id: '7', state: { type: 'SENT' } }] } } };
  queryClient.setQueryData(queryKey, { pages: [page], pageParams: [] });
  refreshOutdatedLists('7', state);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(isOutdated);
});
