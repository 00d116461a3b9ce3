import type {
  OutfitListingQuery,
  ProductListingInput,
  ProductsBrandQuery,
  ProductsListingQuery,
  SearchQuery,
} from 'core-api';
import { searchQueryIsProductListing } from 'core-api';
import {
  type FiltersMap,
  outfitListingFilters,
  type SortOrder,
  selectorFiltersMap,
  selectorFiltersSortBy,
  toFiltersStack,
  useFiltersStore,
} from 'core-stores';

/** What shoppers have chosen for the listings of a tab stack. */
interface Choice {
  filtersMap: FiltersMap;
  sortBy: SortOrder | null;
}

export function useListingChoice(stack: unknown): Choice {
  const slice = toFiltersStack(stack);
  return {
    filtersMap: useFiltersStore(selectorFiltersMap(slice)),
    sortBy: useFiltersStore(selectorFiltersSortBy(slice)),
  };
}

export function readListingChoice(stack: unknown): Choice {
  const slice = toFiltersStack(stack);
  const state = useFiltersStore.getState();
  return { filtersMap: selectorFiltersMap(slice)(state), sortBy: selectorFiltersSortBy(slice)(state) };
}

/**
 * Prices and stock change: an answer goes with the last screen that shows it, and each listing that opens asks anew. Only
 * one that comes back from its filters, and was frozen while they got the new answer, takes theirs.
 */
const FRESHNESS = { gcTime: 0, staleTime: Infinity, refetchOnMount: 'always', refetchOnReconnect: 'always' } as const;

/**
 * One question for everybody who asks for a listing: the listing itself and the filter screens above it read the same
 * cache entry.
 */
function createRequest<Variables extends { input: object }, Answer>(
  variables: Variables,
  readNextPage: (answer: Answer) => number | null | undefined,
  enabled = true,
) {
  const getNextPageParam = (last: Answer) => {
    const page = readNextPage(last);
    return page ? { input: { ...variables.input, page } } : undefined;
  };
  return { variables, options: { ...FRESHNESS, enabled, getNextPageParam } };
}

const createInput = ({ filtersMap, sortBy }: Choice): ProductListingInput => ({
  filters: [...filtersMap.values()],
  page: 1,
  ...sortBy,
});

/** The parts of the answers that are listings. */
export const readCategory = (answer?: ProductsListingQuery) => answer?.products?.listings?.category;
export const readBrand = (answer?: ProductsBrandQuery) => answer?.products?.listings?.brand;
export const readOutfits = (answer?: OutfitListingQuery) => answer?.outfits?.listing;
/** A search can also be answered with a page to go to, which is no listing. */
export function readSearch(answer?: SearchQuery) {
  const found = answer?.products?.listings?.search;
  return searchQueryIsProductListing(found) ? found : undefined;
}

export const createCategoryRequest = (categoryId = '', choice: Choice) =>
  createRequest(
    { categoryId, input: createInput(choice) },
    (answer: ProductsListingQuery) => readCategory(answer)?.nextPage,
    categoryId !== '',
  );

export const createBrandRequest = (brandId = '', choice: Choice) =>
  createRequest(
    { brandId, input: createInput(choice) },
    (answer: ProductsBrandQuery) => readBrand(answer)?.nextPage,
    brandId !== '',
  );

export const createSearchRequest = (query = '', choice: Choice) =>
  createRequest(
    { input: createInput(choice), query },
    (answer: SearchQuery) => readSearch(answer)?.nextPage,
    query !== '',
  );

export const createOutfitsRequest = ({ filtersMap }: Pick<Choice, 'filtersMap'>, enabled = true) =>
  createRequest(
    { input: { filters: outfitListingFilters(filtersMap.values()), page: 1 } },
    (answer: OutfitListingQuery) => readOutfits(answer)?.nextPage,
    enabled,
  );
