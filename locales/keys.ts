import { Config } from 'core-config';

import type { TextKey } from './resources';

type BrandedKey = {
  [Key in TextKey]: Key extends `${infer Base}.trovana` ? (`${Base}.lumisse` extends TextKey ? Base : never) : never;
}[TextKey];

/** The running brand's text of a pair: "screens.home.outfits" gives "screens.home.outfits.trovana" or ".lumisse". */
export const keyByProject = <Key extends BrandedKey>(key: Key) => `${key}.${Config.APP}` as const;

/**
 * The one plural rule for all languages. Every table fills its four rows with the forms that its language needs:
 * t(`screens.giftGuide.days_${getPluralKey(days)}`, { count: days })
 */
export function getPluralKey(count?: number) {
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  return count !== undefined && count >= 2 && count <= 4 ? 'two' : 'other';
}

/**
 * The row that the library picks by itself, for keys with a "_plural" row: t('screens.productDetail.availableSizes', { count }).
 * The Czech table has the form for two to four beside it, the others that for one. The library's own rules need data that
 * phones lack.
 */
export const getPluralSuffix = (language: string, count: number) =>
  count >= 1 && count <= (language.startsWith('cs') ? 4 : 1) ? '' : '_plural';
