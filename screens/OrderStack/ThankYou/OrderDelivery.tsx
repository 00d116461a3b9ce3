import type { AddressDataFragment, CarrierDataFragment, PickupPointDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { AddressInfo, Box, createAddress, Text } from 'core-ui';

import { Heading } from './Heading';

type PlaceAddress = Parameters<typeof createAddress>[0];

function Place({ address }: { address: PlaceAddress }) {
  const { name, description } = createAddress(address);
  return (
    <>
      <Text fontSize="2xs" fontWeight="heavy">
        {name}
      </Text>
      {description ? <Text fontSize="2xs">{description}</Text> : null}
    </>
  );
}

interface Props {
  carrier: CarrierDataFragment;
  deliveryAddress?: AddressDataFragment | null;
  pickupPoint?: PickupPointDataFragment | null;
}

/** Carriers that deliver to pickup points can name a store as well. */
function Destination({ carrier, deliveryAddress, pickupPoint }: Props) {
  if (carrier.pickupPointCarrier) return pickupPoint?.address ? <Place address={pickupPoint.address} /> : null;
  if (carrier.store) return carrier.store.address ? <Place address={carrier.store.address} /> : null;
  return deliveryAddress ? <AddressInfo hideAlias {...deliveryAddress} /> : null;
}

export function OrderDelivery(props: Props) {
  const { t } = useTranslation();
  return (
    <Box px="s16" py="s20" gap="s4">
      <Heading>{t('general.deliveryAddress')}</Heading>
      <Destination {...props} />
    </Box>
  );
}
