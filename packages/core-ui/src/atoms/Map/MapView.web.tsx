import { useLatest } from 'core-hooks';
import 'leaflet/dist/leaflet.css';

import { getColor, useTheme } from 'core-theme';
import { circleMarker, divIcon, type LatLngBoundsExpression, Map as LeafletMap, marker } from 'leaflet';
import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Box } from '../Box';
import type { Cluster } from './clusterMarkers';
import type { MapViewProps, Region } from './Map.types';
import { Streets } from './streets';
import { useClusters } from './useClusters';
import { WebMapContext } from './webMapContext';

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): LatLngBoundsExpression => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

function readRegion(map: LeafletMap): Region {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

const moveTo = (map: LeafletMap | null, region: Region, duration = 500) =>
  map?.flyToBounds(toBounds(region), { duration: duration / 1000 });

function ClusterPin({ coordinate: { latitude, longitude }, count, region, color }: Cluster & { color: string }) {
  const map = use(WebMapContext);
  const press = useLatest(() => moveTo(map, region));

  useEffect(() => {
    if (!map) return;
    const look = `display:flex;align-items:center;justify-content:center;width:40px;height:40px;border:2px solid #fff;border-radius:22px;color:#fff;font:18px OrvekCondensed;background:${color}`;
    const icon = divIcon({ html: `<div style="${look}">${count}</div>`, className: '', iconSize: [44, 44] });
    const pin = marker([latitude, longitude], { icon, alt: String(count) }).addTo(map);
    pin.getElement()?.setAttribute('data-testid', 'marker-cluster');
    pin.on('click', () => press());
    return () => {
      pin.remove();
    };
  }, [map, latitude, longitude, count, color, press]);

  return null;
}

function OwnPlace() {
  const map = use(WebMapContext);
  const color = getColor(useTheme(), 'status.success');

  useEffect(() => {
    if (!map) return;
    const dot = circleMarker([0, 0], { radius: 8, weight: 3, color: '#fff', fillColor: color, fillOpacity: 1 });
    const show = ({ latlng }: { latlng: { lat: number; lng: number } }) => dot.setLatLng(latlng).addTo(map);
    map.on('locationfound', show).locate({ watch: true });
    return () => {
      map.off('locationfound', show).stopLocate();
      dot.remove();
    };
  }, [map, color]);

  return null;
}

/** The map of the browser: it moves, zooms and takes presses like the phone's, over a made-up town. */
export function MapView({ ref, clusterColor, style, testID, ...props }: MapViewProps) {
  const theme = useTheme();
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap | null>(null);
  const [region, setRegion] = useState<Region>();
  const { clusters, markers } = useClusters(region, props);
  const { initialRegion } = props;

  const moved = useLatest((next: Region) => props.onRegionChangeComplete?.(next, {}));
  const dragged = useLatest(() => props.onPanDrag?.({} as never));
  const pressed = useLatest(() => props.onPress?.({} as never));
  useImperativeHandle(ref, () => ({ animateToRegion: (next, duration) => moveTo(map, next, duration) }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first region only says where the map begins
  useEffect(() => {
    if (!frame.current) return;
    const created = new LeafletMap(frame.current, { attributionControl: false, zoomControl: false, zoomSnap: 0.25 });
    created.on('moveend', () => {
      setRegion(readRegion(created));
      moved(readRegion(created));
    });
    created.on('drag', () => dragged());
    created.on('click', () => pressed());
    created.fitBounds(
      initialRegion
        ? toBounds(initialRegion)
        : [
            [-60, -170],
            [75, 170],
          ],
    );
    created.addLayer(new Streets());
    setMap(created);
    const resizing = new ResizeObserver(() => created.invalidateSize());
    resizing.observe(frame.current);
    return () => {
      resizing.disconnect();
      created.remove();
    };
  }, []);

  return (
    <Box flex={1} style={StyleSheet.flatten(style)} testID={testID}>
      <div ref={frame} style={{ position: 'absolute', inset: 0, zIndex: 0 }} />
      <WebMapContext value={map}>
        {markers}
        {clusters.map((cluster) => (
          <ClusterPin key={cluster.id} {...cluster} color={clusterColor ?? getColor(theme, 'primary.base')} />
        ))}
        {props.showsUserLocation && <OwnPlace />}
      </WebMapContext>
    </Box>
  );
}
