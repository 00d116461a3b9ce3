import { type CartQuery, createQueuedEdits, useCartQuery } from 'core-api';

/**
 * Changes of what is in the cart: its quantities, vouchers and services. Each answer is the whole cart, so they take
 * turns, and whatever orders the cart waits for them.
 */
export const cartEdits = createQueuedEdits<CartQuery>('cart', useCartQuery.getKey());
