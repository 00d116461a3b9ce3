import { featuresOf, latestAppVersion } from '../data/features';
import { type CountryShop, shops as countryShops, servedCountries } from '../data/shops';
import { refuse } from '../errors';
import { screenOf } from '../links';
import { shopRecord } from '../records/shop';
import type { Resolvers } from './index';

/** The country shops for a phone's locale: those of its region, narrowed down by its language where there are several. */
function suggestedFor(locale: string): CountryShop[] {
  const { language, region } = new Intl.Locale(locale);
  if (!region) return countryShops.filter((shop) => shop.language === language);
  const own = countryShops.filter((shop) => shop.isoCode === region);
  const near = own.length > 0 ? own : countryShops.filter((shop) => servedCountries(shop).includes(region));
  const spoken = near.filter((shop) => shop.language === language);
  return spoken.length > 0 ? spoken : near;
}

function readLocale(locale: string | null | undefined) {
  try {
    return suggestedFor(locale?.replace('_', '-') ?? '');
  } catch {
    return [];
  }
}

/** Announced to shoppers before it opens, so it has no address yet. */
const OPENING_SOON = {
  id: '11',
  name: 'Lietuva',
  url: null,
  site: null,
  language: 'lt',
  currency: 'EUR',
  countryName: 'Lietuva',
};

export const shops: Resolvers = {
  Query: {
    configuration: (_, __, { shop }) => ({ latestMobileAppVersion: latestAppVersion(shop.code) }),
    activeFeatures: (_, __, { shop }) => featuresOf(shop.code),
    availableShops: (_, { language }: { language?: string | null }, context) => {
      const suggested = readLocale(language);
      return [
        ...countryShops.map((shop) => ({ suggested: suggested.includes(shop), shop: shopRecord(context, shop) })),
        { suggested: false, shop: OPENING_SOON },
      ];
    },
    detectDeeplinkRedirect: (_, { url }: { url?: string | null }) => {
      try {
        return screenOf(url ?? '');
      } catch {
        throw refuse('This is no web address');
      }
    },
  },
};
