import { isProductFilter, type ProductFilterItemDataFragment } from 'core-api';
import { getFilterSizeMode, useTranslation } from 'core-hooks';
import type { ActiveFilterItem } from 'core-ui';
import { currencyMapper } from 'core-utils';

import type { OpenFilter } from '../useOpenFilter';

interface Selectable {
  selected?: boolean | null;
}
const isSelected = ({ selected }: Selectable) => Boolean(selected);

/** The two bounds make one chip. */
function createPriceRange(items: ProductFilterItemDataFragment[]) {
  const selected = items.filter(isSelected);
  const findBound = (bound: string) => selected.find(({ name }) => name === bound)?.value;
  const [min, max] = [findBound('min_price'), findBound('max_price')];
  const currency = selected[0]?.price?.currency;
  return min && max ? { min, max, currency: currency ? ` ${currencyMapper[currency] ?? currency}` : '' } : null;
}

/** What the shop marks as chosen, for the chips, and how its sizes are grouped. */
export function useFilterList(filters: OpenFilter[]) {
  const { t } = useTranslation();
  const selected = filters.flatMap((filter): ActiveFilterItem[] => {
    const { type, items } = filter;
    if (type === 'price' && items) {
      const range = createPriceRange(items as ProductFilterItemDataFragment[]);
      return range ? [{ type, name: t('general.priceRange', range) + range.currency }] : [];
    }
    if (items) return items.filter(isSelected).map((item) => ({ ...item, type }));
    const collections = isProductFilter(filter)
      ? (filter.collections as { items?: ActiveFilterItem[] | null }[])
      : null;
    return (collections ?? []).flatMap((collection) =>
      (collection.items ?? []).filter((item) => isSelected(item as Selectable)).map((item) => ({ ...item, type })),
    );
  });
  return { mode: getFilterSizeMode(filters), selected };
}
