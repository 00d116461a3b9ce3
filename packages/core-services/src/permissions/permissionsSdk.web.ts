import { createStandIn } from '../standIn';
import type { PermissionStatus, PermissionsSdk } from './permissionsSdk.types';

/** What the shopper has allowed so far; subscribing to push messages asks the system's question. */
export const standInPermissions: Record<'location' | 'notifications', PermissionStatus> = {
  location: 'undetermined',
  notifications: 'undetermined',
};

export const permissionsSdk = createStandIn<PermissionsSdk>('permissions', {
  getNotificationPermission: async () => standInPermissions.notifications,
  getLocationPermission: async () => standInPermissions.location,
});
