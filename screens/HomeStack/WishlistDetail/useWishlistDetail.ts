/*
 * Loads a public wishlist and turns its pages into one flat list of product cards. The first
 * variables match those of `usePrefetchWishListDetail`, so that a prefetched page is found under
 * the same key; changing them here alone would lose it.
 */
import {
  gqlClient,
  isProductListItem,
  type ProductListItemDataFragment,
  useInfiniteWishlistDetailQuery,
} from 'core-api';
import { toCardPrices } from 'core-ui';
import { deduplicateArrayOfObject, pickImageByPixelRatio } from 'core-utils';

export const createListingCardData = ({ id, fullName, images, productPrice }: ProductListItemDataFragment) => ({
  ...toCardPrices(productPrice),
  id,
  image: pickImageByPixelRatio(images?.cover?.[0]),
  title: fullName,
});

export type ListingCardData = ReturnType<typeof createListingCardData>;

/** A public list, page by page. */
export function useWishlistDetail(uuid = '') {
  const query = useInfiniteWishlistDetailQuery(
    gqlClient,
    { page: 1, uuid },
    {
      enabled: uuid !== '',
      getNextPageParam: ({ customerLists }) => {
        const page = customerLists?.detail?.products?.nextPage;
        // `undefined` ends the paging: a `nextPage` of 3 gives `{ page: 3, uuid }`, and none means
        // there is no further page.
        return page ? { page, uuid } : undefined;
      },
    },
  );
  const pages = query.data?.pages.map(({ customerLists }) => customerLists?.detail) ?? [];
  const items = pages.flatMap((page) => page?.products?.items ?? []).filter(isProductListItem);
  // A list that changes between two pages brings a product twice.
  const products = deduplicateArrayOfObject(items).map(createListingCardData);
  // The list's own details are read from the first page and are `undefined` until it arrives.
  return { query, products, customerList: pages[0]?.customerList };
}
