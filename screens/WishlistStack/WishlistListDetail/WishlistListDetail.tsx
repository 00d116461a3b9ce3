/*
 * Shows one wishlist, loaded page by page, with its actions in the bar. A hook joins the pages
 * into one list of products and takes the list's own data from the first page. The screen then
 * chooses between skeletons, an error panel and the products, where the last two can appear
 * together.
 */
import { gqlClient, isProductListItem, useInfiniteCustomerListsDetailQuery } from 'core-api';
import { useBottomTabHeight, useNextPage, useParams, useSpinDelay } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Center, InfoPanelError, Screen, Skeleton } from 'core-ui';
import { deduplicateArrayOfObject } from 'core-utils';

import { WishlistListDetailActions } from './WishlistListDetailActions';
import { WishlistListDetailList } from './WishlistListDetailList';

/**
 * A quick answer shows no skeletons; once shown, they stay long enough not to flicker.
 */
const SPIN = { delay: duration.d50, minDuration: duration.d200 };

/**
 * Without a uuid the query is disabled and asks for nothing.
 */
function useList(uuid = '') {
  const query = useInfiniteCustomerListsDetailQuery(
    gqlClient,
    { page: 1, uuid },
    {
      enabled: uuid !== '',
      gcTime: 0,
      staleTime: 0,
      // After page 1 with nextPage 2, the next request asks for page 2 of the same uuid. A null or
      // missing nextPage gives undefined, which ends the paging.
      getNextPageParam: ({ customerLists }) => {
        const page = customerLists?.detail?.products?.nextPage;
        return page ? { page, uuid } : undefined;
      },
    },
  );
  // Undefined until the first page has arrived, which keeps a list that isn't loaded apart from an
  // empty one.
  const pages = query.data?.pages.map(({ customerLists }) => customerLists?.detail);
  const products = pages?.flatMap((page) => page?.products?.items ?? []).filter(isProductListItem);
  return {
    query,
    list: pages?.[0]?.customerList,
    // A list that changes between two pages brings a product twice.
    products: products && deduplicateArrayOfObject(products),
  };
}

/** One of the shopper's own lists. */
export function WishlistListDetail() {
  const { uuid, id } = useParams('WishlistListDetail');
  const { height } = useBottomTabHeight();
  const { query, list, products } = useList(uuid);
  const isSpinning = useSpinDelay(query.isLoading, SPIN);
  const { error, isFetching, isFetchNextPageError, hasNextPage } = query;
  const loadMore = useNextPage(query);
  // If a further page failed, only that page is asked for again; otherwise the whole query is
  // repeated.
  const retry = isFetchNextPageError ? loadMore : () => void query.refetch();
  // An empty list is still rendered if there is no error; with an error it gives way to the panel.
  // After a failed page the list is told there is no next one, so that scrolling doesn't repeat
  // the request and the panel's button does.
  const hasProducts = Boolean(products?.length);
  return (
    <Screen
      title={query.isLoading ? <Skeleton w={120} h={26} /> : (list?.name ?? '')}
      restrictTitleWidth
      accessoryRight={
        // A link brings the list's address alone.
        <WishlistListDetailActions id={id ?? list?.id} uuid={uuid} wishlistName={list?.name} url={list?.url} />
      }
    >
      <Box flex={1} bg="backgroundLight" mb={height}>
        {isSpinning && ['1', '2', '3', '4', '5', '6'].map((row) => <WishlistListDetailList.Skeleton key={row} />)}
        {!isSpinning && error && (
          // What is there already stays below it.
          <Center flex={1}>
            <InfoPanelError error={error} onPress={retry} isLoading={isFetching} hideLogo={hasProducts} />
          </Center>
        )}
        {!isSpinning && products && (hasProducts || !error) && (
          <WishlistListDetailList
            data={products}
            customerListId={list?.id}
            fetchNextPage={loadMore}
            hasNextPage={hasNextPage && !isFetchNextPageError}
          />
        )}
      </Box>
    </Screen>
  );
}
