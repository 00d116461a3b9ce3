import { useTranslation, useUserWishlist } from 'core-hooks';
import { useEffect, useEffectEvent, useState } from 'react';

import { Box } from '../../atoms/Box';
import { HearthButton } from '../../atoms/HearthButton';

interface Props {
  id?: string | null;
  /** The products that are in any of the shopper's wishlists. */
  wishlistIds?: string[] | null;
  /** The product's, for readers of the screen. */
  name?: string;
}

/**
 * Puts the product into the shopper's first wishlist, or takes it out of all. Cards draw it only once their heart is
 * pressed: the wishlists' operations are too much for every card of a page.
 */
function SaveProduct({ productId, onDone }: { productId: string; onDone: () => void }) {
  const { t } = useTranslation();
  const [{ customerLists }, { addProduct, removeProduct, createWishlist }] = useUserWishlist();

  const save = useEffectEvent(() => {
    const lists = customerLists ?? [];
    const saved = lists.filter(({ productIds }) => productIds?.includes(productId));
    const [first] = lists;
    for (const { id } of saved) if (id) removeProduct({ id, productId });
    if (saved.length === 0 && first?.id) addProduct({ id: first.id, productId });
    if (lists.length === 0) {
      const list = { id: null, isPublic: false, name: t('bottomTab.wishlist'), tags: [], text: '' };
      // The shopper has been told when it fails.
      createWishlist(list, productId).catch(() => undefined);
    }
    onDone();
  });

  useEffect(() => save(), []);
  return null;
}

/** The heart at the corner of a product card. */
export function WishlistManagerButton({ id, wishlistIds, name }: Props) {
  const [isSaving, setIsSaving] = useState(false);
  return (
    <Box absolute top="s8" right="s8">
      <HearthButton
        productId={id}
        name={name}
        isActive={Boolean(id && wishlistIds?.includes(id))}
        onPress={() => setIsSaving(true)}
      />
      {isSaving && id ? <SaveProduct productId={id} onDone={() => setIsSaving(false)} /> : null}
    </Box>
  );
}
