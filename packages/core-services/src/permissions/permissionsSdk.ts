import { getForegroundPermissionsAsync } from 'expo-location';
import { getPermissionsAsync } from 'expo-notifications';

import type { PermissionsSdk } from './permissionsSdk.types';

export const permissionsSdk: PermissionsSdk = {
  getNotificationPermission: async () => (await getPermissionsAsync()).status,
  getLocationPermission: async () => (await getForegroundPermissionsAsync()).status,
};
