import type { OrderListItemDataFragment, PickupAtStoreStatus } from 'core-api';
import { useStackPersonalPickups, useTranslation } from 'core-hooks';
import { usePersonalPickupsStore } from 'core-stores';
import { Beta, Box, PersonalPickupGradient, PressableOpacity, ProductImagesRow, Surface, Text } from 'core-ui';
import { isNonNullable } from 'core-utils';
import type { TextKey } from 'locales';

const STATUS_TEXTS: Partial<Record<PickupAtStoreStatus, TextKey>> = {
  WAITING: 'general.personalPickupStatus.waiting',
  READY_TO_PICKUP: 'general.personalPickupStatus.readyToPickup',
};

type Props = Pick<OrderListItemDataFragment, 'id' | 'products' | 'readyForPickupAtStore'>;

/** An order that waits in a store. It is marked once its owner has said on this phone that they are coming. */
export function PersonalPickupsItem({ id, products, readyForPickupAtStore }: Props) {
  const { t } = useTranslation();
  const { openPickup } = useStackPersonalPickups();
  const orderId = id ?? '';
  const status = usePersonalPickupsStore(({ pickups }) => pickups.get(orderId)?.status);
  const text = status ? STATUS_TEXTS[status] : 'general.personalPickupStatus.ready';

  return (
    <Surface>
      <PressableOpacity onPress={() => openPickup(orderId, Boolean(readyForPickupAtStore))}>
        <PersonalPickupGradient isActive={Boolean(status)} />
        <Box p="s16" gap="s2">
          <Text fontSize="3xs" fontWeight="medium" textTransform="uppercase" m={0}>
            {t('general.orderId', { orderId })}
          </Text>
          <Text fontSize="2xs" fontWeight="heavy" textTransform="uppercase" numberOfLines={1} m={0}>
            {text ? t(text) : null}
          </Text>
          <Box pt="s10" h="s44">
            <ProductImagesRow images={products?.map(({ image }) => image).filter(isNonNullable) ?? []} size={34} />
          </Box>
        </Box>
        <Box absolute top="s8" right="s8">
          <Beta isActive={Boolean(status)} />
        </Box>
      </PressableOpacity>
    </Surface>
  );
}
