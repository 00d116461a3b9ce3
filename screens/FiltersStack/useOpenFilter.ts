import type { OutfitFilterDataFragment, ProductFilterDataFragment } from 'core-api';
import { useFiltersQuery, useParams } from 'core-hooks';
import { addFilter, type FilterValue, isSameChoice, removeFilter, toFiltersStack, useFiltersStore } from 'core-stores';
import { useState } from 'react';

export type OpenFilter = ProductFilterDataFragment | OutfitFilterDataFragment;

/** The listing that the open filter screen belongs to. */
export function useListingParams() {
  const { stack = 'Home', type = '', ...listing } = useParams('FilterProducts');
  return { ...listing, stack, type };
}

/** The filter of the open screen. One that the newest answer no longer has keeps its last values. */
export function useOpenFilter() {
  const listing = useListingParams();
  const query = useFiltersQuery(listing);
  const found: OpenFilter | undefined = query.filters.find(({ type }) => type === listing.type);
  const [last, setLast] = useState(found);
  if (found && found !== last) setLast(found);
  return { listing, stack: listing.stack, type: listing.type, query, filter: found ?? last };
}

/** The chosen values of a filter. They are in force at once, before the shop has answered. */
export function useChoice(stack: unknown, filterKey: string) {
  const { dispatch, filtersMap } = useFiltersStore((state) => state[toFiltersStack(stack)]);
  const values = filtersMap.get(filterKey)?.values ?? [];
  return {
    values,
    dispatch,
    isChosen: (value: FilterValue) => values.some(isSameChoice(value)),
    choose: (value: FilterValue) => (isWanted: boolean) =>
      isWanted
        ? addFilter(dispatch, { filterKey, filter: value })
        : removeFilter(dispatch, { filterKey, filterValue: value }),
  };
}
