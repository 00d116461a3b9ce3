export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

export type PermissionsSdk = {
  getNotificationPermission(): Promise<PermissionStatus>;
  getLocationPermission(): Promise<PermissionStatus>;
};
