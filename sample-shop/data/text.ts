/** The languages that the shop's own texts are written in; every other country shop reads the English ones. */
export const LANGUAGES = ['en', 'cs', 'de', 'sk'] as const;
export type Language = (typeof LANGUAGES)[number];

export type Text = Readonly<Record<Language, string>>;

/** The English words are enough: they stand in wherever a translation is left out. */
export const text = (en: string, cs = en, de = en, sk = en): Text => ({ en, cs, de, sk });

const isLanguage = (language: string): language is Language => LANGUAGES.some((known) => known === language);

export const textIn = (language: string, value: Text) => value[isLanguage(language) ? language : 'en'];
