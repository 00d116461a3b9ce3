import type { StackName } from 'core-navigation';
import { Routes } from 'core-routes';
import { useResetProductStore } from 'core-stores';

import { goTab, type Mode, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackShopping() {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();
  const go = (name: string, params: object, mode?: Mode) => goTab(navigation, Routes.SHOPPING, { name, params }, mode);

  return {
    goListingBrands: ({ brandId }: { brandId: string }, mode?: Mode) =>
      go(Routes.SHOPPING_LISTING_BRAND, { brandId, stack: 'Shopping' }, mode),
    goListingCategories: ({ categoryId }: { categoryId: string }, mode?: Mode) =>
      go(Routes.SHOPPING_LISTING_CATEGORY, { categoryId, stack: 'Shopping' }, mode),
    goOutfitDetail: (id: string, stack: StackName, image?: string) =>
      replaceRoutes(navigation, { name: Routes.SHOPPING_OUTFIT_DETAIL, params: { id, image, stack } }),
    goProductDetail: (productId: string, stack: StackName, imageUrl?: string) => {
      resetProduct(stack);
      replaceRoutes(navigation, { name: Routes.SHOPPING_PRODUCT_DETAIL, params: { imageUrl, productId, stack } });
    },
    goSearch: (mode?: Mode) => go(Routes.SHOPPING_SEARCH, { animated: true, stack: 'ShoppingSearch' }, mode),
    goSearchResult: (query: string, mode?: Mode) =>
      go(Routes.SHOPPING_SEARCH_RESULT, { query, stack: 'ShoppingSearch' }, mode),
  };
}
