import { getLocales } from 'expo-localization';

/** The phone's language as a tag such as "de-AT". */
export const getDeviceLocale = () => getLocales()[0]?.languageTag ?? 'en';

/** The two-letter code of the country that the phone is set to. */
export const getDeviceRegion = () => getLocales()[0]?.regionCode ?? undefined;
