/*
 * Names countries through Intl.DisplayNames, with one instance kept per language for the life of
 * the module.
 */
import type { CountryShop } from '../data/shops';

const names = new Map<string, Intl.DisplayNames>();

/** A country's name in the shop's language. */
export function countryName({ language }: CountryShop, isoCode: string) {
  let inLanguage = names.get(language);
  if (!inLanguage) {
    inLanguage = new Intl.DisplayNames([language, 'en'], { type: 'region' });
    names.set(language, inLanguage);
  }
  // The pattern is tested first because DisplayNames throws a RangeError for a malformed region
  // code; such a code is returned unchanged.
  return /^[A-Z]{2}$/.test(isoCode) ? (inLanguage.of(isoCode) ?? isoCode) : isoCode;
}
