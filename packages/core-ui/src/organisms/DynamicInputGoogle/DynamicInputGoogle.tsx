import { useDebounceState, useGoogleAutocomplete } from 'core-hooks';

import { Row } from '../../atoms/Row';
import { SelectDropdown, type SelectDropdownProps } from '../../molecules/SelectDropdown';

export interface DynamicInputGoogleProps
  extends Omit<SelectDropdownProps, 'items' | 'searchValue' | 'setSearchValue' | 'isLoading' | 'showSearchValue'> {
  /** Whose addresses are offered. Without it, those of the country that the cart is sent to. */
  country?: string;
}

/** Completes addresses while they are typed. What is typed counts even when no address is picked. */
export function DynamicInputGoogle({ country, ...props }: DynamicInputGoogleProps) {
  const [search, setSearch, debouncedSearch] = useDebounceState('');
  const { data, isLoading } = useGoogleAutocomplete(debouncedSearch, { country, enabled: debouncedSearch !== '' });
  const items = (data?.predictions ?? []).map(({ place_id, description }) => ({ id: place_id, title: description }));
  return (
    <Row wide zIndex="z1">
      <SelectDropdown
        {...props}
        items={items}
        searchValue={search}
        setSearchValue={setSearch}
        isLoading={isLoading || search !== debouncedSearch}
        showSearchValue
      />
    </Row>
  );
}
