import {
  type CartQuery,
  type CheckoutQuery,
  gqlClient,
  queryClient,
  showError,
  useCartQuery,
  useChangeCarrierMutation,
  useCheckoutQuery,
} from 'core-api';
import { type SelectedPickupPoint, usePickupPointsStore } from 'core-stores';

/** Has the cart delivered to a pickup point. Never fails: the shopper hears of it, and the cart is asked for again. */
export function useUpdateCarrier() {
  const { mutateAsync, isPending } = useChangeCarrierMutation(gqlClient);

  const updateAsync = async ({ id, pickupPointCarrierId }: SelectedPickupPoint) => {
    try {
      const answer = await mutateAsync({ input: { carrier: pickupPointCarrierId, pickupPoint: id } });
      const { cart, checkout } = answer.CartOps?.changeCarrier ?? {};
      if (cart) queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart });
      if (checkout) queryClient.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
      usePickupPointsStore.getState().updateLocation(null);
    } catch (error) {
      showError(error);
      await queryClient.invalidateQueries({ queryKey: useCartQuery.getKey() });
    }
  };

  return { updateAsync, isLoading: isPending };
}
