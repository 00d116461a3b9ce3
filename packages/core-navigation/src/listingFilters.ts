import type { DeeplinkRedirectDataFragment } from 'core-api';
import {
  addDeepLinkFilters,
  addSortBy,
  keepFiltersFor,
  type ListingSubject,
  toFiltersStack,
  useFiltersStore,
} from 'core-stores';

type ListingFilters = Pick<DeeplinkRedirectDataFragment, 'filters' | 'orderBy' | 'orderWay'>;

/**
 * Gives a link's filters and order to the listing that it opens, which its parameters name. They have to be there before
 * it first shows.
 */
export function handOverFilters(
  { filters, orderBy, orderWay }: ListingFilters,
  target: { stack?: unknown } & ListingSubject = {},
) {
  // A product, say, opens above a listing that keeps its own.
  if (!target.categoryId && !target.brandId && !target.query) return;
  const { dispatch } = useFiltersStore.getState()[toFiltersStack(target.stack)];
  if (filters) addDeepLinkFilters(dispatch, { selectedFilters: filters });
  if (orderBy || orderWay) {
    addSortBy(dispatch, { sortBy: { orderBy: orderBy ?? null, orderWay: orderWay?.toUpperCase() ?? null } });
  }
  if (filters || orderBy || orderWay) keepFiltersFor(dispatch, target);
}
