import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList, type FlashListProps } from '@shopify/flash-list';

/** The recycling list for use in a sheet: pulling it down at its top pulls the sheet. */
export function BottomSheetFlashList<Item>(props: FlashListProps<Item>) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return <FlashList keyboardShouldPersistTaps="handled" {...props} renderScrollComponent={renderScrollComponent} />;
}
