import { Logger } from 'core-utils';
import { Platform } from 'react-native';

import { permissionsSdk } from './permissionsSdk';

export const NotificationPermissionStatus = {
  Authorized: 'authorized',
  Denied: 'denied',
  NotDetermined: 'notDetermined',
  Unknown: 'unknown',
} as const;

export type NotificationPermissionStatus =
  (typeof NotificationPermissionStatus)[keyof typeof NotificationPermissionStatus];

/** How the analytics and push services name each status; they call the others "other". */
export const notificationPermissionStatusEventMap: Partial<Record<NotificationPermissionStatus, string>> = {
  [NotificationPermissionStatus.Authorized]: 'enabled',
  [NotificationPermissionStatus.Denied]: 'disabled',
  [NotificationPermissionStatus.NotDetermined]: 'not_determined',
};

export const userLocationStatusAppEventMap: Record<string, string> = {
  granted: 'enabled',
  denied: 'disabled',
  undetermined: 'disabled',
};

export async function getNotificationPermissionStatus(): Promise<NotificationPermissionStatus> {
  const status = await permissionsSdk.getNotificationPermission();
  if (status === 'granted') return NotificationPermissionStatus.Authorized;
  if (status === 'denied') return NotificationPermissionStatus.Denied;
  if (status !== 'undetermined') return NotificationPermissionStatus.Unknown;
  // Only Apple tells "not asked yet" apart; elsewhere messages are off until the shopper allows them.
  return Platform.OS === 'ios' ? NotificationPermissionStatus.NotDetermined : NotificationPermissionStatus.Denied;
}

/** The status as the outside services know it. A failed read must not keep them from learning the rest. */
export async function getNotificationEventStatus() {
  try {
    return notificationPermissionStatusEventMap[await getNotificationPermissionStatus()] ?? 'other';
  } catch (error) {
    Logger.sentry.captureException(error);
    return 'other';
  }
}

export async function getLocationEventStatus() {
  try {
    return userLocationStatusAppEventMap[await permissionsSdk.getLocationPermission()] ?? 'disabled';
  } catch (error) {
    Logger.sentry.captureException(error);
    return 'disabled';
  }
}
