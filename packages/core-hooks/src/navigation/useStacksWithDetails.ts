import type { StackName } from 'core-navigation';

import { useStackHome } from './useStackHome';
import { useStackMyCart } from './useStackMyCart';
import { useStackProfile } from './useStackProfile';
import { useStackShopping } from './useStackShopping';
import { useStackWishlist } from './useStackWishlist';

type Details = Pick<ReturnType<typeof useStackHome>, 'goProductDetail' | 'goOutfitDetail'>;

/** How each tab stack opens products and outfits, as far as it has screens for them. */
export function useStacksWithDetails(): Partial<Record<StackName, Details>> {
  const home = useStackHome();
  const shopping = useStackShopping();
  return {
    Home: home,
    HomeSearch: home,
    Shopping: shopping,
    ShoppingSearch: shopping,
    Cart: useStackMyCart(),
    WishlistList: useStackWishlist(),
    Profile: useStackProfile(),
  };
}
