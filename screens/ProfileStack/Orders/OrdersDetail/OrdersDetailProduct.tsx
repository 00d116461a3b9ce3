/*
 * Draws one product of an order, which opens its detail on a press and may offer a menu for
 * removing it. A product counts as gone for either of two reasons: the server's `removedFromOrder`
 * or an entry in the local orders store. Both tint the row, add a note and take the menu away.
 */
import type { OrderProductDataFragment } from 'core-api';
import { useStackProfile, useTranslation } from 'core-hooks';
import { useOrdersStore } from 'core-stores';
import { Box, Image, PressableColor, Row, Text } from 'core-ui';
import { formatCurrency, Logger } from 'core-utils';

import { OrdersDetailProductAction } from './OrdersDetailProductAction';

interface Props extends OrderProductDataFragment {
  editable: boolean;
  orderId: string;
}

/**
 * The server's word goes first: if both flags are set, the text is the confirmation and not the
 * request.
 */
function ProductCardInfo({
  removedFromOrder,
  isProductCanceled,
}: {
  removedFromOrder: boolean;
  isProductCanceled: boolean;
}) {
  const { t } = useTranslation();
  if (!removedFromOrder && !isProductCanceled) return null;
  return (
    <Text fontSize="3xs" color="textBody">
      {t(
        removedFromOrder
          ? 'screens.orders.detail.cancelProduct.confirm'
          : 'screens.orders.detail.cancelProduct.request',
      )}
    </Text>
  );
}

export function OrdersDetailProduct({ id, ean, name, attributes, price, link, editable, orderId, ...rest }: Props) {
  const { goProductDetail } = useStackProfile();
  // The selector gives a plain boolean, so the row renders again only when its own answer changes,
  // not on every change in the store. A product without an ean, or an order that the store doesn't
  // know, counts as not cancelled.
  const isProductCanceled = useOrdersStore(({ orders }) =>
    Boolean(ean && orders.get(orderId)?.canceledProducts.includes(ean)),
  );
  const removedFromOrder = Boolean(rest.removedFromOrder);
  const isGone = removedFromOrder || isProductCanceled;
  const image = link?.image ?? undefined;

  // Without an id there is no detail to go to, so the press is only reported.
  const open = () => {
    if (id) goProductDetail(id, 'Profile', image);
    else Logger.sentry.captureMessage('OrdersDetailProduct - Product id is not defined');
  };

  // The menu lies over the row and outside its pressable, so using it doesn't open the product.
  // Its box spans the row's full height, and `box-none` lets presses beside the menu through to
  // the row.
  return (
    <Box bg="surface.light">
      {isGone && <Box absolute inset={0} bg="secondary.base:o30" />}
      <PressableColor onPress={open}>
        <Row p="s16" gap="s16" align="center">
          <Box w={80} h={80} bg="backgroundLight">
            {image && <Image source={image} recyclingKey={image} width={80} height={80} contentFit="cover" />}
          </Box>
          <Box flex={1} pr="s48">
            <Text fontSize="2xs" fontWeight="heavy">
              {name}
            </Text>
            <Text fontSize="2xs">{attributes}</Text>
            <Text fontSize="2xs" fontWeight="heavy">
              {formatCurrency(price?.amount, price?.currency)}
            </Text>
            <ProductCardInfo removedFromOrder={removedFromOrder} isProductCanceled={isProductCanceled} />
          </Box>
        </Row>
      </PressableColor>
      {editable && !isGone && ean && orderId ? (
        <Box absolute top={0} bottom={0} right={0} justify="center" pointerEvents="box-none">
          {/* The list draws other products in the same row: one's removal is not theirs. */}
          <OrdersDetailProductAction key={ean} id={orderId} ean={ean} name={name ?? ''} />
        </Box>
      ) : null}
    </Box>
  );
}
