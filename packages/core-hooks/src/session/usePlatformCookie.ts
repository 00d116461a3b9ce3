import { Config } from 'core-config';
import { cookieJar, createCookie } from 'core-services';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

/** By these the shop's web pages know that they run inside the app. */
export async function writePlatformCookies() {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) return;
  const cookies = [
    createCookie('X-App-Platform', 'android'),
    createCookie('X-App-Version', Config.VERSION),
    createCookie('mobile-app', Config.SCHEME),
  ];
  try {
    await Promise.all(cookies.map((cookie) => cookieJar.set(publicShopUrl, cookie)));
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export function usePlatformCookie() {
  const publicShopUrl = useUserStore.use.publicShopUrl();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another shop has an address of its own
  useEffect(() => void writePlatformCookies(), [publicShopUrl]);
}
