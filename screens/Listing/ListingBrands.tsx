import { productsBrandToViewCategory } from 'core-analytics';
import { gqlClient, useInfiniteProductsBrandQuery } from 'core-api';
import { createBrandRequest, readBrand, useListingChoice, useParams } from 'core-hooks';
import { ListProducts } from 'core-ui';

import { ListingPage } from './ListingPage';
import { useFiltersOfStack } from './useFiltersOfStack';
import { useListing } from './useListing';

function useBrands() {
  const { brandId = '', stack = 'Home' } = useParams('TrovanaListingBrand');
  useFiltersOfStack(stack, { brandId });
  const { variables, options } = createBrandRequest(brandId, useListingChoice(stack));
  const query = useInfiniteProductsBrandQuery(gqlClient, variables, {
    ...options,
    onSuccess: productsBrandToViewCategory(brandId),
  });
  const pages = query.data?.pages ?? [];
  const listing = useListing({
    query,
    variables,
    stack,
    pages: pages.map(readBrand),
    campaigns: pages[0]?.campaigns?.listingMiddle,
    hasSort: true,
  });
  return { ...listing, brandId };
}

/** The products of a brand. */
export function ListingBrands() {
  const { brandId, ...listing } = useBrands();
  return (
    <ListingPage
      {...listing}
      subject={{ brandId }}
      header={<ListProducts.Sublinks data={listing.sublinks} stack={listing.stack} />}
    />
  );
}
