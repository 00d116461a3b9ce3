import { usePickupPointsStore } from 'core-stores';
import { Map as KitMap } from 'core-ui';
import { Logger } from 'core-utils';

import { type createMarker, ZOOM_LEVEL } from './regions';
import type { Carrier } from './useCarriers';
import type { SelectPoint } from './usePickupPoint';

interface Props extends ReturnType<typeof createMarker> {
  carrier?: Carrier;
  onSelectMarker: SelectPoint;
}

/** A pickup point on the map. Pressed once more it is no longer chosen. */
export function Marker({ id, coordinate, iconName, carrier, onSelectMarker }: Props) {
  const isActive = usePickupPointsStore((state) => Boolean(id) && state.pickupPoint?.id === id);

  const press = () => {
    if (!id) return Logger.sentry.captureMessage('Marker: No marker id');
    if (!carrier?.id) return Logger.sentry.captureMessage('Marker: No carrier id');
    const region = { ...coordinate, ...ZOOM_LEVEL };
    onSelectMarker(isActive ? { region } : { pickupPoint: { id, pickupPointCarrierId: carrier.id }, region });
  };
  return (
    <KitMap.Marker
      id={id ?? undefined}
      coordinate={coordinate}
      iconName={iconName}
      isActive={isActive}
      onPress={press}
    />
  );
}
