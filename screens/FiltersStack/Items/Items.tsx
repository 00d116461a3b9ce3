import { isProductFilterItem, type ProductFilterItemDataFragment } from 'core-api';
import { useKeyboardAvoidance } from 'core-hooks';
import { Box } from 'core-ui';

import { FilterContent } from '../FilterContent';
import { type OpenFilter, useOpenFilter } from '../useOpenFilter';
import { type FilterItem, FilterItemsList } from './FilterItemsList';

/** Those that can be shown and chosen. Only products' filters know the English name. */
export const readItems = (filter: OpenFilter): FilterItem[] =>
  ((filter.items ?? []) as ProductFilterItemDataFragment[]).filter(isProductFilterItem);

/** A filter with plain values, such as the colours. */
export function Items() {
  const { query, filter, stack, type } = useOpenFilter();
  useKeyboardAvoidance();
  const items = filter && readItems(filter);
  return (
    <Box flex={1} minH="s112" bg="backgroundLight">
      <FilterContent
        query={query}
        content={items?.length ? items : undefined}
        missing={`FilterItems: filterItems is undefined for type ${type}`}
      >
        {(data) => <FilterItemsList data={data} stack={stack} type={type} />}
      </FilterContent>
    </Box>
  );
}
