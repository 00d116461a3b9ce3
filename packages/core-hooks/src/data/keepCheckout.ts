import { type CartQuery, type CheckoutQuery, queryClient, useCartQuery, useCheckoutQuery } from 'core-api';

type Answer = Partial<CartQuery & CheckoutQuery>;

/** Changes of the checkout are answered by the whole cart and all there is to choose: every screen shows it from now on. */
export function keepCheckout({ cart, checkout }: Answer) {
  if (cart) queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart });
  if (checkout) queryClient.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
}
