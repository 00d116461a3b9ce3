import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

/** The recycling list for use in a sheet: pulling it down at its top pulls the sheet. */
export function BottomSheetFlashList<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return <FlashList keyboardShouldPersistTaps="handled" {...props} renderScrollComponent={renderScrollComponent} />;
}
