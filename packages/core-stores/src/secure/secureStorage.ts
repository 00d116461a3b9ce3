import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';

import type { SecureStorage } from './secureStorage.types';

/** A push message starts the app behind a locked screen too, and the session must be readable then. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const secureStorage: SecureStorage = {
  getItem: (key) => getItem(key, options) || null,
  // The system removes items only asynchronously, which could take away a value that is set right afterwards.
  setItem: (key, value) => setItem(key, value ?? '', options),
};
