import { gqlClient, useRecentlyViewedQuery } from 'core-api';
import { useProductsStore } from 'core-stores';
import { useDeferredValue } from 'react';

type Options = Pick<NonNullable<Parameters<typeof useRecentlyViewedQuery>[2]>, 'gcTime' | 'staleTime'>;

/** What this shopper has looked at lately. The answer before stands in for the next one, unless it was somebody else's. */
export function useRecentlyViewed(options?: Options) {
  const viewedProducts = useProductsStore.use.viewedProducts();
  // They change while a product's page is drawn, which comes first.
  const productIds = useDeferredValue(viewedProducts) ?? [];
  return useRecentlyViewedQuery(
    gqlClient,
    { productIds },
    {
      ...options,
      enabled: productIds.length > 0,
      placeholderData: (last, query) => {
        const [, variables] = (query?.queryKey ?? []) as [string?, { productIds: string[] }?];
        return variables?.productIds.some((id) => productIds.includes(id)) ? last : undefined;
      },
    },
  );
}
