import { gqlClient, queryClient, useInfiniteWishlistDetailQuery, useWishlistDetailQuery } from 'core-api';

import type { InspirationItem } from './data';

/** Loads the first page of each list, so that it shows at once. */
export const usePrefetchWishListDetail = () => async (items: readonly InspirationItem[]) => {
  await Promise.all(
    items.map(({ uuid }) => {
      const variables = { page: 1, uuid };
      return queryClient.prefetchInfiniteQuery({
        queryKey: useInfiniteWishlistDetailQuery.getKey(variables),
        queryFn: useWishlistDetailQuery.fetcher(gqlClient, variables),
        initialPageParam: undefined,
        getNextPageParam: () => undefined,
      });
    }),
  );
};
