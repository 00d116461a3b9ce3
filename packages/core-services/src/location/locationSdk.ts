import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import type { LocationSdk } from './locationSdk.types';

export const locationSdk: LocationSdk = {
  requestPermission: async () => (await requestForegroundPermissionsAsync()).granted,
  getPosition: async () => (await getCurrentPositionAsync({ accuracy: Accuracy.Lowest })).coords,
};
