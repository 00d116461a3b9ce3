import { useAppsflyerStore } from 'core-stores';
import { isString } from 'core-utils';

import { cookieJar } from './cookiesSdk';
import { createCookie } from './createCookie';

/** Tells the shop's web pages whose link led the shopper here. Each is newer than all before it, so the last one wins. */
export function createAffiliateCookie(clickId: string) {
  const { version, incrementVersion } = useAppsflyerStore.getState();
  incrementVersion();
  return createCookie('cjeventServer', clickId, String(version + 1));
}

/** Tells the shop at `address` which affiliate's link led to the install, if one did. */
export async function setAffiliateCookie(address?: string | null) {
  const clickId = useAppsflyerStore.getState().params?.deep_link_sub10;
  if (isString(clickId) && isString(address)) await cookieJar.set(address, createAffiliateCookie(clickId));
}
