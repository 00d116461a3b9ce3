import { isValidFilter, type OutfitFilterDataFragment, type ProductFilterDataFragment } from 'core-api';
import {
  type FilterLinkVariant,
  type FilterSizeMode,
  getFilterSizeMode,
  mapLinkVariant,
  useTranslation,
} from 'core-hooks';

export const FilterItem = { FILTER: 'filter', SORT: 'sort' } as const;

export type FilterBarEntry =
  | {
      item: typeof FilterItem.FILTER;
      title: string;
      type: string;
      variant: FilterLinkVariant;
      mode: FilterSizeMode;
    }
  | { item: typeof FilterItem.SORT; title: string };

const USUAL_TYPES = ['size', 'manufacturer', 'color', 'price', 'category'];

interface Options {
  /** As the answer brings them. */
  data: readonly (ProductFilterDataFragment | OutfitFilterDataFragment)[] | null | undefined;
  /** The types to show. An empty list shows all. */
  selector?: string[];
  hasSort?: boolean;
}

/** The chips of a listing's filter bar. */
export function useCreateFilterBarFilters({ data, selector = USUAL_TYPES, hasSort }: Options): FilterBarEntry[] {
  const { t } = useTranslation();
  if (!data) return [];
  const mode = getFilterSizeMode(data);
  const entries: FilterBarEntry[] = data
    .filter(isValidFilter)
    .filter(({ type }) => selector.length === 0 || selector.includes(type))
    .map((filter) => ({
      item: FilterItem.FILTER,
      title: filter.name,
      type: filter.type,
      variant: mapLinkVariant(filter),
      mode,
    }));
  return hasSort ? [...entries, { item: FilterItem.SORT, title: t('general.sortBy') }] : entries;
}
