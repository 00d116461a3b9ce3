/*
 * Lays out the inside of the search sheet: the search row on top, and under it the results, with
 * an optional row for the typed text and a view for an empty result. It keeps no state; text, taps
 * and closing go up through the callbacks. The search row stands outside the list, so it stays in
 * place while the results scroll.
 */
import { spacing } from 'core-theme';

import { BottomSheetFlatList } from '../../atoms/BottomSheet';
import { Box } from '../../atoms/Box';
import { EmptyView } from '../../atoms/EmptyView';
import { Loaded } from '../Loaded';
import type { SelectDropdownItem, SelectDropdownProps } from './SelectDropdown.types';
import { SelectDropdownBottomSheetListItem } from './SelectDropdownBottomSheetListItem';
import { SelectDropdownBottomSheetListSearch } from './SelectDropdownBottomSheetListSearch';

interface Props extends Pick<SelectDropdownProps, 'items' | 'query'> {
  searchValue: string;
  isLoading: boolean;
  showSearchValue: boolean;
  onSearch: (text: string) => void;
  /**
   * A returned promise is passed on to the tapped row, which waits for it.
   */
  onPick: (item: SelectDropdownItem) => void | Promise<void>;
  onClose: () => void;
}

export function SelectDropdownBottomSheetList({
  items,
  query,
  searchValue,
  isLoading,
  showSearchValue,
  onSearch,
  onPick,
  onClose,
}: Props) {
  // With no text there is neither a row for it nor an empty view. With "Pra" and no items, the
  // empty view waits until `isLoading` is false, so it does not flash up during a search. Tapping
  // the row of the typed text only closes the sheet: the text is the search value already, and
  // `onPick` is not called.
  const isEmpty = searchValue === '';
  return (
    <>
      <SelectDropdownBottomSheetListSearch
        searchValue={searchValue}
        isLoading={isLoading}
        onSearch={onSearch}
        onClose={onClose}
      />
      <BottomSheetFlatList
        data={items}
        keyExtractor={(item: SelectDropdownItem) => item.unitId ?? item.id}
        renderItem={({ item, index }: { item: SelectDropdownItem; index: number }) => (
          <SelectDropdownBottomSheetListItem title={item.title} position={index} onPress={() => onPick(item)} />
        )}
        ListHeaderComponent={
          showSearchValue && !isEmpty ? (
            <SelectDropdownBottomSheetListItem title={searchValue} position={0} onPress={onClose} />
          ) : null
        }
        ListEmptyComponent={
          isEmpty || isLoading ? null : (
            <Box pt="s36">
              {query ? (
                <Loaded query={query} failure="section">
                  {() => <EmptyView />}
                </Loaded>
              ) : (
                <EmptyView />
              )}
            </Box>
          )
        }
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingBottom: spacing.s36 }}
      />
    </>
  );
}
