import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

import type { CookieJar } from './cookiesSdk.types';

/** Apple's web views have a store of their own beside the one of the app's requests. */
const webViewStore = Platform.OS === 'ios' ? ({ iosCookieStore: 'webKit' } as const) : undefined;

export const cookieJar: CookieJar = {
  set: (address, cookie) => CookieManager.set(address, cookie, webViewStore),
  getAll: () => CookieManager.getAll(webViewStore),
  clearAll: () => CookieManager.clearAllStores(),
};
