import { CartGiftType, isAdditionalService, type OrderDataFragment } from 'core-api';
import { useNavigationFooterHeight, useTranslation } from 'core-hooks';
import { AdditionalServiceAccordion, Box, DeliveryAndPaymentInfo, Divider, Gifts, Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';
import { Fragment } from 'react';

/** What an order holds beside its products. */
export function Footer({ order }: { order: OrderDataFragment }) {
  const { t } = useTranslation();
  const { size } = useNavigationFooterHeight('small');
  const { totalPrice } = order;
  return (
    <Box pb={size} bg="surface.light">
      <Gifts gifts={order.gifts?.filter((gift) => gift && gift.type !== CartGiftType.FreeShipping)} />
      <DeliveryAndPaymentInfo
        selectedCarrier={order.carrier}
        selectedPayment={order.payment}
        selectedPickupPoint={order.pickupPoint}
        selectedDeliveryAddress={order.deliveryAddress}
        selectedBillingAddress={order.billingAddress}
      />
      {order.additionalServices?.filter(isAdditionalService).map((service) => (
        <Fragment key={service.id}>
          <AdditionalServiceAccordion additionalService={service} disabled />
          <Divider />
        </Fragment>
      ))}
      <Row wide align="center" justify="space-between" px="s16" py="s20">
        <Text fontSize="2xs" fontWeight="heavy">
          {t('general.totalPrice')}
        </Text>
        <Text fontSize="xs" fontWeight="heavy">
          {formatCurrency(totalPrice?.amount, totalPrice?.currency)}
        </Text>
      </Row>
    </Box>
  );
}
