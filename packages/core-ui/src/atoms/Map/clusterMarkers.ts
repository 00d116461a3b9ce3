import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { LatLng, Region } from 'react-native-maps';
import Supercluster from 'supercluster';

import type { ClusterOptions } from './Map.types';

export interface Cluster {
  id: string;
  coordinate: LatLng;
  count: number;
  /** Close enough for the cluster to fall apart. */
  region: Region;
}

type MarkerElement = ReactElement<{ coordinate: LatLng }>;

/** The world's width at zoom level 0, in points. */
const WORLD = 512;
const MAX_ZOOM = 20;

const isMarker = (child: ReactNode): child is MarkerElement =>
  isValidElement<{ coordinate?: LatLng }>(child) && child.props.coordinate !== undefined;

/** Prepares the markers once; the answer sorts them for each region that the map shows. */
export function clusterMarkers(children: ReactNode, { radius = 60, minPoints = 4, minZoom = 10 }: ClusterOptions) {
  const all = Children.toArray(children);
  const markers = all.filter(isMarker);
  const others = all.filter((child) => !isMarker(child));
  const index = new Supercluster<{ position: number }>({ radius, minPoints, minZoom, maxZoom: MAX_ZOOM }).load(
    markers.map(({ props: { coordinate } }, position) => ({
      type: 'Feature',
      properties: { position },
      geometry: { type: 'Point', coordinates: [coordinate.longitude, coordinate.latitude] },
    })),
  );

  /** The map is `width` points wide. What lies just outside it is there as well, ready for the next move. */
  return ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, width: number) => {
    const zoom = Math.round(Math.log2((width * 360) / (longitudeDelta * WORLD)));
    const found = index.getClusters(
      [longitude - longitudeDelta, latitude - latitudeDelta, longitude + longitudeDelta, latitude + latitudeDelta],
      Math.min(Math.max(zoom, 0), MAX_ZOOM),
    );
    const clusters: Cluster[] = [];
    const single: ReactNode[] = [];
    for (const { properties, geometry } of found) {
      const [lon = 0, lat = 0] = geometry.coordinates;
      if (!('cluster' in properties)) {
        single.push(markers[properties.position]);
        continue;
      }
      const closer = 2 ** (index.getClusterExpansionZoom(properties.cluster_id) - zoom);
      const coordinate = { latitude: lat, longitude: lon };
      clusters.push({
        id: `cluster-${properties.cluster_id}`,
        coordinate,
        count: properties.point_count,
        region: { ...coordinate, latitudeDelta: latitudeDelta / closer, longitudeDelta: longitudeDelta / closer },
      });
    }
    return { clusters, markers: [...others, ...single] };
  };
}
