import { gqlClient, useLocationsQuery } from 'core-api';
import { useState } from 'react';

import { Row } from '../../atoms/Row';
import { SelectDropdown, type SelectDropdownProps } from '../../molecules/SelectDropdown';
import { createPlaceOptions } from '../DynamicSelect/createPlaceOptions';

export interface DynamicInputProps
  extends Omit<SelectDropdownProps, 'items' | 'query' | 'searchValue' | 'setSearchValue' | 'isLoading'> {
  /** Whose places are searched. Without a country there is nothing to find. */
  country?: string;
}

/** The search starts with the field's value and follows it when it changes elsewhere. */
function useSearch(value = '') {
  const [search, setSearch] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setSearch(value);
  }
  return [search, setSearch] as const;
}

/** Finds a place of a country by its name. */
export function DynamicInput({ country = '', ...props }: DynamicInputProps) {
  const [search, setSearch] = useSearch(props.defaultValue);
  const isSearching = country !== '' && search !== '';
  const query = useLocationsQuery(gqlClient, { country, nameSearch: search }, { enabled: isSearching });
  const text = search.toLowerCase();
  const items = text
    ? createPlaceOptions(query.data?.locations).filter(({ title }) => title.toLowerCase().includes(text))
    : [];
  return (
    <Row wide zIndex="z1">
      <SelectDropdown
        {...props}
        items={items}
        query={isSearching ? query : undefined}
        searchValue={search}
        setSearchValue={setSearch}
        isLoading={query.isLoading}
      />
    </Row>
  );
}
