import { type CartQuery, type CheckoutQuery, queryClient, useCartQuery, useCheckoutQuery } from 'core-api';

type Answer = Partial<CartQuery & CheckoutQuery>;

/** Every screen shows from now on what the shop says at the start of the checkout. */
export async function keepCheckout({ cart, checkout }: Answer) {
  if (cart) {
    const queryKey = useCartQuery.getKey();
    // A cart that was asked for before would come back as it was.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData<CartQuery>(queryKey, { cart });
  }
  if (checkout) queryClient.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
}
