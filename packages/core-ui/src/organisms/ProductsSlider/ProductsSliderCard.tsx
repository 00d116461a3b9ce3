/*
 * Puts a `ProductCard` into the slider's fixed width with the gap at its right, and binds the
 * press to the product. The gap belongs to each card, the last one included, which keeps the
 * distance between card starts constant.
 */
import { memo } from 'react';

import { Box } from '../../atoms/Box';
import { ProductCard } from '../../molecules/ProductCard';
import { WishlistManagerButton } from '../WishlistManager';
import type { ProductSliderItem } from './createProductSliderItem';
import { CARD_GAP, CARD_WIDTH } from './sizes';

interface Props {
  product: ProductSliderItem;
  wishlistIds?: string[];
  onPress: (product: ProductSliderItem) => void;
  hideWishlist?: boolean;
  testID: string;
}

export const ProductsSliderCard = memo(function ProductsSliderCard({
  product,
  wishlistIds,
  onPress,
  hideWishlist,
  testID,
}: Props) {
  // The card gets either `hideWishlist` or a function that renders the button, not both.
  return (
    <Box w={CARD_WIDTH} mr={CARD_GAP}>
      <ProductCard
        {...product}
        wishlistIds={wishlistIds}
        onPress={() => onPress(product)}
        testID={testID}
        {...(hideWishlist
          ? { hideWishlist: true as const }
          : { renderWishlistButton: (props) => <WishlistManagerButton {...props} /> })}
      />
    </Box>
  );
});
