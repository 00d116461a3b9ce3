import type { StackName } from 'core-navigation';
import { Routes } from 'core-routes';
import { useResetProductStore } from 'core-stores';

import { goTab, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackWishlist() {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();

  return {
    goWishlistList: (uuid: string, id?: string) =>
      goTab(navigation, Routes.WISHLIST, { name: Routes.WISHLIST_LIST_DETAIL, params: { id, uuid } }),
    goOutfitDetail: (id: string, stack: StackName, image?: string) =>
      replaceRoutes(navigation, { name: Routes.WISHLIST_OUTFIT_DETAIL, params: { id, image, stack } }),
    goProductDetail: (productId: string, stack: StackName, imageUrl?: string) => {
      resetProduct(stack);
      replaceRoutes(navigation, { name: Routes.WISHLIST_LIST_PRODUCT_DETAIL, params: { imageUrl, productId, stack } });
    },
  };
}
