import type { OrderListItemDataFragment } from 'core-api';
import { hasPickupEnded, usePersonalPickupsStore } from 'core-stores';

/** The states in which nothing more happens to an order. */
const FINISHED: unknown[] = ['CANCELED', 'DELIVERED', 'RETURNED', 'PICKED_UP'];

export const isOrderFinished = (type?: string | null) => FINISHED.includes(type);

/** Whether an order can be fetched from its store, and whether its owner is on the way already. */
export function useOrderPickup({
  id,
  pickupAtStore,
  state,
}: Pick<OrderListItemDataFragment, 'id' | 'pickupAtStore' | 'state'>) {
  const status = usePersonalPickupsStore(({ pickups }) => pickups.get(id ?? '')?.status);
  const isOpen = Boolean(pickupAtStore) && !isOrderFinished(state?.type);
  return {
    canPickUp: isOpen && !status,
    isOnTheWay: isOpen && Boolean(status) && !hasPickupEnded(status),
  };
}
