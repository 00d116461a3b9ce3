import { showError } from 'core-api';
import { useBusyAction } from 'core-hooks';

import { logClick } from '../../logClick';
import { refreshOrder } from '../refreshOrder';

interface Action {
  orderId: string;
  /** What analytics calls it. */
  activity: string;
  send: () => Promise<unknown>;
  /** As soon as the shop has agreed: the order on the screen can still be the old one. */
  onAccepted: () => void;
}

/** Asks the shop to change an order. Busy until the changed order is on the screen. */
export const useOrderAction = ({ orderId, activity, send, onAccepted }: Action) =>
  useBusyAction(async () => {
    logClick({ activity, area: 'order_detail' });
    try {
      await send();
    } catch (error) {
      return showError(error);
    }
    onAccepted();
    await refreshOrder(orderId);
  });
