import type { OutfitFilterInput } from 'core-api';

import type { FilterEntry, FilterValue } from './filtersStore';
import type { SavedBrand } from './saveMyBrandsStore';

/** The filters of the outfits' stack as the outfit listing takes them. */
export const outfitListingFilters = (entries: Iterable<FilterEntry>): OutfitFilterInput[] =>
  [...entries]
    .filter(({ values }) => values.length > 0)
    .map(({ type, values }) => ({ type, values: values.map(({ value }) => value) }));

export const myBrandToFilter = ({ id }: Pick<SavedBrand, 'id'>): FilterValue => ({ value: id });
