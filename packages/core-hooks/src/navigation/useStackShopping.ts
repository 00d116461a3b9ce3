import type { ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';

import { askForBrand, askForCategory, openAfterAsking } from './askAhead';
import { goTab, type Mode } from './moves';
import { useAppNavigation } from './useAppNavigation';
import { useDetails } from './useDetails';

export function useStackShopping() {
  const navigation = useAppNavigation();
  const details = useDetails(Routes.SHOPPING_PRODUCT_DETAIL, Routes.SHOPPING_OUTFIT_DETAIL);
  const go = (target: Target<ScreenIn<'Shopping'>>, mode?: Mode) => goTab(navigation, Routes.SHOPPING, target, mode);

  return {
    ...details,
    goListingBrands: ({ brandId }: { brandId: string }, mode?: Mode) => {
      askForBrand(brandId, 'Shopping');
      openAfterAsking(() => go({ name: Routes.SHOPPING_LISTING_BRAND, params: { brandId, stack: 'Shopping' } }, mode));
    },
    goListingCategories: ({ categoryId }: { categoryId: string }, mode?: Mode) => {
      askForCategory(categoryId, 'Shopping');
      openAfterAsking(() =>
        go({ name: Routes.SHOPPING_LISTING_CATEGORY, params: { categoryId, stack: 'Shopping' } }, mode),
      );
    },
    goSearch: (mode?: Mode) =>
      go({ name: Routes.SHOPPING_SEARCH, params: { animated: true, stack: 'ShoppingSearch' } }, mode),
    goSearchResult: (query: string, mode?: Mode) =>
      go({ name: Routes.SHOPPING_SEARCH_RESULT, params: { query, stack: 'ShoppingSearch' } }, mode),
  };
}
