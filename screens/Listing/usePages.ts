import { type PagedQuery, useNextPage, useRefreshByUser } from 'core-hooks';
import { Logger } from 'core-utils';

export interface ListingQuery extends PagedQuery {
  error: unknown;
  isPending: boolean;
}

/** How a listing loads, loads on, fails and begins anew. */
export function usePages(query: ListingQuery, variables: object) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(query.refetch);
  return {
    isLoading: query.isPending || isRefetchingByUser,
    error: query.error,
    fetchNextPage: useNextPage(query),
    onRefresh: () => void refetchByUser().catch(Logger.sentry.captureException),
    /** Another question begins another list, at its top. */
    recyclingKey: JSON.stringify(variables),
  };
}
