const COUNTRIES = [
  'at',
  'be',
  'bg',
  'ch',
  'cy',
  'cz',
  'de',
  'dk',
  'ee',
  'es',
  'eu',
  'fi',
  'fr',
  'gr',
  'hr',
  'hu',
  'ie',
  'it',
  'lt',
  'lu',
  'lv',
  'nl',
  'no',
  'pl',
  'pt',
  'ro',
  'se',
  'si',
  'sk',
  'uk',
];
const SHORT_FORM_COUNTRIES = ['cz'];

/** The site of limited releases has a plain address: links to it carry no "www.". */
export const RELEASES_DOMAIN = 'releases.trovana.example';

export const DOMAINS = {
  trovana: [
    ...COUNTRIES.map((country) => `trovana-${country}.example`),
    ...SHORT_FORM_COUNTRIES.map((country) => `trvn-${country}.example`),
    RELEASES_DOMAIN,
  ],
  lumisse: COUNTRIES.map((country) => `lumisse-${country}.example`),
};
