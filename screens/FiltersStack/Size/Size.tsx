import { useParams } from 'core-hooks';
import { Box } from 'core-ui';

import { readCollections } from '../Collections/Collections';
import { FilterContent } from '../FilterContent';
import { useOpenFilter } from '../useOpenFilter';
import { FilterSizeList } from './FilterSizeList';

/** The sizes of one kind, in the shop's own order: S comes before M. */
export function Size() {
  const { sizeType } = useParams('FilterSize');
  const { query, filter, stack, type } = useOpenFilter();
  const sizes =
    filter &&
    readCollections(filter)
      .filter((collection) => collection.type === sizeType)
      .flatMap(({ items }) => items ?? [])
      .flatMap(({ id, name }) => {
        if (!id?.value) return [];
        const size = { name: id.name ?? undefined, type: id.type ?? undefined, value: id.value };
        return [{ title: name ?? id.value, size }];
      });
  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent query={query} content={sizes?.length ? sizes : undefined}>
        {(data) => <FilterSizeList sizes={data} stack={stack} type={type} />}
      </FilterContent>
    </Box>
  );
}
