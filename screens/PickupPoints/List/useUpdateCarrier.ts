import { gqlClient, queryClient, showError, useCartQuery, useChangeCarrierMutation } from 'core-api';
import { keepCheckout } from 'core-hooks';
import { type SelectedPickupPoint, usePickupPointsStore } from 'core-stores';

/** Has the cart delivered to a pickup point. Never fails: the shopper hears of it, and the cart is asked for again. */
export function useUpdateCarrier() {
  const { mutateAsync, isPending } = useChangeCarrierMutation(gqlClient);

  const updateAsync = async ({ id, pickupPointCarrierId }: SelectedPickupPoint) => {
    try {
      const answer = await mutateAsync({ input: { carrier: pickupPointCarrierId, pickupPoint: id } });
      await keepCheckout(answer.CartOps?.changeCarrier ?? {});
      usePickupPointsStore.getState().updateLocation(null);
    } catch (error) {
      showError(error);
      await queryClient.invalidateQueries({ queryKey: useCartQuery.getKey() });
    }
  };

  return { updateAsync, isLoading: isPending };
}
