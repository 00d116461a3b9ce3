import type { PickupPointDataFragment } from 'core-api';
import { shops } from 'core-config';
import type { MapRegion } from 'core-stores';
import type { Map as KitMap } from 'core-ui';
import type { ComponentProps } from 'react';

/** A part of the map in the map's own words. */
export type Region = NonNullable<ComponentProps<typeof KitMap.View>['initialRegion']>;

/** How much of the map a chosen point is shown with, and the shopper's own place. */
export const ZOOM_LEVEL = { latitudeDelta: 0.002, longitudeDelta: 0.002 };
export const INITIAL_ZOOM_LEVEL = { latitudeDelta: 0.02, longitudeDelta: 0.02 };

export const createMarker = ({ id, iconName, address, pickupPointCarrier }: PickupPointDataFragment) => ({
  coordinate: { latitude: address?.coordinates?.lat || 0, longitude: address?.coordinates?.lon || 0 },
  iconName: iconName || '',
  id,
  pickupPointCarrierId: pickupPointCarrier || '',
});

/** Around the capital of the country shop; an unknown one takes the first. */
export const getShopRegion = (id?: string | null): MapRegion =>
  Object.values(shops).find((shop) => shop.id === id) ?? shops.cs;

export const createMapRegion = ({ lat, lon, latitudeDelta, longitudeDelta }: MapRegion): Region => ({
  latitude: lat,
  longitude: lon,
  latitudeDelta,
  longitudeDelta,
});

export const createPickupPointsLocation = ({ latitude, longitude, ...deltas }: Region): MapRegion => ({
  lat: latitude,
  lon: longitude,
  latitudeDelta: deltas.latitudeDelta,
  longitudeDelta: deltas.longitudeDelta,
});

type Corner = { lat: number; lng: number };

/** How far a place reaches, from its two corners. */
export const calculateDeltas = ({ northeast, southwest }: Record<'northeast' | 'southwest', Corner>) => ({
  latitudeDelta: Math.abs(northeast.lat - southwest.lat),
  longitudeDelta: Math.abs(northeast.lng - southwest.lng),
});

/** How far north or south the map's middle moves for what it shows to stay in sight above the sheet. */
export function moveAboveSheet(region: Region, index: 0 | 1): Region {
  const zoom = Math.log2(360 / region.longitudeDelta);
  const offset = (index === 1 ? 0.005 : 0.003) * 2 ** (14 - zoom);
  return { ...region, latitude: region.latitude + (index === 1 ? -offset : offset) };
}
