import { useUserWishlist } from 'core-hooks';
import { ABox, WishlistManagerButton } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

export function ProductWishlist({ productId }: { productId: string }) {
  const [{ ids }] = useUserWishlist();
  return (
    <ABox w="s48" h="s48" entering={FadeIn}>
      <WishlistManagerButton id={productId} wishlistIds={ids} />
    </ABox>
  );
}
