import { useDebounceState, useGoogleAutocomplete } from 'core-hooks';

import { Row } from '../../atoms/Row';
import { SelectDropdown, type SelectDropdownProps } from '../../molecules/SelectDropdown';

export type DynamicInputGoogleProps = Omit<
  SelectDropdownProps,
  'items' | 'searchValue' | 'setSearchValue' | 'isLoading' | 'showSearchValue'
>;

/** Completes addresses while they are typed. What is typed counts even when no address is picked. */
export function DynamicInputGoogle(props: DynamicInputGoogleProps) {
  const [search, setSearch, debouncedSearch] = useDebounceState('');
  const { data, isLoading } = useGoogleAutocomplete(debouncedSearch, { enabled: debouncedSearch !== '' });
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
