import { useStackHome, useStackMyCart, useStackProfile, useStackShopping, useStackWishlist } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Logger } from 'core-utils';

export interface OutfitTile {
  id?: string | null;
  image?: string | null;
}

/** Gives a function that opens an outfit in the tab stack of the screen that shows it. */
export function useOpenOutfit(stack: StackName) {
  const home = useStackHome();
  const shopping = useStackShopping();
  const cart = useStackMyCart();
  const wishlist = useStackWishlist();
  const profile = useStackProfile();
  const stacks: Partial<Record<StackName, Pick<typeof home, 'goOutfitDetail'>>> = {
    Home: home,
    HomeSearch: home,
    Shopping: shopping,
    ShoppingSearch: shopping,
    Cart: cart,
    WishlistList: wishlist,
    Profile: profile,
  };
  const target = stacks[stack];

  return ({ id, image }: OutfitTile) => {
    if (!id) return Logger.sentry.captureMessage('OutfitDetailListItem - Id is undefined');
    if (!image) return Logger.sentry.captureMessage('OutfitDetailListItem - Image is undefined');
    if (!target) return Logger.sentry.captureMessage(`OutfitsListItem - stack ${stack} is not supported`);
    target.goOutfitDetail(id, stack, image);
  };
}
