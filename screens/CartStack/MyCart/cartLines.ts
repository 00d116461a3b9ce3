import type { CartDataFragment, CartProductDataFragment, CartQuery } from 'core-api';
import { isString, isValueNumber } from 'core-utils';

/** Which line is meant: the same variant can be there plain and with prints of its own. */
export interface CartLine {
  variant?: string | null;
  customizationSessionId?: number | null;
}

/** A plain line has no customization: those of the same variant are other lines. */
export const currentCartProduct =
  ({ variant, customizationSessionId }: CartLine) =>
  (line: CartProductDataFragment) =>
    isString(variant) &&
    line.variant?.id === variant &&
    (isValueNumber(customizationSessionId)
      ? line.customizationSessionId === customizationSessionId
      : !line.customizationSessionId);

export const recalculateCartProducts = (
  cart: CartDataFragment,
  { quantity, ...wanted }: CartLine & { quantity: number },
): CartQuery => ({
  cart: {
    ...cart,
    items: cart.items?.map((line) => (currentCartProduct(wanted)(line) ? { ...line, quantity } : line)),
  },
});

export const removeCartProduct = (cart: CartDataFragment, wanted: CartLine): CartQuery => ({
  cart: { ...cart, items: cart.items?.filter((line) => !currentCartProduct(wanted)(line)) },
});
