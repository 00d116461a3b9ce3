import type { TextInputProps } from '../../atoms/TextInput';
import type { LoadedQuery } from '../Loaded';

export interface SelectDropdownItem {
  id: string;
  title: string;
  /** The server's id of a place, which tells places of the same name apart. */
  unitId?: string;
}

/** What a pick reports. Addresses bring their city and postal code. */
export interface SelectDropdownEntry extends SelectDropdownItem {
  city?: string;
  postalCode?: string;
}

export interface SelectDropdownProps extends TextInputProps {
  items: SelectDropdownItem[];
  /** What brings the items. Where only they count, a search that failed must not look like one that found nothing. */
  query?: LoadedQuery<unknown>;
  searchValue: string;
  setSearchValue: (text: string) => void;
  onSelectChange: (entry: SelectDropdownEntry) => void;
  isLoading?: boolean;
  /** The items of "google" are predictions: their details are fetched before the pick is reported. */
  type?: 'default' | 'toggle' | 'google';
  /** Repeats the typed text as the first row, for those who want it as it is. */
  showSearchValue?: boolean;
}
