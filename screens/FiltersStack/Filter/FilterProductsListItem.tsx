import { type FilterLinkVariant, type FilterSizeMode, useStackFilter } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import { LinkCount, testID } from 'core-ui';

interface Props {
  title: string;
  type: string;
  variant: FilterLinkVariant | 'sort-by';
  mode: FilterSizeMode;
  listing: FilterBarState;
  /** How many values are chosen. */
  count?: number;
}

export function FilterProductsListItem({ title, type, variant, mode, listing, count }: Props) {
  const goFilter = useStackFilter();
  return (
    <LinkCount
      title={title}
      count={count}
      onPress={() => goFilter({ ...listing, mode, title, type, variant })}
      testID={testID.filters.filter(type)}
    />
  );
}
