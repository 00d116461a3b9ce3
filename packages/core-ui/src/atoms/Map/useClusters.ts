import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { clusterMarkers } from './clusterMarkers';
import type { MapViewProps, Region } from './Map.types';

/** The markers and clusters for what the map shows now. */
export function useClusters(region: Region | undefined, { children, radius, minPoints, minZoom }: MapViewProps) {
  const { width } = useWindowDimensions();
  const sort = useMemo(
    () => clusterMarkers(children, { radius, minPoints, minZoom }),
    [children, radius, minPoints, minZoom],
  );
  return useMemo(() => (region ? sort(region, width) : { clusters: [], markers: [] }), [sort, region, width]);
}
