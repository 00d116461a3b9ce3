import { Routes } from 'core-routes';

import { goTab, type Mode } from './moves';
import { useAppNavigation } from './useAppNavigation';
import { useDetails } from './useDetails';

export function useStackShopping() {
  const navigation = useAppNavigation();
  const details = useDetails(Routes.SHOPPING_PRODUCT_DETAIL, Routes.SHOPPING_OUTFIT_DETAIL);
  const go = (name: string, params: object, mode?: Mode) => goTab(navigation, Routes.SHOPPING, { name, params }, mode);

  return {
    ...details,
    goListingBrands: ({ brandId }: { brandId: string }, mode?: Mode) =>
      go(Routes.SHOPPING_LISTING_BRAND, { brandId, stack: 'Shopping' }, mode),
    goListingCategories: ({ categoryId }: { categoryId: string }, mode?: Mode) =>
      go(Routes.SHOPPING_LISTING_CATEGORY, { categoryId, stack: 'Shopping' }, mode),
    goSearch: (mode?: Mode) => go(Routes.SHOPPING_SEARCH, { animated: true, stack: 'ShoppingSearch' }, mode),
    goSearchResult: (query: string, mode?: Mode) =>
      go(Routes.SHOPPING_SEARCH_RESULT, { query, stack: 'ShoppingSearch' }, mode),
  };
}
