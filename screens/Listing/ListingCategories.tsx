import { productsListingToViewCategory } from 'core-analytics';
import { gqlClient, useInfiniteProductsListingQuery } from 'core-api';
import { createCategoryRequest, readCategory, useListingChoice, useParams } from 'core-hooks';
import { ListProducts } from 'core-ui';

import { ListingPage } from './ListingPage';
import { useFiltersOfStack } from './useFiltersOfStack';
import { useListing } from './useListing';

function useCategories() {
  const { categoryId = '', stack = 'Home' } = useParams('TrovanaListingCategory');
  useFiltersOfStack(stack, { categoryId });
  const { variables, options } = createCategoryRequest(categoryId, useListingChoice(stack));
  const query = useInfiniteProductsListingQuery(gqlClient, variables, {
    ...options,
    onSuccess: productsListingToViewCategory(categoryId),
  });
  const pages = query.data?.pages ?? [];
  const listing = useListing({
    query,
    variables,
    stack,
    pages: pages.map(readCategory),
    campaigns: pages[0]?.campaigns?.listingMiddle,
    hasSort: true,
  });
  return { ...listing, categoryId };
}

/** The products of a category. */
export function ListingCategories() {
  const { categoryId, ...listing } = useCategories();
  return (
    <ListingPage
      {...listing}
      subject={{ categoryId }}
      header={<ListProducts.Sublinks data={listing.sublinks} stack={listing.stack} />}
    />
  );
}
