import { useAppsflyerStore } from 'core-stores';

import { cookieJar } from './cookiesSdk';
import { createCookie } from './createCookie';

/**
 * Anybody can write a link, and its ids stay for a year. Servers refuse whoever sends them too long cookies, so what is
 * longer than any real id would shut its reader out.
 */
export const isClickId = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && value.length <= 200;

/** Tells the shop's web pages whose link led the shopper here. Each is newer than all before it, so the last one wins. */
export function createAffiliateCookie(clickId: string) {
  const { version, incrementVersion } = useAppsflyerStore.getState();
  incrementVersion();
  return createCookie('cjeventServer', clickId, String(version + 1));
}

/** Tells the shop at `address` which affiliate's link led to the install, if one did. */
export async function setAffiliateCookie(address?: string | null) {
  const clickId = useAppsflyerStore.getState().params?.deep_link_sub10;
  if (address && isClickId(clickId)) await cookieJar.set(address, createAffiliateCookie(clickId));
}
