import type { ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';
import { addFilter, useFiltersStore, useUserStore } from 'core-stores';

import { askForBrand, askForCategory, openAfterAsking } from './askAhead';
import { goTab, type Mode, navigate } from './moves';
import { useAppNavigation } from './useAppNavigation';
import { useDetails } from './useDetails';

const OUTFIT_GENDERS: Record<string, string> = { MEN: 'male', WOMEN: 'female' };

function addGenderFilter() {
  const value = OUTFIT_GENDERS[useUserStore.getState().gender ?? ''];
  if (!value) return;
  addFilter(useFiltersStore.getState().Outfits.dispatch, { filterKey: 'GENDER', filter: { value } });
}

export function useStackHome() {
  const navigation = useAppNavigation();
  const details = useDetails(Routes.TROVANA_PRODUCT_DETAIL, Routes.TROVANA_OUTFIT_DETAIL);
  const go = (target: Target<ScreenIn<'Home'>>, mode?: Mode) => goTab(navigation, Routes.HOME, target, mode);

  return {
    ...details,
    goGiftGuide: (eventName: string) => go({ name: Routes.TROVANA_GIFT_GUIDE, params: { eventName, stack: 'Home' } }),
    goInspiration: () => go({ name: Routes.TROVANA_INSPIRATION }),
    goListingBrands: ({ brandId }: { brandId: string }, mode?: Mode) => {
      askForBrand(brandId, 'Home');
      openAfterAsking(() => go({ name: Routes.TROVANA_LISTING_BRAND, params: { brandId, stack: 'Home' } }, mode));
    },
    goListingCategories: ({ categoryId }: { categoryId: string }, mode?: Mode) => {
      askForCategory(categoryId, 'Home');
      openAfterAsking(() => go({ name: Routes.TROVANA_LISTING_CATEGORY, params: { categoryId, stack: 'Home' } }, mode));
    },
    goManufacturers: () => go({ name: Routes.TROVANA_MANUFACTURERS }),
    goOutfitGallery: (imageUrl: string) => navigate(navigation, Routes.OUTFIT_DETAIL_GALLERY, { imageUrl }),
    goOutfitListing: (applyGender = false, mode?: Mode) => {
      if (applyGender) addGenderFilter();
      go({ name: Routes.TROVANA_LISTING_OUTFITS, params: { stack: 'Home' } }, mode);
    },
    goReleaseDetail: (releaseId: string) => navigate(navigation, Routes.RELEASE_DETAIL, { releaseId }),
    goSearch: (mode?: Mode) =>
      go({ name: Routes.TROVANA_SEARCH, params: { animated: false, stack: 'HomeSearch' } }, mode),
    goSearchResult: (query: string, mode?: Mode) =>
      go({ name: Routes.TROVANA_SEARCH_RESULT, params: { query, stack: 'HomeSearch' } }, mode),
    goWishlistDetail: (params: { uuid: string }) => go({ name: Routes.TROVANA_WISHLIST_DETAIL, params }),
  };
}
