import { useIsUserAuthenticated } from 'core-hooks';
import { hasPickupEnded, usePersonalPickupsStore } from 'core-stores';

import { Box } from '../../atoms/Box';
import { FABPersonalPickupProgressWheel } from './FABPersonalPickupProgressWheel';

/** One bubble for each order that its owner is on the way for. They float over all tabs. */
export function FABPersonalPickup() {
  const isSignedIn = useIsUserAuthenticated();
  const pickups = usePersonalPickupsStore.use.pickups();
  if (!isSignedIn) return null;
  const running = [...pickups.values()].filter(({ status }) => !hasPickupEnded(status));
  return running.length > 0 ? (
    <Box absolute inset={0} zIndex="z50" pointerEvents="box-none">
      {running.map((pickup) => (
        <FABPersonalPickupProgressWheel key={pickup.orderId} {...pickup} />
      ))}
    </Box>
  ) : null;
}
