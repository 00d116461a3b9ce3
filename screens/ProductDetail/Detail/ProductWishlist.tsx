import { useUserWishlist } from 'core-hooks';
import { ABox, HearthButton, WishlistManager } from 'core-ui';
import { useState } from 'react';
import { FadeIn } from 'react-native-reanimated';

interface Props {
  productId: string;
  /** The product's, for readers of the screen. */
  name?: string | null;
}

/** The product's heart, with the sheet of the shopper's wishlists. */
export function ProductWishlist({ productId, name }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [{ ids }] = useUserWishlist();
  return (
    <ABox entering={FadeIn}>
      <HearthButton
        size="medium"
        outlined
        productId={productId}
        name={name}
        isActive={ids.includes(productId)}
        onPress={() => setIsOpen(true)}
      />
      <WishlistManager productId={productId} isOpen={isOpen} onDismiss={() => setIsOpen(false)} />
    </ABox>
  );
}
