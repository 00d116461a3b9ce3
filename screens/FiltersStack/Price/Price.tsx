import { useKeyboardAvoidance } from 'core-hooks';
import { addFilters } from 'core-stores';
import { Box, ScrollView } from 'core-ui';
import { compositionKey } from 'core-utils';

import { FilterContent } from '../FilterContent';
import { useChoice, useOpenFilter } from '../useOpenFilter';
import { PriceForm } from './PriceForm';
import { readPriceBand } from './priceBand';

/** From which price to which. */
export function Price() {
  const { query, filter, stack, type } = useOpenFilter();
  const { values, dispatch } = useChoice(stack, type);
  useKeyboardAvoidance();
  const band = filter && readPriceBand(filter, values);
  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent
        query={query}
        content={band}
        rows={4}
        missing={
          filter?.items
            ? 'FilterPrice - max or min or names value is undefined'
            : `FilterPrice: filterItems is undefined for type ${type}`
        }
      >
        {({ names, range, chosen, currency }) => (
          <ScrollView keyboardShouldPersistTaps="handled">
            <PriceForm
              // Other limits start the form anew. A new band doesn't: who has typed one bound is on the way to the other.
              key={compositionKey(...range)}
              range={range}
              chosen={chosen}
              currency={currency}
              onSubmit={({ min, max }) =>
                addFilters(dispatch, {
                  filterKey: type,
                  filters: [
                    { name: names.min, value: min },
                    { name: names.max, value: max },
                  ],
                })
              }
            />
          </ScrollView>
        )}
      </FilterContent>
    </Box>
  );
}
