/*
 * Shows the listing of outfits with its filter bar, page by page. The choice kept under `STACK`
 * becomes the variables of an infinite query, and `useOutfitListing` joins the loaded pages into
 * one list of cards for the component to draw. While `isLoading` is set or after an error the list
 * makes way for the loading or error part.
 */
import { gqlClient, type OutfitListingQuery, useInfiniteOutfitListingQuery } from 'core-api';
import { createOutfitsRequest, readOutfits, useListingChoice, useUnchanged } from 'core-hooks';
import { Box, ListOutfits, ListOutfitsCardType, ListProducts, type Outfit, useCreateFilterBarFilters } from 'core-ui';
import { deduplicateArrayOfObject } from 'core-utils';
import { useFiltersOfStack } from 'screens/Listing/useFiltersOfStack';
import { usePages } from 'screens/Listing/usePages';

/** Outfits keep their filters apart from the listings of their tab, whatever the route says. */
const STACK = 'Outfits';

/**
 * Drops outfits that lack an id or an image, as a card needs both: of three items with one lacking
 * its image, two cards remain.
 */
const toCards = (page: OutfitListingQuery): Outfit[] =>
  (readOutfits(page)?.items ?? []).flatMap(({ id, image }) =>
    id && image ? [{ type: ListOutfitsCardType.Outfit, id, image }] : [],
  );

function useOutfitListing() {
  useFiltersOfStack(STACK, {});
  const { variables, options } = createOutfitsRequest(useListingChoice(STACK));
  const query = useInfiniteOutfitListingQuery(gqlClient, variables, options);
  const pages = query.data?.pages ?? [];
  // Filters, total and url come from the first page; later pages add nothing but cards.
  const first = readOutfits(pages[0]);
  return {
    ...usePages(query, variables),
    hasNextPage: query.hasNextPage,
    outfits: useUnchanged(deduplicateArrayOfObject(pages.flatMap(toCards))),
    listingFilters: useCreateFilterBarFilters({ data: first?.filters, selector: [] }),
    total: first?.total ?? 0,
    url: first?.url ?? '',
  };
}

/** All outfits, as large as the screen. */
export function ListingOutfits() {
  // After an error a total of 0 is passed on as `undefined`, since the real number is not known;
  // without an error 0 stays 0.
  const { isLoading, error, ...listing } = useOutfitListing();
  return (
    <Box flex={1} bg="background">
      <ListOutfits.TopNavigation
        isLoading={isLoading}
        total={listing.total || (error ? undefined : 0)}
        url={listing.url}
      />
      <ListProducts.FilterBar
        data={listing.listingFilters}
        state={{ categoryId: '', stack: STACK }}
        isLoading={isLoading}
      />
      <Box flex={1}>
        {!error && !isLoading && (
          <ListOutfits
            key={listing.recyclingKey}
            data={listing.outfits}
            isLoading={isLoading}
            hasNextPage={listing.hasNextPage}
            onEndReached={listing.fetchNextPage}
          />
        )}
        <ListOutfits.Loading isLoading={isLoading} />
        <ListOutfits.Error isLoading={isLoading} error={error} onRefresh={listing.onRefresh} />
      </Box>
    </Box>
  );
}
