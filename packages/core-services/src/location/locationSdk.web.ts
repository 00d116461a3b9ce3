import { standInPermissions } from '../permissions/permissionsSdk.web';
import { createStandIn } from '../standIn';
import type { LocationSdk } from './locationSdk.types';

export const locationSdk = createStandIn<LocationSdk>('location', {
  requestPermission: async () => {
    standInPermissions.location = 'granted';
    return true;
  },
  switchOn: async () => {},
  getPosition: async () => ({ latitude: 50.0755381, longitude: 14.4378005 }),
});
