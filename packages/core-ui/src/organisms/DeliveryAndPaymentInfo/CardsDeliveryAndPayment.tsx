import type { CarrierDataFragment, PaymentDataFragment, PickupPointDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';

import { Divider } from '../../atoms/Divider';
import { CardOption } from '../../molecules/CardOption';
import { testID } from '../../testID';
import { CardOptionTitle } from './CardOptionTitle';
import { createCarrier, createPayment } from './cardOptionItems';

export interface Selections {
  selectedCarrier?: CarrierDataFragment | null;
  selectedPayment?: PaymentDataFragment | null;
  selectedPickupPoint?: PickupPointDataFragment | null;
}

interface Props extends Selections {
  /** Whether the parcel goes to the pickup point. */
  enabled: boolean;
  showActions: boolean;
}

export function CardsDeliveryAndPayment({
  selectedCarrier,
  selectedPayment,
  selectedPickupPoint,
  enabled,
  showActions,
}: Props) {
  const { t } = useTranslation();
  const carrier = createCarrier(selectedCarrier);
  const payment = createPayment(selectedPayment);
  return (
    <>
      {selectedCarrier && (
        <>
          <CardOption
            name={carrier.name}
            description={carrier.description}
            amount={carrier.amount}
            currency={carrier.currency}
            iconName={carrier.iconName}
            hideRadio
            action={showActions && <CardOptionTitle title={t('screens.cart.deliveryOrPayment')} />}
            pickupPointInfo={enabled && <CardOption.CardOptionAddress address={selectedPickupPoint?.address} />}
            testID={testID.order.selectedCarrier}
          />
          <Divider />
        </>
      )}
      {selectedPayment && (
        <>
          <CardOption
            name={payment.name}
            amount={payment.amount}
            currency={payment.currency}
            iconName={payment.iconName}
            hideRadio
            testID={testID.order.selectedPayment}
          />
          <Divider />
        </>
      )}
    </>
  );
}
