import type { LinkDataFragment, ProductListingDataFragment, ProductListingInput } from 'core-api';

import type { Context } from '../context';
import { hasSlips } from '../data/features';
import type { Product } from '../data/types';
import { listItemRecord } from '../records/product';
import { applyFilters } from './filters';
import { sortProducts } from './sorting';

const PAGE_SIZE = 24;

interface Head {
  title: string;
  sublinks: LinkDataFragment[];
  /** The last product of a page comes again on the next one, as when something sells out while the shopper scrolls. */
  isMoving?: boolean;
}

export function pageOf<T>(items: T[], page: number | null | undefined, size = PAGE_SIZE) {
  const number = Math.max(1, page ?? 1);
  return {
    items: items.slice((number - 1) * size, number * size),
    nextPage: items.length > number * size ? number + 1 : null,
  };
}

/** One page of products, with the filters and orders that the shopper can choose from. */
export function listProducts(
  context: Context,
  all: Product[],
  input: ProductListingInput | null | undefined,
  { title, sublinks, isMoving = false }: Head,
): ProductListingDataFragment {
  const filtered = applyFilters(context, all, input?.filters);
  const { products, sorting } = sortProducts(context, filtered.products, input ?? {});
  const { items, nextPage } = pageOf(products, input?.page);
  const again = isMoving && items[0] ? products[products.indexOf(items[0]) - 1] : undefined;
  return {
    total: products.length,
    title,
    items: [...(again ? [again] : []), ...items].map((product, index) => {
      const item = listItemRecord(context, product);
      return index === 1 && hasSlips(context.shop.code) ? { ...item, images: { cover: [], coverWoman: [] } } : item;
    }),
    filters: filtered.filters,
    sorting,
    nextPage,
    sublinks,
  };
}
