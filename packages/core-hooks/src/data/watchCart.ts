import { type CartQuery, fetchNow, isEmptyCartError, queryClient, useCartQuery } from 'core-api';

type Cart = CartQuery['cart'];

async function fetchCart() {
  try {
    return (await fetchNow(useCartQuery, undefined, { retry: false })).cart;
  } catch (error) {
    if (isEmptyCartError(error)) return null;
    throw error;
  }
}

/** Looks at the cart as it is, and gives a question to the shop: for the cart, if `hasChanged` finds in it what was sent. */
export function watchCart(hasChanged: (cart: Cart, known: Cart) => boolean) {
  const known = queryClient.getQueryData<CartQuery>(useCartQuery.getKey());
  return async () => {
    const cart = await fetchCart();
    return known && hasChanged(cart, known.cart) && cart;
  };
}
