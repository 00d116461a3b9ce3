import { cartToAddShippingInfoParams } from 'core-analytics';
import { gqlClient, useChangeCarrierMutation } from 'core-api';
import { inCartQueue, navigate, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';
import { usePickupPointsStore } from 'core-stores';

import { type Option, useChange } from './useChange';

/** Opens the map of a network's pickup points. */
export function useOpenPickupPoints() {
  const navigation = useAppNavigation();
  const selectCarriers = usePickupPointsStore.use.selectCarriers();
  return (network: string) => {
    selectCarriers([network]);
    navigate(navigation, Routes.CART_ORDER_PICKUP_POINTS, { carrierId: network });
  };
}

/** Chooses or drops a carrier. One with pickup points is chosen on their map, together with the point. */
export function useCarrier() {
  const change = useChange('carrier');
  const openPickupPoints = useOpenPickupPoints();
  const { mutateAsync } = useChangeCarrierMutation(gqlClient, inCartQueue);

  return async ({ pickupPointCarrier, ...option }: Option & { pickupPointCarrier?: string | null }) => {
    if (pickupPointCarrier && !option.isSelected) return openPickupPoints(pickupPointCarrier);
    await change(option, {
      send: () => mutateAsync({ input: option.isSelected ? {} : { carrier: option.id } }),
      report: (cart) => Firebase.Analytics.logEvent('add_shipping_info', cartToAddShippingInfoParams(cart)),
    });
  };
}
