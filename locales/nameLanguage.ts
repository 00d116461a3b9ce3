/** Phones take the language from their own settings. */
export const nameLanguage = () => undefined;
