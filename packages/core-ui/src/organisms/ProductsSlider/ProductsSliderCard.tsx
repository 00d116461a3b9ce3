import { useStackHome, useStackMyCart, useStackProfile, useStackShopping, useStackWishlist } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Logger } from 'core-utils';
import { memo } from 'react';

import { Box } from '../../atoms/Box';
import { ProductCard } from '../../molecules/ProductCard';
import { WishlistManagerButton } from '../WishlistManager';
import type { ProductSliderItem } from './createProductSliderItem';
import { CARD_GAP, CARD_WIDTH } from './sizes';

export interface SliderProps {
  /** The tab stack of the screen that shows the slider. */
  stack: StackName;
  wishlistIds?: string[];
  /** In place of opening the product. */
  onPress?: (product: ProductSliderItem) => void;
  hideWishlist?: boolean;
}

function useOpenProduct(stack: StackName) {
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
  return ({ id, image = '' }: ProductSliderItem) => {
    const target = stacks[stack];
    if (target) target.goProductDetail(id, stack, image);
    else Logger.sentry.captureMessage(`ProductsSliderCard - stack not found ${stack}`);
  };
}

interface Props extends SliderProps {
  product: ProductSliderItem;
  testID: string;
}

export const ProductsSliderCard = memo(function ProductsSliderCard({
  product,
  stack,
  wishlistIds,
  onPress,
  hideWishlist,
  testID,
}: Props) {
  const openProduct = useOpenProduct(stack);
  return (
    <Box w={CARD_WIDTH} mr={CARD_GAP}>
      <ProductCard
        {...product}
        wishlistIds={wishlistIds}
        onPress={() => (onPress ?? openProduct)(product)}
        testID={testID}
        {...(hideWishlist
          ? { hideWishlist: true as const }
          : { renderWishlistButton: (props) => <WishlistManagerButton {...props} /> })}
      />
    </Box>
  );
});
