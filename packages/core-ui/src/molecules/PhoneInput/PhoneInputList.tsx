/*
 * Feeds the countries to the alphabetical list and draws each as a `PhoneInputBottomSheetItem`.
 * Selection goes by ISO code: the marked one comes in as `selectedItem`, and a pressed one goes
 * out through `onSelectItem`.
 */
import { spacing } from 'core-theme';

import { Box } from '../../atoms/Box';
import { EmptyView } from '../../atoms/EmptyView';
import { AlphabetFlashList } from '../AlphabetFlashList';
import { PhoneInputBottomSheetItem } from './PhoneInputBottomSheetItem';
import type { PhoneCountry } from './usePhoneInput';

export interface PhoneInputListProps {
  data: PhoneCountry[];
  /** The ISO code of the marked row. */
  selectedItem?: string | null;
  onSelectItem: (countryIsoCode: string) => void;
  onDismiss: () => void;
}

/**
 * A country without an ISO code is keyed by its index instead. The `Boolean` check keeps such
 * countries unmarked when nothing is selected, as two missing codes would otherwise compare equal.
 * `extraData` is needed because a new selection leaves `data` as it was, and the list would not
 * know to redraw its rows.
 */
export const PhoneInputList = ({ data, selectedItem, onSelectItem, onDismiss }: PhoneInputListProps) => (
  <AlphabetFlashList
    data={data}
    isBottomSheet
    isSearchAnimated={false}
    onDismiss={onDismiss}
    keyExtractor={(item: PhoneCountry, index: number) => item.countryIsoCode ?? String(index)}
    renderItem={({ item }: { item: PhoneCountry }) => (
      <PhoneInputBottomSheetItem
        countryIsoCode={item.countryIsoCode}
        flag={item.flag}
        name={item.name}
        isSelected={Boolean(selectedItem) && item.countryIsoCode === selectedItem}
        onSelectItem={onSelectItem}
      />
    )}
    extraData={selectedItem}
    ListEmptyComponent={
      <Box pt="s36">
        <EmptyView />
      </Box>
    }
    bounces={false}
    showsVerticalScrollIndicator={false}
    removeClippedSubviews={false}
    contentContainerStyle={{ paddingBottom: spacing.s112 }}
  />
);
