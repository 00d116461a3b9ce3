import {
  gqlClient,
  queryClient,
  type SizeKind,
  useHomePageQuery,
  useLoyaltyQuery,
  useReleasesListingQuery,
} from 'core-api';

// The home page and the invitation to the club find their answers under these keys.

export const prefetchHomePageQuery = (gender: SizeKind) =>
  queryClient.prefetchQuery({
    queryKey: useHomePageQuery.getKey({ gender }),
    queryFn: useHomePageQuery.fetcher(gqlClient, { gender }),
  });

export const prefetchLoyaltyQuery = () =>
  queryClient.prefetchQuery({ queryKey: useLoyaltyQuery.getKey(), queryFn: useLoyaltyQuery.fetcher(gqlClient) });

export const prefetchReleasesListingQuery = () =>
  queryClient.prefetchQuery({
    queryKey: useReleasesListingQuery.getKey({ page: 1 }),
    queryFn: useReleasesListingQuery.fetcher(gqlClient, { page: 1 }),
  });
