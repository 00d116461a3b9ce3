import type { StackName } from 'core-navigation';

import { useStackHome } from './useStackHome';
import { useStackMyCart } from './useStackMyCart';
import { useStackProfile } from './useStackProfile';
import { useStackShopping } from './useStackShopping';
import { useStackWishlist } from './useStackWishlist';

interface Product {
  id: string;
  /** Shown while the product's screen loads. */
  image?: string;
}

/** Opens products in the tab stack of the list that shows them. For the list to call, not for each of its cards. */
export function useOpenProduct() {
  const home = useStackHome();
  const shopping = useStackShopping();
  const cart = useStackMyCart();
  const wishlist = useStackWishlist();
  const profile = useStackProfile();
  const stacks: Partial<Record<StackName, Pick<typeof home, 'goProductDetail'>>> = {
    Home: home,
    HomeSearch: home,
    Shopping: shopping,
    ShoppingSearch: shopping,
    Cart: cart,
    WishlistList: wishlist,
    Profile: profile,
  };
  /** Gives false where the stack has no product screen. */
  return ({ id, image = '' }: Product, stack: StackName) => {
    stacks[stack]?.goProductDetail(id, stack, image);
    return stack in stacks;
  };
}
