import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import 'dayjs/locale/bg';
import 'dayjs/locale/cs';
import 'dayjs/locale/da';
import 'dayjs/locale/de';
import 'dayjs/locale/de-at';
import 'dayjs/locale/el';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/en-ie';
import 'dayjs/locale/es';
import 'dayjs/locale/et';
import 'dayjs/locale/fi';
import 'dayjs/locale/fr';
import 'dayjs/locale/hr';
import 'dayjs/locale/hu';
import 'dayjs/locale/it';
import 'dayjs/locale/lt';
import 'dayjs/locale/lv';
import 'dayjs/locale/nb';
import 'dayjs/locale/nl';
import 'dayjs/locale/pl';
import 'dayjs/locale/pt';
import 'dayjs/locale/ro';
import 'dayjs/locale/ru';
import 'dayjs/locale/sk';
import 'dayjs/locale/sl';
import 'dayjs/locale/sv';
import 'dayjs/locale/uk';

dayjs.extend(duration);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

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
  return name in dayjs.Ls ? name : undefined;
};

/** Follows the app's language: a shop's code such as "at", or a device's tag such as "cs-CZ". */
export function setDateLocale(language: string) {
  const code = language.toLowerCase();
  dayjs.locale(findLocale(code) ?? findLocale(code.split('-')[0] ?? '') ?? 'en-gb');
}

export { dayjs };
