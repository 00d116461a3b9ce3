/*
 * Lays out what precedes an order's products and ends with the heading for the list that follows.
 * The order comes in as props, and most optional blocks depend on a field of it. The personal
 * pickup is the exception: `useOrderPickup` decides on it from the whole order.
 */
import type { OrderDetailDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Box, Divider, OrderStepper, Row, Text } from 'core-ui';
import { dayjs } from 'core-utils';

import { PickUpButton } from '../PickUpButton';
import { useOrderPickup } from '../useOrderPickup';
import { ExtendOrder } from './ExtendOrder';
import { OrdersTitle } from './OrdersTitle';
import { PickupInfo } from './PickupInfo';
import { TrackOrder } from './TrackOrder';

/**
 * The fixed width of the label lines the values up in a column. The value may shrink, so a long
 * one wraps within the row.
 */
const Entry = ({ label, value }: { label: string; value?: string | null }) => (
  <Row gap="s4">
    {/* The longest label is Greek. */}
    <Text w={108} m={0}>
      {label}
    </Text>
    <Text flexShrink={1} m={0}>
      {value}
    </Text>
  </Row>
);

function PersonalPickup({ id, readyForPickupAtStore }: OrderDetailDataFragment) {
  const { t } = useTranslation();
  return (
    <>
      <OrdersTitle title={t('general.personalPickupStatus.ready')} />
      <Box bg="surface.light" p="s16" gap="s16">
        <Text m={0}>{t('screens.orders.detail.personalPickup.title')}</Text>
        <PickUpButton orderId={id} readyForPickupAtStore={readyForPickupAtStore} />
      </Box>
      <Divider />
    </>
  );
}

/** All about an order that stands above its products. */
export function Header(order: OrderDetailDataFragment) {
  const { t } = useTranslation();
  const { canPickUp } = useOrderPickup(order);
  // `createdAt` is checked before it is formatted, because `dayjs(undefined)` means now and would
  // show today's date. Extending needs an id besides the flag, and gets the present
  // `reservedUntil` so that it can recognise a new date afterwards.
  const { id, createdAt, state, pickupInfo, trackingLink, extendable } = order;
  return (
    <>
      {canPickUp && <PersonalPickup {...order} />}
      {state && (
        <Box bg="surface.light" py="s16">
          <OrderStepper state={state} />
        </Box>
      )}
      <Divider />
      <OrdersTitle title={t('general.information')} />
      <Box bg="background" p="s16" gap="s8">
        <Entry label={t('general.ordered')} value={createdAt && dayjs(createdAt).format('L')} />
        <Entry label={t('general.order')} value={id} />
        {pickupInfo && <PickupInfo {...pickupInfo} />}
        {trackingLink && <TrackOrder trackingLink={trackingLink} />}
        {extendable && id && <ExtendOrder orderId={id} reservedUntil={pickupInfo?.reservedUntil} />}
      </Box>
      <Divider />
      <OrdersTitle title={t('screens.orders.detail.purchasedProducts')} />
    </>
  );
}
