import { type CartQuery, type CheckoutQuery, queryClient, useCartQuery, useCheckoutQuery } from 'core-api';

type Answer = Partial<CartQuery & CheckoutQuery>;

/** Changes of the checkout are answered by the whole cart and all there is to choose: every screen shows it from now on. */
export async function keepCheckout({ cart, checkout }: Answer) {
  if (cart) {
    const queryKey = useCartQuery.getKey();
    // A cart that was asked for before the change would come back as it was.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData<CartQuery>(queryKey, { cart });
  }
  if (checkout) queryClient.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
}
