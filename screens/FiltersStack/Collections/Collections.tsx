import { isProductFilter, type ProductFilterCollectionDataFragment } from 'core-api';
import { Box } from 'core-ui';

import { FilterContent } from '../FilterContent';
import { type OpenFilter, useOpenFilter } from '../useOpenFilter';
import { type Collection, FilterCollectionsList } from './FilterCollectionsList';

export const readCollections = (filter: OpenFilter) =>
  (isProductFilter(filter) ? ((filter.collections ?? []) as ProductFilterCollectionDataFragment[]) : []).filter(
    Boolean,
  );

const createSections = (filter: OpenFilter): Collection[] =>
  readCollections(filter).flatMap(({ name, items }) => (name && items ? [{ title: name, data: items }] : []));

/** A filter whose values come in groups. */
export function Collections() {
  const { query, filter, stack, type } = useOpenFilter();
  const sections = filter && createSections(filter);
  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent
        query={query}
        content={sections?.length ? sections : undefined}
        missing={`FilterCollections: filterCollections is undefined for type ${type}`}
      >
        {(data) => <FilterCollectionsList data={data} stack={stack} type={type} />}
      </FilterContent>
    </Box>
  );
}
