const TOKENS = ['DD', 'MM', 'YYYY'];

/**
 * Turns a date pattern from a translation table ("TT.MM.JJJJ", "JJ/MM/AAAA", "ДД.ММ.ГГГГ") into the date library's.
 * The parts are read by their place, day, month and year: the letter J alone is a year in German and a day in French.
 */
export function formatForeignerDate(pattern: string) {
  let part = 0;
  return pattern.replace(/[^\s./-]+/g, (letters) => TOKENS[part++] ?? letters);
}
