import { addDeepLinkFilters, addSortBy, useFiltersStore } from 'core-stores';

interface ListingFilters {
  filters?: unknown[] | null;
  orderBy?: string | null;
  orderWay?: string | null;
}

/** Gives a link's filters and order to the stack that opens it. They have to be there before the listing first shows. */
export function handOverFilters({ filters, orderBy, orderWay }: ListingFilters, stack: unknown) {
  const slices = useFiltersStore.getState();
  const { dispatch } = slices[typeof stack === 'string' && stack in slices ? (stack as keyof typeof slices) : 'Home'];
  if (filters) addDeepLinkFilters(dispatch, { selectedFilters: filters as never });
  if (orderBy || orderWay) {
    addSortBy(dispatch, { sortBy: { orderBy: orderBy ?? null, orderWay: orderWay?.toUpperCase() ?? null } });
  }
}
