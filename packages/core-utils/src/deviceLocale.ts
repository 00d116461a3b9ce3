import { getLocales } from 'expo-localization';

/** The phone's language as a tag such as "de-AT". */
export const getDeviceLocale = () => getLocales()[0]?.languageTag ?? 'en';
