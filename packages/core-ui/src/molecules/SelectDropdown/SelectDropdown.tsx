/*
 * Opens a search sheet from a pressable field and hands the picked entry to the caller. A tapped
 * row goes through `pick` to `report`, which passes the entry on, rewrites the search text and
 * closes the sheet. Google items make a detour through `fetchPlace`, and the counter in `lastPick`
 * decides whether its answer still counts: typing, closing and a new pick each raise it.
 */
import { showError } from 'core-api';
import { fetchPlace, useBoolean, useKeyboardDismiss } from 'core-hooks';
import { Device } from 'core-theme';
import { useRef } from 'react';

import { BottomSheetContainerComponent, BottomSheetModal } from '../../atoms/BottomSheet';
import { PressableField } from '../PressableField';
import { normalize } from './normalize';
import type { SelectDropdownEntry, SelectDropdownItem, SelectDropdownProps } from './SelectDropdown.types';
import { SelectDropdownBottomSheetList } from './SelectDropdownBottomSheetList';

/** Searches while the shopper types in a sheet, and picks one of the results. The caller runs the search. */
export function SelectDropdown({
  items,
  query,
  searchValue,
  setSearchValue,
  onSelectChange,
  isLoading = false,
  type = 'default',
  showSearchValue = false,
  ...field
}: SelectDropdownProps) {
  const [isOpen, setIsOpen] = useBoolean();
  const dismissKeyboard = useKeyboardDismiss();
  /** Place details are of no use any more once the sheet has closed, or the shopper has picked or typed anew. */
  const lastPick = useRef(0);
  const forgetPick = () => {
    lastPick.current += 1;
  };

  const close = () => {
    forgetPick();
    setIsOpen(false);
  };

  // The caller gets the entry with its full title, while the search text gets the shortened one.
  // That text goes straight to `setSearchValue`, so `onChangeText` does not run as it does for
  // typing.
  const report = (entry: SelectDropdownEntry) => {
    onSelectChange(entry);
    setSearchValue(normalize(entry.title));
    dismissKeyboard();
    close();
  };

  const pick = async (item: SelectDropdownItem) => {
    if (type !== 'google') return report(item);
    forgetPick();
    // Say the first pick is number 1 and a second tap raises the counter to 2: when the first
    // answer arrives, 2 is not 1, and neither its place nor its error is reported.
    const ownPick = lastPick.current;
    const isWanted = () => lastPick.current === ownPick;
    try {
      const place = await fetchPlace(item.id, item.title);
      if (isWanted()) report(place);
    } catch (error) {
      if (isWanted()) showError(error);
    }
  };

  return (
    <>
      <PressableField {...field} isFocused={isOpen} onPress={() => setIsOpen(true)} />
      <BottomSheetModal
        isOpen={isOpen}
        snapPoints={[Device.heightPercentage(50)]}
        onDismiss={close}
        containerComponent={BottomSheetContainerComponent}
      >
        <SelectDropdownBottomSheetList
          items={items}
          query={query}
          searchValue={searchValue}
          isLoading={isLoading}
          showSearchValue={showSearchValue}
          onSearch={(text) => {
            forgetPick();
            setSearchValue(text);
            field.onChangeText?.(text);
          }}
          onPick={pick}
          onClose={close}
        />
      </BottomSheetModal>
    </>
  );
}
