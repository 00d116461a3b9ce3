/*
 * Shows the size picker with one size system and four sizes: an ordinary one, a last one, one sold
 * out online and one with a delay. The three select handlers all lead to the same function, which
 * keeps the choice in local state for the field to show.
 */
import type { ProductSize } from 'core-hooks';
import type { SelectedSize } from 'core-stores';
import { useState } from 'react';

import { ProductSizePicker } from './ProductSizePicker';

const size = (value: string, more?: Partial<ProductSize>): ProductSize => ({
  id: value,
  name: 'EU',
  value,
  sizeId: value,
  type: 'available',
  count: 9,
  delay: false,
  ...more,
});

const sizes = new Map([
  [
    'EU',
    [
      size('41'),
      size('42', { type: 'last-availability', count: 2 }),
      size('43', { type: 'unavailable-online', count: 0 }),
      size('44', { delay: true }),
    ],
  ],
]);

export default function SizePickers() {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<SelectedSize>();
  // Of the ways a tap can go, usePickSize closes the sheet itself only for a stock alert, so the
  // handler closes it here.
  const choose = (next: SelectedSize) => {
    setChosen(next);
    setIsOpen(false);
  };
  return (
    <ProductSizePicker
      sizes={sizes}
      countAvailableSizes={3}
      isOpen={isOpen}
      selectedSizeId={chosen?.id}
      selectedSizeName={chosen?.name}
      handleOpenBottomSheet={() => setIsOpen(true)}
      handleCloseBottomSheet={() => setIsOpen(false)}
      handleSelectSize={choose}
      handleSelectSizeForStockAlert={choose}
      handleSelectSizeExternalWarehouse={choose}
    />
  );
}
