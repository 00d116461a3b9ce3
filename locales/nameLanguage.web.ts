import { dayjs } from 'core-utils';

/**
 * Browsers read aloud, break words and write capitals by the page's language: Greek ones have no accents. The dates know
 * its real name, where a shop says "at" or "se".
 */
export const nameLanguage = () => {
  document.documentElement.lang = dayjs.locale();
};
