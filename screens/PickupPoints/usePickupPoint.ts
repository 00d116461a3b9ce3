import { keepPreviousData } from '@tanstack/react-query';
import { gqlClient, usePickupPointsQuery } from 'core-api';
import { type SelectedPickupPoint, usePickupPointsStore, useUserStore } from 'core-stores';
import type { MapHandle } from 'core-ui';
import { deduplicateArrayOfObject, Logger } from 'core-utils';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import {
  createMapRegion,
  createMarker,
  createPickupPointsLocation,
  getShopRegion,
  moveAboveSheet,
  type Region,
} from './regions';
import { MOVE } from './sizes';

export interface PointSelection {
  /** None gives up the chosen point. */
  pickupPoint?: SelectedPickupPoint;
  region: Region;
}

export type SelectPoint = (selection: PointSelection) => void;

const reportNoMap = (action: string) => Logger.sentry.captureMessage(`Map ref is not defined - ${action}`);

/** The points around the middle of the map. Zooming alone asks for no others. */
function usePoints() {
  const location = usePickupPointsStore.use.location();
  const carriers = usePickupPointsStore.use.carriers();
  const { toggleIsLoading } = usePickupPointsStore.getState();
  const end = () => toggleIsLoading(false);
  const { lat = 0, lon = 0 } = location ?? {};
  const { data, error, isPending, isFetching, refetch } = usePickupPointsQuery(
    gqlClient,
    { input: { coordinates: { lat, lon }, pickupPointCarriers: carriers } },
    {
      enabled: location !== null,
      gcTime: 0,
      staleTime: 0,
      placeholderData: keepPreviousData,
      onSuccess: end,
      onError: end,
    },
  );
  return {
    pickupPoints: deduplicateArrayOfObject(data?.checkout?.pickupPoints ?? []),
    error,
    isLoading: isPending || isFetching,
    refetch,
  };
}

/** The map with its pickup points: what it shows, how it moves, and which point is chosen. */
export function usePickupPoint() {
  const mapRef = useRef<MapHandle>(null);
  const shopId = useUserStore.use.id();
  const store = usePickupPointsStore.getState;
  const [initialRegion] = useState(() => createMapRegion(store().location ?? getShopRegion(shopId)));
  const points = usePoints();
  /** Where the chosen point is. The map may still be on its way there when the sheet has come up. */
  const chosenRegion = useRef<Region>(undefined);
  const isDragged = useRef(false);

  const onSelectMarker: SelectPoint = ({ pickupPoint, region }) => {
    if (!mapRef.current) return reportNoMap('onSelectMarker');
    if (!pickupPoint) return store().unselectPickupPoint();
    chosenRegion.current = region;
    store().selectPickupPoint(pickupPoint);
    mapRef.current.animateToRegion(region, MOVE);
  };

  const animateToRegion = (region: Region) => {
    if (!mapRef.current) return reportNoMap('animateToRegion');
    store().unselectPickupPoint();
    mapRef.current.animateToRegion(region, MOVE);
  };

  /** Keeps what the map shows above the sheet. */
  const toggleMap = (index: number) => {
    if (index !== 0 && index !== 1) return;
    if (!mapRef.current) return reportNoMap('toggleMap');
    const { location, pickupPoint, setBottomSheetIndex } = store();
    const region = pickupPoint ? chosenRegion.current : location && createMapRegion(location);
    setBottomSheetIndex(index);
    // A map under a finger must not slip away from it.
    if (region && !isDragged.current) mapRef.current.animateToRegion(moveAboveSheet(region, index), MOVE);
  };

  return {
    ...points,
    markers: points.pickupPoints.map(createMarker),
    mapRef,
    initialRegion,
    onSelectMarker,
    animateToRegion,
    toggleMap,
    onRegionChangeComplete: (region: Region) => {
      isDragged.current = false;
      Keyboard.dismiss();
      store().updateLocation(createPickupPointsLocation(region));
    },
    onDrag: () => {
      isDragged.current = true;
      Keyboard.dismiss();
      store().toggleIsLoading(true);
      store().unselectPickupPoint();
    },
  };
}
