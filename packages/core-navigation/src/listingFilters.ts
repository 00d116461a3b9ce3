import {
  addDeepLinkFilters,
  addSortBy,
  keepFiltersFor,
  type ListingSubject,
  toFiltersStack,
  useFiltersStore,
} from 'core-stores';

interface ListingFilters {
  filters?: unknown[] | null;
  orderBy?: string | null;
  orderWay?: string | null;
}

/**
 * Gives a link's filters and order to the listing that it opens, which its parameters name. They have to be there before
 * it first shows.
 */
export function handOverFilters(
  { filters, orderBy, orderWay }: ListingFilters,
  target: { stack?: unknown } & ListingSubject = {},
) {
  const { dispatch } = useFiltersStore.getState()[toFiltersStack(target.stack)];
  if (filters) addDeepLinkFilters(dispatch, { selectedFilters: filters as never });
  if (orderBy || orderWay) {
    addSortBy(dispatch, { sortBy: { orderBy: orderBy ?? null, orderWay: orderWay?.toUpperCase() ?? null } });
  }
  if (filters || orderBy || orderWay) keepFiltersFor(dispatch, target);
}
