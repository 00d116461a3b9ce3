/*
 * Draws one tab's sizes in the sheet's own scrolling list, and passes showFullName and onPick on
 * to the rows untouched.
 */
import type { ProductSize } from 'core-hooks';
import { spacing } from 'core-theme';
import { compositionKey } from 'core-utils';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheetFlashList } from '../../atoms/BottomSheet';
import { PickerListItem } from './PickerListItem';

interface Props {
  sizes: ProductSize[];
  showFullName: boolean;
  selectedSizeId?: string | null;
  onPick: (size: ProductSize) => void;
}

/** The sizes of one size system. */
export function PickerList({ sizes, selectedSizeId, ...row }: Props) {
  // Added to the bottom padding, so that the last size can be scrolled clear of the system's bar.
  // The picked id is given as extraData because a pick leaves the sizes themselves unchanged, and
  // the list would otherwise not know to draw its rows again.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetFlashList
      data={sizes}
      extraData={selectedSizeId}
      keyExtractor={({ value }, index) => compositionKey(value, index)}
      renderItem={({ item }) => <PickerListItem {...item} {...row} isSelected={item.id === selectedSizeId} />}
      removeClippedSubviews={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingBottom: bottom + spacing.s60 }}
    />
  );
}
