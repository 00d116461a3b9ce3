/*
 * Shows a button that asks for a longer reservation of an order, or nothing while the store of
 * personal pickups has an entry for it. Request, success check and follow-up are handed to
 * `useOrderAction`.
 */
import { gqlClient, showSuccessText, useExtendPickupTimeMutation } from 'core-api';
import { useTranslation } from 'core-hooks';
import { usePersonalPickupsStore } from 'core-stores';
import { ABox, Button } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

import { useOrderAction } from './useOrderAction';

interface Props {
  orderId: string;
  /** Until when the store keeps it now. */
  reservedUntil?: string | null;
}

/** Has the store keep an order for longer, unless its owner is on the way. */
export function ExtendOrder({ orderId, reservedUntil }: Props) {
  const { t } = useTranslation();
  const hasPickup = usePersonalPickupsStore(({ pickups }) => pickups.has(orderId));
  const [extend, isExtending] = useOrderAction({
    orderId,
    activity: 'extend_order',
    send: useExtendPickupTimeMutation.fetcher(gqlClient, { orderId }),
    // Compares with the date from before the request: another one proves the extension, the same
    // or none does not.
    isDone: ({ pickupInfo }) => Boolean(pickupInfo?.reservedUntil) && pickupInfo?.reservedUntil !== reservedUntil,
    onAccepted: () => showSuccessText('screens.orders.detail.extendTheShipment.success'),
  });
  // Stands below the hooks, which must run in the same order on every render.
  if (hasPickup) return null;
  return (
    <ABox pb="s16" entering={FadeIn}>
      <Button onPress={extend} isLoading={isExtending}>
        {t('screens.orders.detail.extendTheShipment')}
      </Button>
    </ABox>
  );
}
