import { Routes } from 'core-routes';
import { isSecretName } from 'core-utils';

import { isShopAddress } from './shopAddress';

/** The navigation's own words: as parameters they would open other screens than the path names. */
const NAVIGATION_WORDS = ['screen', 'params', 'state', 'initial', 'path', 'merge', 'pop'];

/** The wallet sends its shoppers back with the payment's token and the address of the shop's page for the order. */
const isWalletReturn = (name: string, value: string) =>
  name === 'token' || (name === 'return_uri' && isShopAddress(value));

const isAddress = (value: string) => /^\s*([a-z][a-z\d+.-]*:\S|\/\/)/i.test(value);

/** "false" would count as true. */
const readTruth = (value: string) => (value === 'true' || value === 'false' ? value === 'true' : value);

/**
 * What a link's query says to the screen that it opens. Anybody can write a link, so it brings wishes and ids, never a
 * secret (a key, a sign-in, somebody's data) or an address to load: those come from the server.
 */
export function readLinkParameters(screen: string, query: string) {
  const entries = [...new URLSearchParams(query.split('#')[0])].filter(([name, value]) => {
    if (NAVIGATION_WORDS.includes(name)) return false;
    if (screen === Routes.CART_ORDER_PAYPAL_CHECKOUT && isWalletReturn(name, value)) return true;
    return !isSecretName(name) && !isAddress(value);
  });
  return Object.fromEntries(entries.map(([name, value]) => [name, readTruth(value)]));
}
