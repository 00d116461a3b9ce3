import { Config } from 'core-config';
import * as Linking from 'expo-linking';
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

import type { PlatformLinks } from './platformLinks.types';

/** Android hands each address of the shop's hosts to this app, unless a browser is named. */
async function openInBrowser(url: string) {
  const { defaultBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = defaultBrowserPackage ?? browserPackages[0];
  if (!browserPackage) throw new Error('No browser to open a page in');
  await openBrowserAsync(url, { browserPackage });
}

export const platformLinks: PlatformLinks = {
  base: Linking.createURL('/', { scheme: Config.SCHEME }),
  // Android's activity, where React Native looks, keeps links only for campaigns (`withCampaignLinks.ts`).
  getInitialLink: async () => (Platform.OS === 'android' ? Linking.getLinkingURL() : Linking.getInitialURL()),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openOutside: (url) => (Platform.OS === 'android' ? openInBrowser(url) : Linking.openURL(url)),
};
