import type { SecureStorage } from './secureStorage.types';

/** Pages of the shop may share the browser's storage, and theirs is cleared by name. */
const PREFIX = 'secure\\';

/** Browsers have no secure store. What a page keeps here is closed to other sites. */
export const secureStorage: SecureStorage = {
  getItem: (key) => localStorage.getItem(PREFIX + key),
  setItem: (key, value) => {
    if (value === null) localStorage.removeItem(PREFIX + key);
    else localStorage.setItem(PREFIX + key, value);
  },
};
