import type { ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';
import { useMemo } from 'react';

import { goFlow, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

const SCREENS_BY_STATUS = {
  WAITING: Routes.PERSONAL_PICKUPS_PICKING,
  READY_TO_PICKUP: Routes.PERSONAL_PICKUPS_READY,
  SOLD: Routes.PERSONAL_PICKUPS_FINISHED,
  CANCELED: Routes.PERSONAL_PICKUPS_FINISHED,
} as const;

export function useStackPersonalPickups() {
  const navigation = useAppNavigation();

  return useMemo(() => {
    const go = (target: Target<ScreenIn<'PersonalPickups'>>) => goFlow(navigation, Routes.PERSONAL_PICKUPS, target);
    return {
      goBasedOnStatus: (orderId: string, status?: string | null) => {
        const name = SCREENS_BY_STATUS[status as keyof typeof SCREENS_BY_STATUS];
        if (name) go({ name, params: { orderId } });
      },
      goPickupsDetail: (orderId: string, readyForPickupAtStore: boolean) =>
        go({ name: Routes.PERSONAL_PICKUPS_DETAIL, params: { orderId, readyForPickupAtStore } }),
      goPickupsReady: (orderId: string) =>
        replaceRoutes(navigation, { name: Routes.PERSONAL_PICKUPS_READY, params: { orderId } }, [
          Routes.PERSONAL_PICKUPS_PICKING,
        ]),
      goPickupsFinished: (orderId: string) =>
        replaceRoutes(navigation, { name: Routes.PERSONAL_PICKUPS_FINISHED, params: { orderId } }, [
          Routes.PERSONAL_PICKUPS_READY,
        ]),
    };
  }, [navigation]);
}
