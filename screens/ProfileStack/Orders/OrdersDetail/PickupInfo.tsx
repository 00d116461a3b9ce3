import type { PickupInfoDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Box, Text } from 'core-ui';
import { dayjs } from 'core-utils';

/** Until when the store keeps an order. */
export function PickupInfo({ reservedUntil, pickupTimeExtended }: PickupInfoDataFragment) {
  const { t } = useTranslation();
  if (!reservedUntil) return null;
  return (
    <Box>
      <Text>
        {t(
          pickupTimeExtended
            ? 'screens.orders.detail.pickupTimeExtended.success'
            : 'screens.orders.detail.pickupTimeExtended',
        )}
      </Text>
      <Text fontWeight="heavy">{dayjs(reservedUntil).format('L')}</Text>
    </Box>
  );
}
