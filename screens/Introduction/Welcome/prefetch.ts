import { prefetch, type SizeKind, useHomePageQuery, useLoyaltyQuery, useReleasesListingQuery } from 'core-api';

// The home page and the invitation to the club find their answers under these keys.

export const prefetchHomePageQuery = (gender: SizeKind) => prefetch(useHomePageQuery, { gender });

export const prefetchLoyaltyQuery = () => prefetch(useLoyaltyQuery);

export const prefetchReleasesListingQuery = () => prefetch(useReleasesListingQuery, { page: 1 });
