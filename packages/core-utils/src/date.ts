import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(duration);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

/** Only the app's own language is loaded. */
const LOCALES: Record<string, () => unknown> = {
  bg: () => require('dayjs/locale/bg'),
  cs: () => require('dayjs/locale/cs'),
  da: () => require('dayjs/locale/da'),
  de: () => require('dayjs/locale/de'),
  'de-at': () => require('dayjs/locale/de-at'),
  el: () => require('dayjs/locale/el'),
  'en-gb': () => require('dayjs/locale/en-gb'),
  'en-ie': () => require('dayjs/locale/en-ie'),
  es: () => require('dayjs/locale/es'),
  et: () => require('dayjs/locale/et'),
  fi: () => require('dayjs/locale/fi'),
  fr: () => require('dayjs/locale/fr'),
  hr: () => require('dayjs/locale/hr'),
  hu: () => require('dayjs/locale/hu'),
  it: () => require('dayjs/locale/it'),
  lt: () => require('dayjs/locale/lt'),
  lv: () => require('dayjs/locale/lv'),
  nb: () => require('dayjs/locale/nb'),
  nl: () => require('dayjs/locale/nl'),
  pl: () => require('dayjs/locale/pl'),
  pt: () => require('dayjs/locale/pt'),
  ro: () => require('dayjs/locale/ro'),
  ru: () => require('dayjs/locale/ru'),
  sk: () => require('dayjs/locale/sk'),
  sl: () => require('dayjs/locale/sl'),
  sv: () => require('dayjs/locale/sv'),
  uk: () => require('dayjs/locale/uk'),
};

/** Languages of the shops whose date locale has another name. The library's plain "en" writes American dates. */
const LOCALE_NAMES: Record<string, string> = {
  at: 'de-at',
  en: 'en-gb',
  'en-uk': 'en-gb',
  'en-us': 'en',
  nn: 'nb',
  no: 'nb',
  se: 'sv',
};

const findLocale = (language: string) => {
  const name = LOCALE_NAMES[language] ?? language;
  LOCALES[name]?.();
  return name in dayjs.Ls ? name : undefined;
};

/** Follows the app's language: a shop's code such as "at", or a device's tag such as "cs-CZ". */
export function setDateLocale(language: string) {
  const code = language.toLowerCase();
  dayjs.locale(findLocale(code) ?? findLocale(code.split('-')[0] ?? '') ?? findLocale('en-gb'));
}

/** Whole days on the calendar, none for a day that has passed. */
export const daysUntil = (date?: string | null) =>
  date ? Math.max(0, dayjs(date).startOf('day').diff(dayjs().startOf('day'), 'day')) : 0;

export { dayjs };
