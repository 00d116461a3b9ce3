/*
 * Records which products of an order were asked to be cancelled, by order id and apart for each
 * customer. New records take the current customer as owner, and the subscription at the end
 * divides the records anew when the owner changes, moving those of others into a separate list.
 */
import { createPersistedStore, type Slice } from './createStore';
import {
  divideByOwner,
  type Entries,
  followOwner,
  getCurrentOwner,
  type Owned,
  type Owner,
  withoutOwner,
} from './owner';

export interface OrderRecord extends Owned {
  /** Codes (EAN) of the products whose cancellation was asked for on this phone. */
  canceledProducts: string[];
}

export interface OrdersState {
  /** By order id, those of the current customer. */
  orders: Map<string, OrderRecord>;
  ordersOfOthers: Entries<OrderRecord>;
  setOrderCanceledProduct: (orderId: string, productCode: string) => void;
  showOrdersOf: (owner: Owner) => void;
  deleteOrdersOf: (customerId: string) => void;
}

export const ordersStoreSlice: Slice<OrdersState> = (set) => ({
  orders: new Map(),
  ordersOfOthers: [],
  setOrderCanceledProduct: (orderId, productCode) =>
    set(({ orders }) => {
      const order = orders.get(orderId);
      // The owner is set with the first product of an order; later ones just join the list, each
      // code once. The shop is left out, since these records are divided by customer alone.
      if (!order) orders.set(orderId, { canceledProducts: [productCode], customerId: getCurrentOwner().customerId });
      else if (!order.canceledProducts.includes(productCode)) order.canceledProducts.push(productCode);
    }),
  showOrdersOf: ({ customerId }) =>
    set((state) => {
      // Records without an owner count as the new customer's and are stamped with their id, so
      // that they are set aside at the next change of customer. If an order has both an ownerless
      // record and one of the customer's, the latter replaces the former whole.
      const { own, others } = divideByOwner([...state.ordersOfOthers, ...state.orders], { customerId });
      state.orders = own;
      state.ordersOfOthers = others;
    }),
  deleteOrdersOf: (customerId) =>
    set((state) => {
      // Filtering yields a list of entries, which has to become a map again. A guest's records
      // stay, as their owner is null and matches no id.
      state.orders = new Map(withoutOwner(state.orders, customerId));
      state.ordersOfOthers = withoutOwner(state.ordersOfOthers, customerId);
    }),
});

const example: OrderRecord = { canceledProducts: [''] };

export const useOrdersStore = createPersistedStore(ordersStoreSlice, {
  name: '@orders-store',
  version: 1,
  examples: { orders: new Map([['', example]]), ordersOfOthers: [['', example]] },
});

followOwner(useOrdersStore.getState().showOrdersOf);
