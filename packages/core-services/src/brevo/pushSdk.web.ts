import { standInPermissions } from '../permissions/permissionsSdk.web';
import { createStandIn } from '../standIn';
import type { PushSdk } from './pushSdk.types';

let isSubscribed = false;

export const pushSdk = createStandIn<PushSdk>('push', {
  identify: async () => {},
  trackEvent: async () => {},
  subscribe: async () => {
    standInPermissions.notifications = 'granted';
    isSubscribed = true;
    return true;
  },
  isSubscribed: async () => isSubscribed,
  getPushToken: async () => (standInPermissions.notifications === 'granted' ? 'stand-in-push-token' : null),
  unsubscribe: async () => {
    isSubscribed = false;
  },
  getInitialURL: async () => null,
});
