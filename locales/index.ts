import { setDateLocale } from 'core-utils';
import i18n from 'i18next';
import { initReactI18next } from 'react-i18next';

import { getPluralSuffix } from './keys';
import { nameLanguage } from './nameLanguage';
import { localizationLanguages, resources } from './resources';

export { getPluralKey, keyByProject } from './keys';
export { type LanguageCode, localizationLanguages, resources, type TextKey } from './resources';

export const lng = localizationLanguages.EN;
export const fallbackLng = localizationLanguages.EN;

/**
 * Further names of three tables. The library looks for "en-uk" under its canonical name "en-gb", and phones call
 * Norwegian by the names of its two written forms.
 */
const aliases = { 'en-gb': resources['en-uk'], nb: resources.no, nn: resources.no };

i18n.on('languageChanged', setDateLocale);
i18n.on('languageChanged', nameLanguage);
i18n.use(initReactI18next).init({
  resources: { ...resources, ...aliases },
  lng,
  fallbackLng,
  // "cs-CZ", as a phone says it, is looked up as "cs-cz" and then as "cs".
  lowerCaseLng: true,
  initAsync: false,
  keySeparator: false,
  nsSeparator: false,
  pluralSeparator: '_',
  // Texts are drawn by text elements, which show "&amp;" as it stands.
  interpolation: { prefix: '{', suffix: '}', escapeValue: false },
});
i18n.services.pluralResolver.getSuffix = getPluralSuffix;

export default i18n;
export { i18n };
