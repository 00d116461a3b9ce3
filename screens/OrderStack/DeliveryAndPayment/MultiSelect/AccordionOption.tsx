import type { PickupPointDataFragment } from 'core-api';
import { CardOption, type CardOptionItem, testID } from 'core-ui';

import { useCarrier, useOpenPickupPoints } from './useCarrier';
import { usePayment } from './usePayment';

interface Props {
  option: CardOptionItem;
  isSelected: boolean;
  isFetching: boolean;
  /** The option's place among those shown. */
  index: number;
  selectedPickupPoint?: PickupPointDataFragment | null;
}

function CarrierCard({ option, isSelected, isFetching, index, selectedPickupPoint }: Props) {
  const { id, pickupPointCarrier } = option;
  const choose = useCarrier();
  const openPickupPoints = useOpenPickupPoints();
  return (
    <CardOption
      {...option}
      isSelected={isSelected}
      isFetching={isFetching}
      onPress={() => void choose({ id, isSelected, pickupPointCarrier })}
      pickupPointInfo={
        isSelected && pickupPointCarrier && selectedPickupPoint?.id ? (
          <CardOption.CardOptionAddress
            address={selectedPickupPoint.address}
            onPress={() => openPickupPoints(pickupPointCarrier)}
          />
        ) : null
      }
      testID={testID.order.carrier(index, option.variant)}
    />
  );
}

function PaymentCard({ option, isSelected, isFetching, index }: Props) {
  const choose = usePayment();
  return (
    <CardOption
      {...option}
      hideDescription
      isSelected={isSelected}
      isFetching={isFetching}
      onPress={() => void choose({ id: option.id, isSelected })}
      testID={testID.order.carrier(index, option.variant)}
    />
  );
}

/** One way to deliver or to pay. */
export const AccordionOption = (props: Props) =>
  props.option.variant === 'payment' ? <PaymentCard {...props} /> : <CarrierCard {...props} />;
