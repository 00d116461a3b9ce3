import type { SecureStorage } from './secureStorage.types';

/** Browsers have no secure store. What a page keeps here is closed to other sites. */
export const secureStorage: SecureStorage = {
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, value) => {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, value);
  },
};
