import { Config } from 'core-config';

/**
 * A plain web address. Names before an "@", backslashes and letters of other alphabets are read in different ways by
 * different phones, so an address that has them before its path belongs to nobody.
 */
const ADDRESS = /^(https?):\/\/([a-z\d.-]+)(:\d+)?(?=[/?#]|$)/i;

const readSite = (address: string) => ADDRESS.exec(address)?.[0].toLowerCase();

/** Whether a page is of the same site as another. */
export function isSameSite(address: string, other: string) {
  const site = readSite(address);
  return site !== undefined && site === readSite(other);
}

/** Whether a page is the shop's own: only there may it learn the phone's position or say that an order was paid. */
export function isShopAddress(address: unknown) {
  const [site, protocol, name = ''] = ADDRESS.exec(typeof address === 'string' ? address : '') ?? [];
  if (!site) return false;
  // The sample shop, which serves development and tests.
  if (!Config.IS_PRODUCTION && site.toLowerCase() === readSite(Config.PUBLIC_URL)) return true;
  const host = name.toLowerCase();
  return (
    protocol?.toLowerCase() === 'https' &&
    Config.DOMAINS.some((domain) => host === domain || host.endsWith(`.${domain}`))
  );
}
