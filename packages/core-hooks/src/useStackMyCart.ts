import type { StackName } from 'core-navigation';
import { Routes } from 'core-routes';
import { useResetProductStore } from 'core-stores';

import { replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackMyCart() {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();

  return {
    goOutfitDetail: (id: string, stack: StackName, image?: string) =>
      replaceRoutes(navigation, { name: Routes.CART_OUTFIT_DETAIL, params: { id, image, stack } }),
    goProductDetail: (productId: string, stack: StackName, imageUrl?: string) => {
      resetProduct(stack);
      replaceRoutes(navigation, { name: Routes.CART_PRODUCT_DETAIL, params: { imageUrl, productId, stack } });
    },
  };
}
