export interface PagedQuery {
  hasNextPage: boolean;
  isRefetching: boolean;
  refetch: (options?: { cancelRefetch: boolean }) => Promise<unknown>;
  fetchNextPage: (options: { cancelRefetch: boolean }) => Promise<unknown>;
}

/**
 * For the end of a list, which lists tell only once. While a refresh is under way the query takes no other question, so
 * that has to end first.
 */
export const useNextPage =
  ({ hasNextPage, isRefetching, refetch, fetchNextPage }: PagedQuery) =>
  async () => {
    if (!hasNextPage) return;
    if (isRefetching) await refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  };
