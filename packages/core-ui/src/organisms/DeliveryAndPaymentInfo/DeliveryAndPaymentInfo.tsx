import type { AddressDataFragment, CountryDataFragment } from 'core-api';
import { useStackCart, useTranslation } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { testID } from '../../testID';
import { CardOptionAddress } from './CardOptionAddress';
import { CardOptionTitle } from './CardOptionTitle';
import { CardsDeliveryAndPayment, type Selections } from './CardsDeliveryAndPayment';
import { isOtherAddress } from './isOtherAddress';

interface Props extends Selections {
  selectedCountry?: CountryDataFragment | null;
  selectedDeliveryAddress?: AddressDataFragment | null;
  selectedBillingAddress?: AddressDataFragment | null;
  /** Each block leads back to the step of the checkout that sets it. */
  showActions?: boolean;
}

/** How an order is delivered and paid, and to whom. */
export function DeliveryAndPaymentInfo({
  selectedCarrier,
  selectedPayment,
  selectedPickupPoint,
  selectedDeliveryAddress: delivery,
  selectedBillingAddress: billing,
  showActions = false,
}: Props) {
  const { t } = useTranslation();
  const { goDeliveryAndPayment } = useStackCart();
  const isPickedUp =
    typeof selectedPickupPoint?.id === 'string' && typeof selectedCarrier?.pickupPointCarrier === 'string';
  const cards = (
    <CardsDeliveryAndPayment
      selectedCarrier={selectedCarrier}
      selectedPayment={selectedPayment}
      selectedPickupPoint={selectedPickupPoint}
      enabled={isPickedUp}
      showActions={showActions}
    />
  );
  return (
    <Box bg="surface.light">
      {showActions ? (
        <PressableOpacity onPress={() => goDeliveryAndPayment()} testID={testID.order.selectedCarrierAndPayment}>
          {cards}
        </PressableOpacity>
      ) : (
        cards
      )}
      {delivery?.lastName ? (
        <>
          <CardOptionAddress
            address={delivery}
            showActions={showActions}
            action={<CardOptionTitle title={t('screens.cart.shippingInformation')} />}
          />
          <Divider />
        </>
      ) : null}
      {billing && isOtherAddress(billing, delivery) ? (
        <>
          <CardOptionAddress
            address={billing}
            showActions={showActions}
            action={<CardOptionTitle title={t('screens.cart.billingInformation')} />}
          />
          <Divider />
        </>
      ) : null}
    </Box>
  );
}
