import { useState } from 'react';

import { Box } from '../../atoms/Box';
import { HearthButton } from '../../atoms/HearthButton';
import { WishlistSheet } from './WishlistSheet';

interface Props {
  id?: string | null;
  /** The products that are in any of the shopper's wishlists. */
  wishlistIds?: string[] | null;
  /** The product's, for readers of the screen. */
  name?: string;
  /** Opens the caller's sheet in place of its own. For hearts in a sheet: their press closes that, and all that is in it. */
  onPress?: (productId: string) => void;
}

/**
 * The heart at the corner of a product card. Its sheet is built when it is pressed, for the product of that press: lists
 * use a card for one product after another, and the wishlists' operations are too much for every card of a page.
 */
export function WishlistManagerButton({ id, wishlistIds, name, onPress }: Props) {
  const [productId, setProductId] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    if (!id) return;
    if (onPress) return onPress(id);
    setProductId(id);
    setIsOpen(true);
  };
  return (
    <Box absolute top="s8" right="s8">
      <HearthButton productId={id} name={name} isActive={Boolean(id && wishlistIds?.includes(id))} onPress={open} />
      {productId && <WishlistSheet isOpen={isOpen} productId={productId} onDismiss={() => setIsOpen(false)} />}
    </Box>
  );
}
