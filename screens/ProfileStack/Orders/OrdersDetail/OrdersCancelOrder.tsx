/*
 * Cancels a whole order after the user has confirmed it. The button only opens an alert, and its
 * destructive choice starts the action from `useOrderAction`. The follow-up then changes the
 * cached order and makes the waiting-order store forget it.
 */
import { gqlClient, type OrdersDetailQuery, queryClient, useCancelOrderMutation, useOrdersDetailQuery } from 'core-api';
import { useAlert, useTranslation } from 'core-hooks';
import { useWaitingOrderStore } from 'core-stores';
import { Box, Button, Divider, Text } from 'core-ui';

import { OrdersTitle } from './OrdersTitle';
import { isCanceled, useOrderAction } from './useOrderAction';

/** Nothing can be taken out of it any more, also while the shop's own answer is still on its way. */
const markAsCanceled = (id: string) =>
  queryClient.setQueryData<OrdersDetailQuery>(useOrdersDetailQuery.getKey({ id }), (answer) => {
    // The cache may hold no answer, or one without a detail; either is given back as it was.
    const detail = answer?.orders?.detail;
    // Copies every level on the way to the flag, since cached data must not be changed in place.
    // With `cancelable` false both this block and the menus for removing single products
    // disappear, as they depend on the same flag.
    return detail ? { ...answer, orders: { ...answer.orders, detail: { ...detail, cancelable: false } } } : answer;
  });

export function OrdersCancelOrder({ id }: { id: string }) {
  const { t } = useTranslation();
  const openAlert = useAlert();
  const [cancel, isCanceling] = useOrderAction({
    orderId: id,
    activity: 'cancel_order',
    send: useCancelOrderMutation.fetcher(gqlClient, { id }),
    isDone: isCanceled,
    // Uses `getState`, as this runs outside rendering and needs no subscription.
    onAccepted: () => {
      markAsCanceled(id);
      useWaitingOrderStore.getState().forget(id);
    },
  });
  const ask = () =>
    openAlert({
      title: t('screens.orders.detail.cancelOrder.alert.title'),
      message: t('screens.orders.detail.cancelOrder.alert.message'),
      buttons: [
        { text: t('screens.orders.detail.cancelOrder.alert.cancel'), style: 'default', isPreferred: true },
        { text: t('screens.orders.detail.cancelOrder.alert.confirm'), style: 'destructive', onPress: cancel },
      ],
    });
  return (
    <>
      <OrdersTitle title={t('screens.orders.detail.cancelOrder.title')} color="status.error" />
      <Box bg="surface.light" p="s16" gap="s16">
        <Text fontSize="xs" color="textBody" m={0}>
          {t('screens.orders.detail.cancelOrder.info')}
        </Text>
        <Button variant="solidGrey" onPress={ask} isLoading={isCanceling}>
          {t('screens.orders.detail.cancelOrder.action')}
        </Button>
      </Box>
      <Divider />
    </>
  );
}
