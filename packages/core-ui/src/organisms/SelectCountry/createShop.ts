import type { ShopDataFragment } from 'core-api';
import { Config } from 'core-config';
import type { ShopRecord } from 'core-stores';
import { createApiUrl } from 'core-utils';

type Complete = 'currency' | 'id' | 'language' | 'name' | 'site' | 'url';

/** A shop that the app can move to. */
export type ValidShop = ShopDataFragment & { [Field in Complete]: string };

const COMPLETE: Complete[] = ['currency', 'id', 'language', 'name', 'site', 'url'];

export const isValidShop = (shop?: ShopDataFragment | null): shop is ValidShop =>
  COMPLETE.every((field) => typeof shop?.[field] === 'string');

/** What the app remembers of a shop that the server tells about. */
export const createShop = ({ countryName, currency, id, language, name, site, url }: ShopDataFragment): ShopRecord => ({
  countryName,
  currency,
  id,
  language,
  name,
  publicShopUrl: url,
  shopUrl: url ? createApiUrl(url) : null,
  site,
});

/** Stands for no chosen shop. */
export const SHOP_FALLBACK: ShopRecord = {
  countryName: null,
  currency: null,
  id: null,
  language: null,
  name: null,
  publicShopUrl: Config.PUBLIC_URL,
  shopUrl: Config.API_URL,
  site: null,
};
