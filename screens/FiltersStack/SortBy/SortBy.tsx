import { useFiltersQuery } from 'core-hooks';
import { addSortBy, removeSortBy, toFiltersStack, useFiltersStore } from 'core-stores';
import { Box, LinkSelect, ScrollView } from 'core-ui';
import { isString } from 'core-utils';
import { useState } from 'react';

import { FilterContent } from '../FilterContent';
import { useListingParams } from '../useOpenFilter';

interface Order {
  orderBy: string;
  orderWay: string;
}

/** In which order the listing shows its products. */
export function SortBy() {
  const listing = useListingParams();
  const query = useFiltersQuery(listing);
  const { dispatch } = useFiltersStore((state) => state[toFiltersStack(listing.stack)]);
  const current = query.sorting;
  // An answer without any keeps the last ones, or the chosen order could not be taken back.
  const [offered, setOffered] = useState(query.sortBy);
  if (query.sortBy.length > 0 && query.sortBy !== offered) setOffered(query.sortBy);
  const options = offered.flatMap(({ name, orderBy, orderWay }) =>
    isString(name) && isString(orderBy) && isString(orderWay)
      ? [{ id: name, title: name, value: { orderBy, orderWay } }]
      : [],
  );
  const selected = options.find(
    ({ value }) => value.orderBy === current?.orderBy && value.orderWay === current.orderWay?.toLowerCase(),
  );

  const choose = (order: Order | null) => {
    if (!order) return removeSortBy(dispatch);
    addSortBy(dispatch, { sortBy: { orderBy: order.orderBy, orderWay: order.orderWay.toUpperCase() } });
  };

  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent query={query} content={options.length > 0 ? options : undefined} rows={4}>
        {(items) => (
          <ScrollView>
            <Box bg="surface.light">
              <LinkSelect
                items={items}
                defaultSelected={selected ? [selected.id] : []}
                onPress={choose}
                type="sorting"
              />
            </Box>
          </ScrollView>
        )}
      </FilterContent>
    </Box>
  );
}
