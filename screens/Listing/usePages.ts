import { useRefreshByUser } from 'core-hooks';
import { Logger } from 'core-utils';

/** What every paged query has. */
export interface PagedQuery {
  error: unknown;
  isPending: boolean;
  hasNextPage: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => unknown;
  refetch: () => Promise<unknown>;
}

/** How a listing loads, loads on, fails and begins anew. */
export function usePages(query: PagedQuery, variables: object) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(query.refetch);
  return {
    isLoading: query.isPending || isRefetchingByUser,
    error: query.error,
    fetchNextPage: () => {
      if (query.hasNextPage) query.fetchNextPage({ cancelRefetch: false });
    },
    onRefresh: () => void refetchByUser().catch(Logger.sentry.captureException),
    /** Another question begins another list, at its top. */
    recyclingKey: JSON.stringify(variables),
  };
}
