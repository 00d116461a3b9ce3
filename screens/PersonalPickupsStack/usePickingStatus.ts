import { useRoute } from '@react-navigation/native';
import { useStackPersonalPickups } from 'core-hooks';
import { Routes } from 'core-routes';
import { hasPickupEnded, usePersonalPickupsStore } from 'core-stores';
import { useEffect } from 'react';

/** Moves on to the code once the order is ready, and to the end once it has been handed over or given up. */
export function usePickingStatus(orderId: string) {
  const { name } = useRoute();
  const { goPickupsReady, goPickupsFinished } = useStackPersonalPickups();
  const status = usePersonalPickupsStore(({ pickups }) => pickups.get(orderId)?.status);

  useEffect(() => {
    if (status === 'READY_TO_PICKUP' && name !== Routes.PERSONAL_PICKUPS_READY) goPickupsReady(orderId);
    if (hasPickupEnded(status) && name !== Routes.PERSONAL_PICKUPS_FINISHED) goPickupsFinished(orderId);
  }, [status, name, orderId, goPickupsReady, goPickupsFinished]);
}
