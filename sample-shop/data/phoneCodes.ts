/** Dial codes by country. Two countries share +1, and Kosovo has no flag among the pictures. */
export const DIAL_CODES: Record<string, string> = {
  AT: '+43',
  AS: '+1684',
  BE: '+32',
  BG: '+359',
  CA: '+1',
  CH: '+41',
  CZ: '+420',
  DE: '+49',
  DK: '+45',
  EE: '+372',
  ES: '+34',
  FI: '+358',
  FR: '+33',
  GB: '+44',
  GR: '+30',
  HR: '+385',
  HU: '+36',
  IE: '+353',
  IM: '+44',
  IT: '+39',
  LT: '+370',
  LU: '+352',
  LV: '+371',
  NL: '+31',
  NO: '+47',
  PL: '+48',
  PT: '+351',
  RO: '+40',
  SE: '+46',
  SI: '+386',
  SK: '+421',
  UA: '+380',
  US: '+1',
  XK: '+383',
};

/** The longest code that a full number begins with. */
export const dialCodeOf = (phone: string) =>
  Object.values(DIAL_CODES)
    .filter((code) => phone.startsWith(code))
    .sort((one, other) => other.length - one.length)[0];
