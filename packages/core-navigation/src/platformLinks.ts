import { Config } from 'core-config';
import * as Linking from 'expo-linking';

import type { PlatformLinks } from './platformLinks.types';

export const platformLinks: PlatformLinks = {
  base: Linking.createURL('/', { scheme: Config.SCHEME }),
  getInitialLink: Linking.getInitialURL,
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openOutside: Linking.openURL,
};
