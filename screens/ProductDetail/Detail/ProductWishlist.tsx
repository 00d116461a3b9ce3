import { useUserWishlist } from 'core-hooks';
import { ABox, WishlistManagerButton } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

interface Props {
  productId: string;
  /** The product's, for readers of the screen. */
  name?: string;
}

export function ProductWishlist({ productId, name }: Props) {
  const [{ ids }] = useUserWishlist();
  return (
    <ABox flex={1} entering={FadeIn}>
      <WishlistManagerButton id={productId} wishlistIds={ids} name={name} />
    </ABox>
  );
}
