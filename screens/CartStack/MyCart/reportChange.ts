import { addCartToAddToCartParams, cartProductToCartUpdate, removeCartToRemoveFromCartParams } from 'core-analytics';
import type { CartDataFragment } from 'core-api';
import { Firebase } from 'core-services';

import { type CartLine, currentCartProduct } from './cartLines';

export interface Change extends CartLine {
  /** The cart as it was shown when the shopper pressed. */
  former?: CartDataFragment | null;
  operation: 'add' | 'remove' | 'none';
}

const findLine = (cart: CartDataFragment | null | undefined, change: Change) =>
  cart?.items?.find(currentCartProduct(change));

/** Tells analytics by how much a line has grown or shrunk. */
export function reportChange(change: Change, cart?: CartDataFragment | null) {
  const line = findLine(change.former, change);
  if (!cart || !line || change.operation === 'none') return;
  const difference = Math.abs((findLine(cart, change)?.quantity ?? 0) - (line.quantity ?? 0));
  const changed = { ...line, quantity: difference };
  if (change.operation === 'add') Firebase.Analytics.logEvent('add_to_cart', addCartToAddToCartParams(cart, changed));
  else Firebase.Analytics.logEvent('remove_from_cart', removeCartToRemoveFromCartParams(cart, changed));
  cartProductToCartUpdate(difference, line, cart, change.operation);
}

/** The last line is gone, and the cart with it: the server has no cart left to tell of. */
export function reportEmptied(change: Change) {
  const line = findLine(change.former, change);
  if (!line || change.operation !== 'remove') return;
  Firebase.Analytics.logEvent('remove_from_cart', removeCartToRemoveFromCartParams(change.former, line));
  cartProductToCartUpdate(0, line, change.former, 'remove', 0);
}
