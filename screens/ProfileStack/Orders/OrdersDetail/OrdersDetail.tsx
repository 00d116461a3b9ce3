/*
 * Loads one order and shows it as a list, with the products as rows and everything else in the
 * list's header and footer. A pull on the list fetches the order again. Whenever the order's state
 * arrives or changes, lists that are outdated by it are refreshed as well.
 */
import { FlashList } from '@shopify/flash-list';
import { gqlClient, showError, useOrdersDetailQuery } from 'core-api';
import { useBottomTabHeight, useParams, useRefreshByUser } from 'core-hooks';
import { duration, spacing } from 'core-theme';
import { ABox, Box, CustomersOnly, Divider, LazySkeleton, Loaded, Missing, RefreshControl } from 'core-ui';
import { useEffect } from 'react';
import { FadeIn } from 'react-native-reanimated';

import { refreshOutdatedLists } from '../refreshOrder';
import { Footer } from './Footer';
import { Header } from './Header';
import { OrdersDetailProduct } from './OrdersDetailProduct';
import { OrdersSkeleton } from './OrdersSkeleton';

function Order() {
  const { orderId = '' } = useParams('OrdersDetail');
  const { height } = useBottomTabHeight();
  // `select` turns a missing order into null, which tells a loaded answer without an order from
  // undefined, when nothing has loaded yet. The cache itself keeps the full answer, the shape that
  // cancelling an order relies on when it edits the entry.
  const query = useOrdersDetailQuery(
    gqlClient,
    { id: orderId },
    { gcTime: 0, staleTime: 0, select: ({ orders }) => orders?.detail ?? null },
  );
  const state = query.data?.state?.type;
  // Depends on the state's type, not on the whole order, so a refetch that brings the same state
  // does not refresh the lists again.
  useEffect(() => {
    if (state) refreshOutdatedLists(orderId, state);
  }, [orderId, state]);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(async () => {
    // `refetch` resolves with the error instead of throwing it, so it has to be read from the
    // result.
    const { error } = await query.refetch();
    // The order stays on the screen and would pass for the newest.
    if (error) showError(error);
  });
  // The position in a product's key keeps equal products apart: the same ean in rows 0 and 2 gives
  // two keys. `Loaded` has no skeleton of its own here, because the one below it overlaps with the
  // fade-in.
  return (
    <>
      <Loaded query={query} skeleton={null}>
        {(order) =>
          order ? (
            <ABox flex={1} entering={FadeIn.duration(duration.d600)}>
              <FlashList
                data={order.products ?? []}
                keyExtractor={({ ean, id }, index) => `${ean ?? id}-${index}`}
                renderItem={({ item }) => (
                  <OrdersDetailProduct {...item} editable={Boolean(order.cancelable)} orderId={orderId} />
                )}
                ItemSeparatorComponent={Divider}
                ListHeaderComponent={<Header {...order} />}
                ListFooterComponent={<Footer {...order} />}
                refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
                scrollEventThrottle={16}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={{ paddingBottom: height + spacing.s40 }}
              />
            </ABox>
          ) : (
            <Missing />
          )
        }
      </Loaded>
      {/* Still there while the order fades in. */}
      <LazySkeleton isLoading={query.isPending}>
        <OrdersSkeleton />
      </LazySkeleton>
    </>
  );
}

export const OrdersDetail = () => (
  <Box flex={1} bg="backgroundLight">
    <CustomersOnly>
      <Order />
    </CustomersOnly>
  </Box>
);
