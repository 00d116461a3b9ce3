import { isProduct } from 'core-api';
import { useRecentlyViewed } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { createProductSliderItem } from 'core-ui';

/** What the shopper has looked at lately, without the given product. */
export function useLastSeenProducts(productId?: string) {
  const { data } = useRecentlyViewed();
  const products = data?.products?.showcases?.recentlyViewed?.products ?? [];
  return products
    .filter(isProduct)
    .map(createProductSliderItem('detail - recently viewed', useUserStore.getState().gender))
    .filter(({ id }) => id !== productId);
}
