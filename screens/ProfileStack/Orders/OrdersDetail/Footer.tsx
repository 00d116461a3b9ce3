/*
 * Lays out what follows an order's products, from additional services to the cancel block, using
 * only the order it gets as props. Services, discount, billing address and cancelling drop out
 * when the order has nothing for them. Shipping, price and delivery address keep their headings in
 * any case.
 */
import type { OrderDetailDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Box, Divider, Text } from 'core-ui';

import { OrdersCancelOrder } from './OrdersCancelOrder';
import { OrdersSectionTitle } from './OrdersSectionTitle';
import { OrdersTitle } from './OrdersTitle';
import { OrdersTotalPrice } from './OrdersTotalPrice';
import { prepareMoney } from './prepareMoney';
import { ShippingAddress } from './ShippingAddress';

function OrdersAdditionalServices({ services }: { services: OrderDetailDataFragment['additionalServices'] }) {
  const { t } = useTranslation();
  // Covers a missing list and an empty one, so the heading never stands without rows.
  if (!services?.length) return null;
  return (
    <>
      <OrdersTitle title={t('general.additionalServices')} />
      {services.map(({ id, name, price }, index) => (
        <OrdersSectionTitle key={id ?? index} title={name} value={prepareMoney(price)} />
      ))}
    </>
  );
}

/** All about an order that stands below its products. */
export function Footer(order: OrderDetailDataFragment) {
  const { t } = useTranslation();
  // The discount goes through `Number`, so a missing amount becomes NaN, which is not above 0, and
  // hides the row just as 0 does. Cancelling needs an id besides `cancelable`; the block goes away
  // once that flag turns false in the cached order.
  const { id, additionalServices, carrierName, paymentName, prices, deliveryAddress, billingAddress } = order;
  return (
    <>
      <Divider />
      <OrdersAdditionalServices services={additionalServices} />
      <OrdersTitle title={t('general.shipping')} />
      <OrdersSectionTitle title={carrierName} value={prepareMoney(prices?.shipping)} />
      <Box bg="surface.light" p="s16">
        <Text fontSize="2xs" m={0}>
          {paymentName}
        </Text>
      </Box>
      <Divider />
      <OrdersTitle title={t('general.price')} />
      {Number(prices?.discounts?.amount) > 0 && (
        <OrdersSectionTitle title={t('general.sale')} value={prepareMoney(prices?.discounts, true)} isBold={false} />
      )}
      <OrdersTotalPrice {...order} />
      <OrdersTitle title={t('general.deliveryAddress')} />
      <ShippingAddress {...deliveryAddress} />
      {billingAddress && (
        <>
          <OrdersTitle title={t('general.billingAddress')} />
          <ShippingAddress {...billingAddress} />
        </>
      )}
      {order.cancelable && id && <OrdersCancelOrder id={id} />}
    </>
  );
}
