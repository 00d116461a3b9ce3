import { searchResultToSearchResult } from 'core-analytics';
import { gqlClient, useInfiniteSearchQuery } from 'core-api';
import { createSearchRequest, readSearch, useListingChoice, useParams, useTranslation } from 'core-hooks';

import { nonNullableArray } from 'core-utils';

import { ListingPage } from './ListingPage';
import { SearchItemList, type SearchItemSection } from './SearchItemList';
import { useFiltersOfStack } from './useFiltersOfStack';
import { useListing } from './useListing';

type Found = ReturnType<typeof readSearch>;

/** The brands and categories that the shop found beside the products. */
function useSearchItems(found: Found): SearchItemSection[] {
  const { t } = useTranslation();
  const { brands, categories } = found ?? {};
  return [
    ...(nonNullableArray(brands) ? [{ title: t('screens.search.brands'), type: 'brand' as const, data: brands }] : []),
    ...(nonNullableArray(categories)
      ? [{ title: t('screens.search.categories'), type: 'category' as const, data: categories }]
      : []),
  ];
}

function useSearchResult() {
  const { query: text = '', stack = 'Home' } = useParams('TrovanaSearchResult');
  useFiltersOfStack(stack, { query: text });
  const { variables, options } = createSearchRequest(text, useListingChoice(stack));
  const query = useInfiniteSearchQuery(gqlClient, variables, {
    ...options,
    onSuccess: searchResultToSearchResult(text),
  });
  // A page to go to in place of products is for the search screen, which asks first.
  const pages = (query.data?.pages ?? []).map(readSearch).filter(Boolean);
  const listing = useListing({ query, variables, stack, pages, hasSort: false });
  const searchItems = useSearchItems(pages[0]);
  return { ...listing, query: text, searchItems: pages[0] && searchItems };
}

/** What the shop found for a text. */
export function ListingSearchResult() {
  const { query, searchItems, ...listing } = useSearchResult();
  return (
    <ListingPage
      {...listing}
      subject={{ query }}
      header={searchItems && <SearchItemList data={searchItems} stack={listing.stack} />}
    />
  );
}
