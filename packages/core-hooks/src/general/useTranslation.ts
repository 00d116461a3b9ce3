import type { TextKey } from 'locales';
import { useTranslation as useLibraryTranslation } from 'react-i18next';

type Translation = {
  /** The text of a key in the current language, with the values in place of the names in braces. */
  t: (key: TextKey, values?: Record<string, string | number | undefined>) => string;
};

/** The component draws again when the language changes. */
export const useTranslation: () => Translation = () => useLibraryTranslation();
