import type { PickupPointDataFragment } from 'core-api';
import { CardOption, type CardOptionItem, testID } from 'core-ui';

import { useOpenCountrySelect } from '../useOpenCountrySelect';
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

function CountryCard({ option, index }: Props) {
  const choose = useOpenCountrySelect();
  return (
    <CardOption {...option} hideRadio hideIcon onPress={choose} testID={testID.order.carrier(index, option.variant)} />
  );
}

const CARDS = { carrier: CarrierCard, payment: PaymentCard, countries: CountryCard };

/** One way to deliver or to pay, or the country that the order goes to. */
export function AccordionOption(props: Props) {
  const OptionCard = CARDS[props.option.variant];
  return <OptionCard {...props} />;
}
