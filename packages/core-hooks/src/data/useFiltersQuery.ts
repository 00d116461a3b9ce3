import { keepPreviousData } from '@tanstack/react-query';
import {
  gqlClient,
  isValidFilter,
  type OutfitFilterDataFragment,
  type ProductFilterDataFragment,
  type ProductSortingItemDataFragment,
  useInfiniteOutfitListingQuery,
  useInfiniteProductsBrandQuery,
  useInfiniteProductsListingQuery,
  useInfiniteSearchQuery,
} from 'core-api';
import type { FilterBarState } from 'core-navigation';
import { useMemo, useState } from 'react';

import {
  createBrandRequest,
  createCategoryRequest,
  createOutfitsRequest,
  createSearchRequest,
  readBrand,
  readCategory,
  readOutfits,
  readSearch,
  useListingChoice,
} from './listingRequest';

interface Listing {
  filters?: (ProductFilterDataFragment | OutfitFilterDataFragment)[] | null;
  sorting?: ProductSortingItemDataFragment[] | null;
  total?: number | null;
}

interface Read {
  isLoading: boolean;
  error: Error | null;
  refetch: () => unknown;
}

const UNASKED: Read = { isLoading: false, error: null, refetch: () => undefined };

/** The listing beneath has loaded its pages: opening a filter screen over it must not load them again. */
const asReader = { refetchOnMount: false, placeholderData: keepPreviousData } as const;

/** A question that failed brings no answer. The screens stay with the last one. */
function useLast(listing: Listing | null | undefined) {
  const [last, setLast] = useState(listing);
  if (listing && listing !== last) setLast(listing);
  return listing ?? last;
}

/** What the filter screens of a listing show: its filters and orders, with the server's marks, and its total. */
export function useFiltersQuery({ categoryId, brandId, query, stack }: FilterBarState) {
  const choice = useListingChoice(stack);
  const isOutfits = stack === 'Outfits';

  const toCategory = createCategoryRequest(categoryId, choice);
  const category = useInfiniteProductsListingQuery(gqlClient, toCategory.variables, {
    ...toCategory.options,
    ...asReader,
  });
  const toBrand = createBrandRequest(brandId, choice);
  const brand = useInfiniteProductsBrandQuery(gqlClient, toBrand.variables, { ...toBrand.options, ...asReader });
  const toSearch = createSearchRequest(query, choice);
  const search = useInfiniteSearchQuery(gqlClient, toSearch.variables, { ...toSearch.options, ...asReader });
  const toOutfits = createOutfitsRequest(choice, isOutfits);
  const outfits = useInfiniteOutfitListingQuery(gqlClient, toOutfits.variables, { ...toOutfits.options, ...asReader });

  function choose(): [read: Read, listing?: Listing | null] {
    if (categoryId) return [category, readCategory(category.data?.pages[0])];
    if (brandId) return [brand, readBrand(brand.data?.pages[0])];
    if (query) return [search, readSearch(search.data?.pages[0])];
    if (isOutfits) return [outfits, readOutfits(outfits.data?.pages[0])];
    return [UNASKED];
  }
  const [read, answer] = choose();
  const listing = useLast(answer);
  // The same list for the same answer: whoever has changed a choice is shown to wait for another one.
  const filters = useMemo(() => (listing?.filters ?? []).filter(isValidFilter), [listing]);

  return {
    filters,
    /** What is chosen, which runs ahead of the marks. */
    filtersMap: choice.filtersMap,
    sorting: choice.sortBy,
    sortBy: listing?.sorting ?? [],
    showSortBy: !isOutfits,
    total: listing?.total ?? 0,
    isLoading: read.isLoading,
    /** That the listing's next page did not come is not for the filters to tell. */
    error: answer ? null : read.error,
    refetch: async () => {
      await read.refetch();
    },
  };
}
