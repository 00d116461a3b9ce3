import { cookieJar, createAffiliateCookie, createCookie, isClickId } from 'core-services';
import { useAppsflyerStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

/** Affiliate parameters of a link, which the shop's web pages learn through cookies. */
const PARAMETERS = ['2p_affiliate_id', '2p_click_token', 'cjevent'];

export function getSearchParams(url: string) {
  const query = url.split('#')[0]?.split('?').slice(1).join('?') ?? '';
  return new URLSearchParams(query);
}

function toCookie(parameter: string, value: string) {
  if (parameter !== 'cjevent') return createCookie(parameter, value);
  useAppsflyerStore.getState().setCJEventServer(value);
  return createAffiliateCookie(value);
}

export async function handleUrlParams(url: string) {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) return;
  const params = getSearchParams(url);
  const writes = PARAMETERS.map((parameter) => {
    const value = params.get(parameter);
    if (!isClickId(value)) return undefined;
    return cookieJar.set(publicShopUrl, toCookie(parameter, value)).catch(Logger.sentry.captureException);
  });
  await Promise.all(writes);
}
