import { Routes } from 'core-routes';
import { useMemo } from 'react';

import { navigate, nest, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

const SCREENS_BY_STATUS: Record<string, string> = {
  WAITING: Routes.PERSONAL_PICKUPS_PICKING,
  READY_TO_PICKUP: Routes.PERSONAL_PICKUPS_READY,
  SOLD: Routes.PERSONAL_PICKUPS_FINISHED,
  CANCELED: Routes.PERSONAL_PICKUPS_FINISHED,
};

export function useStackPersonalPickups() {
  const navigation = useAppNavigation();

  return useMemo(() => {
    const go = (screen: string, params: object) =>
      navigate(navigation, Routes.PERSONAL_PICKUPS, nest([screen], params));
    return {
      goBasedOnStatus: (orderId: string, status?: string | null) => {
        const screen = SCREENS_BY_STATUS[status ?? ''];
        if (screen) go(screen, { orderId });
      },
      goPickupsDetail: (orderId: string, readyForPickupAtStore: boolean) =>
        go(Routes.PERSONAL_PICKUPS_DETAIL, { orderId, readyForPickupAtStore }),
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
