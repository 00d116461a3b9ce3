import { cookieJar, createCookie } from 'core-services';
import { useAppsflyerStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

export const CJ_EVENT_COOKIE = 'cjeventServer';

/** Affiliate parameters of a link, each with the cookie that tells the shop's web pages of it. */
const COOKIE_NAMES = [
  ['2p_affiliate_id', '2p_affiliate_id'],
  ['2p_click_token', '2p_click_token'],
  ['cjevent', CJ_EVENT_COOKIE],
] as const;

export function getSearchParams(url: string) {
  const query = url.split('#')[0]?.split('?').slice(1).join('?') ?? '';
  return new URLSearchParams(query);
}

/** The click counter makes the newest click win over the cookies of older ones. */
function takeVersion(value: string) {
  const { setCJEventServer, version, incrementVersion } = useAppsflyerStore.getState();
  setCJEventServer(value);
  incrementVersion();
  return String(version + 1);
}

export async function handleUrlParams(url: string) {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) return;
  const params = getSearchParams(url);
  const writes = COOKIE_NAMES.flatMap(([parameter, name]) => {
    const value = params.get(parameter);
    if (!value) return [];
    const cookie = createCookie(name, value, name === CJ_EVENT_COOKIE ? takeVersion(value) : undefined);
    return cookieJar.set(publicShopUrl, cookie).catch(Logger.sentry.captureException);
  });
  await Promise.all(writes);
}
