import type { ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';
import { usePersonalPickupsStore, useResetProductStore } from 'core-stores';
import { useMemo } from 'react';

import { goFlow, goTab, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

const SCREENS_BY_STATUS = {
  WAITING: Routes.PERSONAL_PICKUPS_PICKING,
  READY_TO_PICKUP: Routes.PERSONAL_PICKUPS_READY,
  SOLD: Routes.PERSONAL_PICKUPS_FINISHED,
  CANCELED: Routes.PERSONAL_PICKUPS_FINISHED,
} as const;

export function useStackPersonalPickups() {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();

  return useMemo(() => {
    const go = (target: Target<ScreenIn<'PersonalPickups'>>) => goFlow(navigation, Routes.PERSONAL_PICKUPS, target);
    const goBasedOnStatus = (orderId: string, status?: string | null) => {
      const name = SCREENS_BY_STATUS[status as keyof typeof SCREENS_BY_STATUS];
      if (name) go({ name, params: { orderId } });
    };
    const goPickupsDetail = (orderId: string, readyForPickupAtStore: boolean) =>
      go({ name: Routes.PERSONAL_PICKUPS_DETAIL, params: { orderId, readyForPickupAtStore } });
    return {
      goBasedOnStatus,
      goPickupsDetail,
      /** The way in from an order: to the question whether to fetch it, or to where the pickup stands on this phone. */
      openPickup: (orderId: string, readyForPickupAtStore: boolean) => {
        const pickup = usePersonalPickupsStore.getState().pickups.get(orderId);
        if (pickup) goBasedOnStatus(orderId, pickup.status);
        else goPickupsDetail(orderId, readyForPickupAtStore);
      },
      goPickupsPicking: (orderId: string) =>
        replaceRoutes(navigation, { name: Routes.PERSONAL_PICKUPS_PICKING, params: { orderId } }, [
          Routes.PERSONAL_PICKUPS_DETAIL,
        ]),
      /** Leaves the pickup for a product on the home tab. */
      goProduct: (productId: string, imageUrl = '') => {
        resetProduct('Home');
        goTab(navigation, Routes.HOME, {
          name: Routes.TROVANA_PRODUCT_DETAIL,
          params: { imageUrl, productId, stack: 'Home' },
        });
      },
      goPickupsReady: (orderId: string) =>
        replaceRoutes(navigation, { name: Routes.PERSONAL_PICKUPS_READY, params: { orderId } }, [
          Routes.PERSONAL_PICKUPS_PICKING,
        ]),
      goPickupsFinished: (orderId: string) =>
        replaceRoutes(navigation, { name: Routes.PERSONAL_PICKUPS_FINISHED, params: { orderId } }, [
          Routes.PERSONAL_PICKUPS_READY,
        ]),
    };
  }, [navigation, resetProduct]);
}
