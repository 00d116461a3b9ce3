import { createStandIn } from '../standIn';
import type { FacebookSdk } from './facebookSdk.types';

export const facebookSdk = createStandIn<FacebookSdk>('facebook', {
  initialize: () => {},
  setAdvertiserTrackingEnabled: async () => true,
  logEvent: () => {},
  logPurchase: () => {},
});
