import { Routes } from 'core-routes';

import { goTab } from './moves';
import { useAppNavigation } from './useAppNavigation';
import { useDetails } from './useDetails';

export function useStackWishlist() {
  const navigation = useAppNavigation();
  const details = useDetails(Routes.WISHLIST_LIST_PRODUCT_DETAIL, Routes.WISHLIST_OUTFIT_DETAIL);

  return {
    ...details,
    goWishlistList: (uuid: string, id?: string) =>
      goTab(navigation, Routes.WISHLIST, { name: Routes.WISHLIST_LIST_DETAIL, params: { id, uuid } }),
  };
}
