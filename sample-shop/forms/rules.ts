import { text } from '../data/text';

/** What a value must look like. The forms carry these rules to the app, and the operations apply them again. */
export interface Rule {
  pattern: string;
  message: ReturnType<typeof text>;
}

export const REQUIRED = text(
  'Please fill this in',
  'Vyplňte prosím toto pole',
  'Bitte ausfüllen',
  'Vyplňte prosím toto pole',
);

export const TOO_LONG = text('This is too long', 'Text je příliš dlouhý', 'Das ist zu lang', 'Text je príliš dlhý');

export const EMAIL: Rule = {
  pattern: '^[^\\s@]+@[^\\s@]+\\.[^\\s@]{2,}$',
  message: text(
    'This doesn’t look like an e-mail address',
    'Tohle nevypadá jako e-mailová adresa',
    'Das sieht nicht nach einer E-Mail-Adresse aus',
    'Toto nevyzerá ako e-mailová adresa',
  ),
};

export const PASSWORD: Rule = {
  pattern: '^[\\s\\S]{5,}$',
  message: text(
    'Use at least 5 characters',
    'Použijte alespoň 5 znaků',
    'Verwende mindestens 5 Zeichen',
    'Použite aspoň 5 znakov',
  ),
};

/** Without the dial code, which the forms hold apart. */
export const PHONE: Rule = {
  pattern: '^[0-9 ]{6,14}$',
  message: text(
    'Check the phone number',
    'Zkontrolujte telefonní číslo',
    'Prüfe die Telefonnummer',
    'Skontrolujte telefónne číslo',
  ),
};

export const FULL_PHONE: Rule = { ...PHONE, pattern: '^\\+[0-9][0-9 ]{7,17}$' };

/** Dutch couriers ring the bell: an address there is saved without a phone number, too. */
export const isPhoneOptional = (countryIsoCode: string) => countryIsoCode === 'NL';

const FIVE_DIGITS = '^[0-9]{3} ?[0-9]{2}$';
const POSTCODES: Record<string, string> = {
  CZ: FIVE_DIGITS,
  SK: FIVE_DIGITS,
  GR: FIVE_DIGITS,
  SE: FIVE_DIGITS,
  AT: '^[0-9]{4}$',
  BE: '^[0-9]{4}$',
  BG: '^[0-9]{4}$',
  CH: '^[0-9]{4}$',
  DK: '^[0-9]{4}$',
  HU: '^[0-9]{4}$',
  LU: '^[0-9]{4}$',
  NO: '^[0-9]{4}$',
  SI: '^[0-9]{4}$',
  CA: '^[A-Za-z][0-9][A-Za-z] ?[0-9][A-Za-z][0-9]$',
  GB: '^[A-Za-z]{1,2}[0-9][0-9A-Za-z]? ?[0-9][A-Za-z]{2}$',
  IE: '^[A-Za-z][0-9][0-9Ww] ?[0-9A-Za-z]{4}$',
  IM: '^[Ii][Mm][0-9] ?[0-9][A-Za-z]{2}$',
  NL: '^[0-9]{4} ?[A-Za-z]{2}$',
  PL: '^[0-9]{2}-?[0-9]{3}$',
  RO: '^[0-9]{6}$',
};

/** What a postcode looks like in any of these countries. */
export const postcodeOf = (...countries: string[]): Rule => ({
  pattern: countries.map((isoCode) => POSTCODES[isoCode] ?? '^[0-9]{5}$').join('|'),
  message: text('Check the postcode', 'Zkontrolujte PSČ', 'Prüfe die Postleitzahl', 'Skontrolujte PSČ'),
});

export const keeps = (rule: Rule, value: string) => new RegExp(rule.pattern).test(value.trim());
