import { Config } from 'core-config';

import type { PlatformLinks } from './platformLinks.types';

const listeners = new Set<(url: string) => void>();

/**
 * A browser hands no links to a page, so they are handed over by hand: `?link=…` starts the app by a link, and
 * `openShopLink('…')` in the console opens one while it runs.
 */
export const platformLinks: PlatformLinks = {
  base: `${Config.SCHEME}:///`,
  getInitialLink: async () => new URLSearchParams(globalThis.location?.search).get('link'),
  onLink: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  openOutside: async (url) => globalThis.open(url, '_blank', 'noopener'),
};

Object.assign(globalThis, {
  openShopLink: (url: string) => {
    for (const listener of listeners) listener(url);
  },
});
