import { gqlClient, showError, useChangeCarrierMutation } from 'core-api';
import { inCartQueue } from 'core-hooks';
import { type SelectedPickupPoint, usePickupPointsStore } from 'core-stores';

/** Has the cart delivered to a pickup point. Never fails: the shopper hears of it, and the cart is asked for again. */
export function useUpdateCarrier() {
  const { mutateAsync, isPending } = useChangeCarrierMutation(gqlClient, inCartQueue);

  const updateAsync = async ({ id, pickupPointCarrierId }: SelectedPickupPoint) => {
    try {
      await mutateAsync({ input: { carrier: pickupPointCarrierId, pickupPoint: id } });
      usePickupPointsStore.getState().updateLocation(null);
    } catch (error) {
      showError(error);
    }
  };

  return { updateAsync, isLoading: isPending };
}
