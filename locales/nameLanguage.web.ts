/** Browsers read aloud, break words and write capitals by the page's language: Greek ones have no accents. */
export const nameLanguage = (language: string) => {
  document.documentElement.lang = language;
};
