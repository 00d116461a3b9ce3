import { createPersistedStore, type Slice } from './createStore';
import { followOwner, getCurrentOwner, type Owner } from './owner';
import { createWaitingOrderStorage } from './secure/waitingOrderStorage';

/** What the payment step opens an order with. */
export interface OrderToPay {
  orderId: string;
  secureKey: string;
  deeplink?: string | null;
  webviewLink?: string | null;
}

interface WaitingOrder extends Owner {
  access: OrderToPay;
  /** Milliseconds since the epoch. */
  placedAt: number;
  /** The payment whose shopper was sent to the wallet's website: a way back that names another one is somebody else's. */
  walletPaymentId?: string | null;
}

export interface WaitingOrderState {
  /** The last order that was placed on this phone and isn't paid yet, whoever has placed it: `getWaitingOrder` tells. */
  order: WaitingOrder | null;
  remember: (access: OrderToPay, walletPaymentId?: string | null) => void;
  /** The order is paid or cancelled, or can't be paid any more. */
  forget: (orderId: string) => void;
  claimOrder: (owner: Owner) => void;
  deleteOrderOf: (customerId: string) => void;
}

/** A country shop knows its own orders only. */
const isOwn = (order: WaitingOrder, { customerId, shopId }: Owner) =>
  order.shopId === shopId && (!order.customerId || order.customerId === customerId);

export const waitingOrderSlice: Slice<WaitingOrderState> = (set) => ({
  order: null,
  remember: (access, walletPaymentId = null) =>
    set((state) => {
      const isKnown = state.order?.access.orderId === access.orderId;
      state.order = {
        ...getCurrentOwner(),
        access,
        placedAt: (isKnown && state.order?.placedAt) || Date.now(),
        walletPaymentId,
      };
    }),
  forget: (orderId) =>
    set((state) => {
      if (state.order?.access.orderId === orderId) state.order = null;
    }),
  // A guest who signs in takes the order along, and leaves nothing of it to the next guest.
  claimOrder: (owner) =>
    set(({ order }) => {
      if (order && owner.customerId && isOwn(order, owner)) order.customerId = owner.customerId;
    }),
  deleteOrderOf: (customerId) =>
    set((state) => {
      if (state.order?.customerId === customerId) state.order = null;
    }),
});

export const useWaitingOrderStore = createPersistedStore(waitingOrderSlice, {
  name: '@waiting-order-store',
  version: 1,
  storage: createWaitingOrderStorage<WaitingOrderState>(),
  examples: { order: { access: { orderId: '', secureKey: '' }, placedAt: 0, customerId: null, shopId: null } },
});

followOwner(useWaitingOrderStore.getState().claimOrder);

const DAY = 24 * 60 * 60 * 1000;

/**
 * The order that waits for its payment by whoever uses the phone now, in the shop where it was placed. To a recent one the
 * app leads back by itself.
 */
export function getWaitingOrder() {
  const { order } = useWaitingOrderStore.getState();
  if (!order || !isOwn(order, getCurrentOwner())) return undefined;
  return { ...order, isRecent: Date.now() - order.placedAt < DAY };
}
