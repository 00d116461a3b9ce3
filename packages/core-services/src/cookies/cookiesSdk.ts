import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

import type { CookieJar } from './cookiesSdk.types';

const isApple = Platform.OS === 'ios';
/** Apple's web views have a store of their own beside the one of the app's requests. */
const webViewStore = isApple ? ({ iosCookieStore: 'webKit' } as const) : undefined;

export const cookieJar: CookieJar = {
  // A cookie with a version ends with the app on Apple's phones.
  set: async (address, { version: _, ...cookie }) => {
    await CookieManager.set(address, cookie, webViewStore);
    // That store forgets what no page has seen before the app ends. Each page starts with the cookies of the other one.
    if (isApple) await CookieManager.set(address, cookie);
  },
  getAll: () => CookieManager.getAll(webViewStore),
  clearAll: () => CookieManager.clearAllStores(),
};
