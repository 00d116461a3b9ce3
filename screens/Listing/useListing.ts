import type { CampaignDataFragment, ProductListingDataFragment } from 'core-api';
import { useRefreshByUser, useUnchanged } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { getProductListingInfo, transformListingPages, useCreateFilterBarFilters } from 'core-ui';
import { Logger } from 'core-utils';

/** What every paged query has. */
interface Query {
  error: unknown;
  isPending: boolean;
  hasNextPage: boolean;
  fetchNextPage: (options: { cancelRefetch: boolean }) => unknown;
  refetch: () => Promise<unknown>;
}

interface Options {
  query: Query;
  variables: object;
  stack: StackName;
  /** The listing on each page that has been loaded. */
  pages: (ProductListingDataFragment | null | undefined)[];
  campaigns?: CampaignDataFragment[] | null;
  hasSort: boolean;
}

/** What the screen of a listing shows, out of the answers to its question. */
export function useListing({ query, variables, stack, pages, campaigns, hasSort }: Options) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(query.refetch);
  const [first] = pages;
  const items = first ? pages.map((page) => page?.items) : [];
  return {
    ...getProductListingInfo(first),
    stack,
    listing: useUnchanged(first ? transformListingPages(items, campaigns, stack, query.hasNextPage) : []),
    filters: useCreateFilterBarFilters({ data: first?.filters, hasSort }),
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

export type Listing = ReturnType<typeof useListing>;
