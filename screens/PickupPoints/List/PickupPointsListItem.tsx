import type { FlashListRef } from '@shopify/flash-list';
import type { PickupPointDataFragment } from 'core-api';
import { usePickupPointsStore } from 'core-stores';
import { ABox, CardOption, createAddress } from 'core-ui';
import { Logger } from 'core-utils';
import type { RefObject } from 'react';
import { StretchInY, StretchOutY } from 'react-native-reanimated';

import { formatDistance } from '../formatDistance';
import { ZOOM_LEVEL } from '../regions';
import type { Carrier } from '../useCarriers';
import type { SelectPoint } from '../usePickupPoint';
import { PickupPointsListItemInfo } from './PickupPointsListItemInfo';

interface Props {
  point: PickupPointDataFragment;
  carrier?: Carrier;
  onSelectMarker: SelectPoint;
  listRef: RefObject<FlashListRef<PickupPointDataFragment> | null>;
}

export function PickupPointsListItem({ point, carrier, onSelectMarker, listRef }: Props) {
  const { id, address, distance, openingHours } = point;
  const isChosen = usePickupPointsStore((state) => Boolean(id) && state.pickupPoint?.id === id);
  const { name, description } = createAddress(address ?? {});

  const press = () => {
    const { lat, lon } = address?.coordinates ?? {};
    if (!lat || !lon) return Logger.sentry.captureMessage('PickupPointsListItem - Missing coordinates');
    if (!id || !carrier?.id) return Logger.sentry.captureMessage('PickupPointsListItem - Missing carrier id');
    const region = { latitude: lat, longitude: lon, ...ZOOM_LEVEL };
    if (isChosen) return onSelectMarker({ region });
    onSelectMarker({ pickupPoint: { id, pickupPointCarrierId: carrier.id }, region });
    listRef.current?.prepareForLayoutAnimationRender();
  };

  return (
    <ABox bg={isChosen ? 'backgroundLight' : undefined} entering={StretchInY} exiting={StretchOutY}>
      <CardOption
        hideRadio
        name={name}
        description={description}
        titleFontSize="xs"
        iconName={carrier?.icon ?? ''}
        distance={distance ? formatDistance(distance) : undefined}
        onPress={press}
      >
        {isChosen && (
          <PickupPointsListItemInfo
            openingHours={openingHours}
            deliveryDate={carrier?.deliveryDate}
            priceMoney={carrier?.priceMoney}
          />
        )}
      </CardOption>
    </ABox>
  );
}
