import { createStandIn } from '../standIn';
import type { Cookie, CookieJar } from './cookiesSdk.types';

/** A browser keeps cookies of its own address only; those of other shops are remembered here. */
const cookies = new Map<string, Cookie>();

function writeToBrowser(address: string, { name, value, path = '/', expires }: Cookie) {
  if (typeof document === 'undefined' || new URL(address).origin !== location.origin) return;
  const until = expires ? `; expires=${new Date(expires).toUTCString()}` : '';
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in Safari and on plain http
  document.cookie = `${name}=${value.replace(/[;\s]/g, encodeURIComponent)}; path=${path}${until}`;
}

/** The app's own entries, which share the browser's storage with those of the shop's pages. */
const isOfApp = (key: string) => /^(stores|secure)\\/.test(key);

function clearBrowser() {
  if (typeof document === 'undefined') return;
  for (const cookie of document.cookie.split('; ').filter(Boolean)) {
    const [name = ''] = cookie.split('=');
    writeToBrowser(location.origin, { name, value: '', expires: new Date(0).toISOString() });
  }
  for (const storage of [localStorage, sessionStorage])
    for (const key of Object.keys(storage)) if (!isOfApp(key)) storage.removeItem(key);
}

export const cookieJar = createStandIn<CookieJar>('cookies', {
  set: async (address, cookie) => {
    cookies.set(cookie.name, cookie);
    writeToBrowser(address, cookie);
  },
  getAll: async () => Object.fromEntries(cookies),
  clearAll: async () => {
    cookies.clear();
    clearBrowser();
  },
});
