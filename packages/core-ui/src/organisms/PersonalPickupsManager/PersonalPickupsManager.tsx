import { gqlClient, PickupAtStoreStatus, usePickupAtStoreStatusesQuery } from 'core-api';
import { useIsUserAuthenticated, useUnchanged } from 'core-hooks';
import { hasPickupEnded, usePersonalPickupsStore } from 'core-stores';
import { useEffect } from 'react';

const TICK = 1000;
const POLL_WAITING = 10_000;
/** Whoever stands at the till shouldn't wait for the app. */
const POLL_READY = 2000;

const isStatus = (status: unknown): status is PickupAtStoreStatus =>
  Object.values<unknown>(PickupAtStoreStatus).includes(status);

const getWaiting = () =>
  [...usePersonalPickupsStore.getState().pickups.values()].flatMap(({ orderId, status }) =>
    status === 'WAITING' ? orderId : [],
  );

function useCountdowns(isWaiting: boolean) {
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => usePersonalPickupsStore.getState().updateManyPickupTimeLeft(getWaiting()), TICK);
    return () => clearInterval(timer);
  }, [isWaiting]);
}

/** Counts the time down and asks the shop how far it is, for every order that somebody is on their way for. */
export function PersonalPickupsManager() {
  const isSignedIn = useIsUserAuthenticated();
  const pickups = [...usePersonalPickupsStore.use.pickups().values()].filter(({ status }) => !hasPickupEnded(status));
  const orderIds = useUnchanged(pickups.map(({ orderId }) => orderId));

  useCountdowns(isSignedIn && pickups.some(({ status }) => status === 'WAITING'));
  usePickupAtStoreStatusesQuery(
    gqlClient,
    { orderIds },
    {
      enabled: isSignedIn && orderIds.length > 0,
      refetchInterval: pickups.some(({ status }) => status === 'READY_TO_PICKUP') ? POLL_READY : POLL_WAITING,
      // Without a network each attempt would be reported as a failure.
      networkMode: 'online',
      onSuccess: ({ orders }) => {
        const statuses = orders?.pickupAtStoreStatuses?.flatMap(({ orderId, status }) =>
          orderId && isStatus(status) ? { orderId, status } : [],
        );
        usePersonalPickupsStore.getState().updateManyPickupStatus(statuses ?? []);
      },
    },
  );
  return null;
}
