import type en from './en.json';

/** A key of the English table. Other keys do not compile. */
export type TextKey = keyof typeof en;

/** The shops' language codes. Not all are ISO codes: "at" is Austrian German, "se" an older Swedish, "uk" Ukrainian. */
export const localizationLanguages = {
  AT: 'at',
  BG: 'bg',
  CS: 'cs',
  DA: 'da',
  DE: 'de',
  EN: 'en',
  EN_IE: 'en-ie',
  EN_UK: 'en-uk',
  EN_US: 'en-us',
  ES: 'es',
  ET: 'et',
  FI: 'fi',
  FR: 'fr',
  GR: 'el',
  HR: 'hr',
  HU: 'hu',
  IT: 'it',
  LT: 'lt',
  LV: 'lv',
  NL: 'nl',
  NO: 'no',
  PL: 'pl',
  PT: 'pt',
  RO: 'ro',
  RU: 'ru',
  SE: 'se',
  SK: 'sk',
  SL: 'sl',
  SV: 'sv',
  UK: 'uk',
} as const;

export type LanguageCode = (typeof localizationLanguages)[keyof typeof localizationLanguages];

type Table = Partial<Record<TextKey, string>>;

/** All tables are part of the app, but only those that are read cost a start any time. */
const table = (read: () => Table) => ({
  get translation() {
    return read();
  },
});

export const resources: Record<LanguageCode, { readonly translation: Table }> = {
  at: table(() => require('./at.json')),
  bg: table(() => require('./bg.json')),
  cs: table(() => require('./cs.json')),
  da: table(() => require('./da.json')),
  de: table(() => require('./de.json')),
  el: table(() => require('./el.json')),
  en: table(() => require('./en.json')),
  'en-ie': table(() => require('./en-ie.json')),
  'en-uk': table(() => require('./en-uk.json')),
  'en-us': table(() => require('./en-uk.json')),
  es: table(() => require('./es.json')),
  et: table(() => require('./et.json')),
  fi: table(() => require('./fi.json')),
  fr: table(() => require('./fr.json')),
  hr: table(() => require('./hr.json')),
  hu: table(() => require('./hu.json')),
  it: table(() => require('./it.json')),
  lt: table(() => require('./lt.json')),
  lv: table(() => require('./lv.json')),
  nl: table(() => require('./nl.json')),
  no: table(() => require('./no.json')),
  pl: table(() => require('./pl.json')),
  pt: table(() => require('./pt.json')),
  ro: table(() => require('./ro.json')),
  ru: table(() => require('./ru.json')),
  se: table(() => require('./se.json')),
  sk: table(() => require('./sk.json')),
  sl: table(() => require('./sl.json')),
  sv: table(() => require('./sv.json')),
  uk: table(() => require('./uk.json')),
};
