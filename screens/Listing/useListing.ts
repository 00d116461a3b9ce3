import type { CampaignDataFragment, ProductListingDataFragment } from 'core-api';
import { useUnchanged } from 'core-hooks';
import type { StackName } from 'core-navigation';
import {
  DEFAULT_PRODUCT_LISTING_INFO,
  getProductListingInfo,
  transformListingPages,
  useCreateFilterBarFilters,
} from 'core-ui';

import { type ListingQuery, usePages } from './usePages';

interface Options {
  query: ListingQuery;
  variables: object;
  stack: StackName;
  /** The listing on each page that has been loaded. */
  pages: (ProductListingDataFragment | null | undefined)[];
  campaigns?: CampaignDataFragment[] | null;
  hasSort: boolean;
}

/** What the screen of a product listing shows, out of the answers to its question. */
export function useListing({ query, variables, stack, pages, campaigns, hasSort }: Options) {
  const [first] = pages;
  const items = pages.map((page) => page?.items);
  const info = first
    ? { ...getProductListingInfo(first), listing: transformListingPages(items, campaigns, stack, query.hasNextPage) }
    : DEFAULT_PRODUCT_LISTING_INFO;
  return {
    ...usePages(query, variables),
    ...info,
    stack,
    listing: useUnchanged(info.listing),
    filters: useCreateFilterBarFilters({ data: first?.filters, hasSort }),
  };
}

export type Listing = ReturnType<typeof useListing>;
