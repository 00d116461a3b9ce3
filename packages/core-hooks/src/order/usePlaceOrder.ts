import { isAnswerLost, queryClient, showError, useCartQuery } from 'core-api';

import { cartEdits } from '../data/cartEdits';
import { placeOrder } from './order';
import { useFollowOrder } from './useFollowOrder';

/** Orders the cart and opens what follows. What goes wrong is told to the shopper. */
export function usePlaceOrder() {
  const follow = useFollowOrder();
  /** `leave` runs once the order exists, before what follows opens. */
  return async (leave?: () => Promise<void> | void) => {
    // The order would lack the service that was ticked a moment ago. What was refused is told, and has to be seen first.
    if (!(await cartEdits.waitForAll())) return;
    try {
      const placed = await placeOrder();
      if (placed.access) await leave?.();
      await follow(placed);
    } catch (error) {
      showError(error);
      // What the shop has refused may have changed: whoever shows the cart reads it anew. Without an answer it stays.
      if (!isAnswerLost(error)) void queryClient.resetQueries({ queryKey: useCartQuery.getKey(), exact: true });
    }
  };
}
