import { Logger, wait } from 'core-utils';

import { permissionsSdk } from '../permissions/permissionsSdk';
import { locationSdk } from './locationSdk';

/** Some phones look for their place for minutes. Their owners want to go on meanwhile. */
const PATIENCE = 5000;

async function orNothing<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (error) {
    Logger.sentry.captureException(error);
    return null;
  }
}

async function findPosition() {
  // Nobody is hurried while reading the system's question. After a no, the phone may still know an older place.
  await locationSdk.switchOn().catch(() => undefined);
  return (await Promise.race([locationSdk.getPosition(), wait(PATIENCE)])) ?? null;
}

/** Where the phone is. Whatever fails counts as not known. */
export const Location = {
  /** Null while the system has not told. */
  getPermission: () => orNothing(() => permissionsSdk.getLocationPermission()),
  requestPermission: async () => (await orNothing(() => locationSdk.requestPermission())) ?? false,
  getPosition: () => orNothing(findPosition),
};
