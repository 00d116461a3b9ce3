import { useAppsflyerStore } from 'core-stores';
import { isString } from 'core-utils';

import { cookieJar } from './cookiesSdk';
import { createCookie } from './createCookie';

/** Tells the shop at `address` which affiliate's link led the shopper here, if one did. */
export async function setAffiliateCookie(address?: string | null) {
  const { params, version, incrementVersion } = useAppsflyerStore.getState();
  const clickId = params?.deep_link_sub10;
  if (!isString(clickId) || !isString(address)) return;
  try {
    // Not awaited here: a second write in a row already has to see the next version.
    return cookieJar.set(address, createCookie('cjeventServer', clickId, String(version + 1)));
  } finally {
    incrementVersion();
  }
}
