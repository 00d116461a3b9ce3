import { fetchNow, type OrderDetailDataFragment, queryClient, showError, useOrdersDetailQuery } from 'core-api';
import { useBusyAction, useSendOnce } from 'core-hooks';
import { wait } from 'core-utils';

import { logClick } from '../../logClick';
import { refreshOrder } from '../refreshOrder';

interface Action {
  orderId: string;
  /** What analytics calls it. */
  activity: string;
  send: () => Promise<unknown>;
  /** Tells by the order whether the shop has agreed without being heard. */
  isDone: (order: OrderDetailDataFragment) => boolean;
  /** As soon as the shop has agreed: the order on the screen can still be the old one. */
  onAccepted: () => void;
}

export const isCanceled = ({ state }: OrderDetailDataFragment) => state?.type === 'CANCELED';

/** Asks the shop to change an order. Busy until the changed order is on the screen. */
export function useOrderAction({ orderId, activity, send, isDone, onAccepted }: Action) {
  const sendOnce = useSendOnce<unknown>();

  return useBusyAction(async () => {
    logClick({ activity, area: 'order_detail' });
    try {
      await sendOnce(
        send,
        async () => {
          const { orders } = await fetchNow(useOrdersDetailQuery, { id: orderId }, { gcTime: 0, retry: false });
          return orders?.detail && isDone(orders.detail);
        },
        () => true,
      );
    } catch (error) {
      // The order may have moved on since it was drawn. Only its page is loaded again, which tells the lists: where that
      // fails, they would show the failure in place of the orders.
      void queryClient.invalidateQueries({ queryKey: useOrdersDetailQuery.getKey({ id: orderId }) });
      return showError(error);
    }
    onAccepted();
    await refreshOrder(orderId);
    // The order is drawn a moment after it has come. Until then the button is there, and would send again.
    await wait(0);
  });
}
