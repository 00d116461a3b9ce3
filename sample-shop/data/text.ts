/** The languages that the shop's own texts are written in; every other country shop reads the English ones. */
export const LANGUAGES = ['en', 'cs', 'de', 'sk'] as const;
export type Language = (typeof LANGUAGES)[number];

export type Text = Readonly<Record<Language, string>>;

export const text = (en: string, cs: string, de: string, sk: string): Text => ({ en, cs, de, sk });

/** Names that are the same everywhere. */
export const same = (value: string): Text => text(value, value, value, value);

const isLanguage = (language: string): language is Language => LANGUAGES.some((known) => known === language);

export const textIn = (language: string, value: Text) => value[isLanguage(language) ? language : 'en'];
