import at from './at.json';
import bg from './bg.json';
import cs from './cs.json';
import da from './da.json';
import de from './de.json';
import el from './el.json';
import en from './en.json';
import enIe from './en-ie.json';
import enUk from './en-uk.json';
import es from './es.json';
import et from './et.json';
import fi from './fi.json';
import fr from './fr.json';
import hr from './hr.json';
import hu from './hu.json';
import it from './it.json';
import lt from './lt.json';
import lv from './lv.json';
import nl from './nl.json';
import no from './no.json';
import pl from './pl.json';
import pt from './pt.json';
import ro from './ro.json';
import ru from './ru.json';
import se from './se.json';
import sk from './sk.json';
import sl from './sl.json';
import sv from './sv.json';
import uk from './uk.json';

/** A key of the English table. Other keys do not compile. */
export type TextKey = keyof typeof en;

/** The shops' language codes. Not all are ISO codes: "at" is Austrian German, "se" an older Swedish, "uk" Ukrainian. */
export const localizationLanguages = {
  AT: 'at',
  BG: 'bg',
  CS: 'cs',
  DA: 'da',
  DE: 'de',
  EN: 'en',
  EN_IE: 'en-ie',
  EN_UK: 'en-uk',
  EN_US: 'en-us',
  ES: 'es',
  ET: 'et',
  FI: 'fi',
  FR: 'fr',
  GR: 'el',
  HR: 'hr',
  HU: 'hu',
  IT: 'it',
  LT: 'lt',
  LV: 'lv',
  NL: 'nl',
  NO: 'no',
  PL: 'pl',
  PT: 'pt',
  RO: 'ro',
  RU: 'ru',
  SE: 'se',
  SK: 'sk',
  SL: 'sl',
  SV: 'sv',
  UK: 'uk',
} as const;

export type LanguageCode = (typeof localizationLanguages)[keyof typeof localizationLanguages];

export const resources: Record<LanguageCode, { translation: Partial<Record<TextKey, string>> }> = {
  at: { translation: at },
  bg: { translation: bg },
  cs: { translation: cs },
  da: { translation: da },
  de: { translation: de },
  el: { translation: el },
  en: { translation: en },
  'en-ie': { translation: enIe },
  'en-uk': { translation: enUk },
  'en-us': { translation: { ...enUk } },
  es: { translation: es },
  et: { translation: et },
  fi: { translation: fi },
  fr: { translation: fr },
  hr: { translation: hr },
  hu: { translation: hu },
  it: { translation: it },
  lt: { translation: lt },
  lv: { translation: lv },
  nl: { translation: nl },
  no: { translation: no },
  pl: { translation: pl },
  pt: { translation: pt },
  ro: { translation: ro },
  ru: { translation: ru },
  se: { translation: se },
  sk: { translation: sk },
  sl: { translation: sl },
  sv: { translation: sv },
  uk: { translation: uk },
};
