import { useLatest } from 'core-hooks';
import { divIcon, icon, marker } from 'leaflet';
import { use, useEffect } from 'react';
import type { ImageURISource } from 'react-native';

import type { MarkerProps } from './Map.types';
import { getMarkerPicture } from './markerPicture';
import { WebMapContext } from './webMapContext';

const PLAIN =
  '<svg width="28" height="40" viewBox="0 0 28 40"><path fill="#ce4768" stroke="#fff" d="M14 39C9 29 1 22 1 14a13 13 0 0 1 26 0c0 8-8 15-13 25Z"/><circle cx="14" cy="14" r="5" fill="#fff"/></svg>';

function createIcon(iconName: MarkerProps['iconName']) {
  const { uri, width = 0, height = 0 } = (getMarkerPicture(iconName) ?? {}) as ImageURISource;
  if (!uri) return divIcon({ html: PLAIN, className: '', iconSize: [28, 40], iconAnchor: [14, 40] });
  return icon({ iconUrl: uri, iconSize: [width, height], iconAnchor: [width / 2, height] });
}

export function Marker({ coordinate, iconName, onPress, title, testID, id }: MarkerProps) {
  const map = use(WebMapContext);
  const { latitude, longitude } = coordinate;
  const press = useLatest(onPress);
  const name = title ?? iconName ?? 'Marker';

  useEffect(() => {
    if (!map) return;
    const pin = marker([latitude, longitude], { icon: createIcon(iconName), alt: name }).addTo(map);
    pin.getElement()?.setAttribute('data-testid', testID ?? `marker-${id}`);
    const event = { nativeEvent: { action: 'marker-press', id, coordinate: { latitude, longitude } } };
    pin.on('click', () => press(event as never));
    return () => {
      pin.remove();
    };
  }, [map, latitude, longitude, iconName, name, testID, id, press]);

  return null;
}
