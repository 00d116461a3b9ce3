import { Logger } from 'core-utils';

import { permissionsSdk } from '../permissions/permissionsSdk';
import { locationSdk } from './locationSdk';

async function orNothing<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (error) {
    Logger.sentry.captureException(error);
    return null;
  }
}

/** Where the phone is. Whatever fails counts as not known. */
export const Location = {
  /** Null while the system has not told. */
  getPermission: () => orNothing(() => permissionsSdk.getLocationPermission()),
  requestPermission: async () => (await orNothing(() => locationSdk.requestPermission())) ?? false,
  getPosition: () => orNothing(() => locationSdk.getPosition()),
};
