import type { ShopDataFragment } from 'core-api';

import type { Context } from '../context';
import type { CountryShop } from '../data/shops';

/** Country shops whose texts differ from those of their language; the app has a table under the shop's own code. */
const OWN_TABLES = ['at', 'en-uk', 'en-us'];

/** The app finds a shop's endpoint below `url`, so that must end with a slash. */
export const shopRecord = ({ origin, house }: Context, shop: CountryShop): ShopDataFragment => ({
  id: shop.id,
  name: shop.name,
  url: `${origin}/${shop.code}/`,
  site: `${house}-${shop.code}`,
  language: OWN_TABLES.includes(shop.code) ? shop.code : shop.language,
  currency: shop.currency.code,
  countryName: shop.countryName,
});
