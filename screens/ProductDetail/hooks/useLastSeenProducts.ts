import { keepPreviousData } from '@tanstack/react-query';
import { gqlClient, isProduct, useRecentlyViewedQuery } from 'core-api';
import { useProductsStore, useUserStore } from 'core-stores';
import { createProductSliderItem } from 'core-ui';

/** What the shopper has looked at lately, without the given product. */
export function useLastSeenProducts(productId?: string) {
  const productIds = useProductsStore.use.viewedProducts() ?? [];
  const { data } = useRecentlyViewedQuery(
    gqlClient,
    { productIds },
    { enabled: productIds.length > 0, placeholderData: keepPreviousData },
  );
  const products = data?.products?.showcases?.recentlyViewed?.products ?? [];
  return products
    .filter(isProduct)
    .map(createProductSliderItem('detail - recently viewed', useUserStore.getState().gender))
    .filter(({ id }) => id !== productId);
}
