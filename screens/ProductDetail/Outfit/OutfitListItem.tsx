import { Box, ProductCard, testID, WishlistManager } from 'core-ui';

import type { OutfitProduct } from './createProductData';

interface Props extends OutfitProduct {
  index: number;
  wishlistIds: string[];
  onPress: () => void;
  onHeartPress: (productId: string) => void;
}

export function OutfitListItem({ index, onHeartPress, ...card }: Props) {
  const isLeft = index % 2 === 0;
  return (
    <Box pl={isLeft ? 's16' : 's5'} pr={isLeft ? 's5' : 's16'} pb="s16">
      <ProductCard
        {...card}
        testID={testID.productDetail.shopTheLookItem(index)}
        renderWishlistButton={(product) => <WishlistManager.Button {...product} onPress={onHeartPress} />}
      />
    </Box>
  );
}
