/*
 * Mounts the hook with permission refused and checks the latitude left in the store: the shop
 * region's when no location was stored, otherwise the stored one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePickupPointsStore } from 'core-stores';

import { getShopRegion } from './regions';
import { useGeolocationPermissions } from './useGeolocationPermissions';

const brno = { lat: 49.2, lon: 16.6, latitudeDelta: 0.1, longitudeDelta: 0.1 };

it.each([
  ['around the capital', null, getShopRegion().lat],
  ['where the map was left', brno, brno.lat],
])('without the phone’s position, points are shown %s', async (_, left, lat) => {
  // The permission is read only after the request has returned false, so both answers are set.
  __services.outcomes = { 'location.requestPermission': false, 'permissions.getLocationPermission': 'denied' };
  const store = usePickupPointsStore.getState();
  store.setPermission('denied');
  store.updateLocation(left);
  renderHook(() => useGeolocationPermissions(jest.fn()));
  // Lets the awaited answers of the mount settle before the store is read.
  await act(async () => {});
  expect(usePickupPointsStore.getState().location?.lat).toBe(lat);
});
