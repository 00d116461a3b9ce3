/*
 * Shows the options of a select in a bottom sheet and reports the tapped one through `onPick`. It
 * keeps no state: the caller owns `isOpen` and the choice, so a pick neither closes the sheet nor
 * marks the row by itself.
 */
import { Device, spacing } from 'core-theme';

import { BottomSheetFlatList, BottomSheetModal } from '../../atoms/BottomSheet';
import { SelectItem } from '../../atoms/SelectItem';
import { Loaded } from '../Loaded';
import type { SelectListItem, SelectProps } from './Select';

interface Props extends Pick<SelectProps, 'data' | 'query' | 'snapPoints' | 'enableDeselect'> {
  /**
   * Compared by identity, so it must be the very object held in `data`; an equal copy marks no
   * row.
   */
  chosen?: SelectListItem;
  isOpen: boolean;
  onPick: (option: SelectListItem) => void;
  onDismiss: () => void;
}

export function SelectBottomSheet({
  data,
  query,
  chosen,
  enableDeselect,
  isOpen,
  snapPoints,
  onPick,
  onDismiss,
}: Props) {
  // `id` is the key only where an option has no `unitId`, so options that share an `id` need one.
  const list = (
    <BottomSheetFlatList
      data={data}
      keyExtractor={(option: SelectListItem) => option.unitId ?? option.id}
      renderItem={({ item }: { item: SelectListItem }) => (
        <SelectItem
          {...item}
          isSelected={item === chosen}
          enableDeselect={enableDeselect}
          onSelectItem={() => onPick(item)}
        />
      )}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing.s112 }}
    />
  );
  return (
    <BottomSheetModal
      isOpen={isOpen}
      snapPoints={snapPoints ?? [Device.heightPercentage(40), Device.heightPercentage(80)]}
      onDismiss={onDismiss}
    >
      {query ? <Loaded query={query}>{() => list}</Loaded> : list}
    </BottomSheetModal>
  );
}
