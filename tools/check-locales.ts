/**
 * Checks the translation tables. For developers, translators and the build.
 *
 *   npm run check:locales                  all tables
 *   npm run check:locales cs sk            these tables only
 *   npm run check:locales -- --release     a text that isn't translated yet is a fault
 *
 * A new text needs its row in locales/en.json alone. Until a table has it as well, its language shows the English one.
 *
 * How to translate, say into Czech:
 * 1. Give locales/cs.json the texts that the check misses, in the order of locales/en.json. Keep the names in braces
 *    ({count}) and the tags (<bold>…</bold>); put them where your language wants them.
 * 2. Run `npm run check:locales cs -- --release` until it has nothing to say. Each fault names the key, the English text
 *    and yours.
 *
 * A new language also needs its code and its table in locales/resources.ts.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { formatForeignerDate } from '../packages/core-utils/src/formatForeignerDate';

type Table = Record<string, string>;

interface Rules {
  /** The last text of its own. Those after it stay English. */
  lastKey?: string;
  /** This text has a blank at its end. */
  endsWithBlank?: string;
  /** Signs that the language does without. */
  neverUses?: string;
  /** Signs that have a blank before them. */
  blankBefore?: string;
}

const RULES: Record<string, Rules> = {
  'en-ie': {
    lastKey: 'screens.mySizes.other',
    endsWithBlank: 'screens.notificationReminder.scratchCard.tapNotified',
  },
  se: { lastKey: 'screens.mySizes.other' },
  fr: { blankBefore: '?!:' },
  // Turkish letters, which look like the Romanian ones.
  ro: { neverUses: 'şţŞŢ' },
};

interface Fault {
  key: string;
  what: string;
  text?: string;
}

const LOCALES = join(__dirname, '../locales');
const read = (code: string): Table => JSON.parse(readFileSync(join(LOCALES, `${code}.json`), 'utf8'));

const english = read('en');
const keys = Object.keys(english);

/** Names in braces and tags, sorted: word order is the translator's. */
const marks = (text: string) => (text.match(/\{[^}]*\}?|<[^>]*>?/g) ?? []).sort().join(' ');
/** What a text begins and ends with, where that is a blank or a line break. */
const edges = (text: string) => JSON.stringify([/^\s*/.exec(text)?.[0], /\s*$/.exec(text)?.[0]]);
const NO_EDGES = edges('');

const findMissing = (table: Table, { lastKey = keys.at(-1) ?? '' }: Rules) =>
  keys.slice(0, keys.indexOf(lastKey) + 1).filter((key) => !(key in table));

/** A count whose rows are partly translated would change its language with the number. */
const getPluralGroup = (key: string) => key.replace(/_(?:zero|one|two|other|plural)$/, '');
const isHalfPlural = (key: string, table: Table) =>
  Object.keys(table).some((other) => getPluralGroup(other) === getPluralGroup(key));

function checkKeys(table: Table): Fault[] {
  const found = Object.keys(table);
  const strangers = found.filter((key) => !(key in english));
  if (strangers.length > 0) return strangers.map((key) => ({ key, what: 'does not belong into this table' }));
  const wanted = keys.filter((key) => key in table);
  const astray = wanted.findIndex((key, index) => key !== found[index]);
  const key = wanted[astray];
  return key ? [{ key, what: `stands out of order: "${found[astray]}" is in its place` }] : [];
}

function checkText(key: string, text: string, rules: Rules): string[] {
  const base = english[key] ?? '';
  const faults: string[] = [];
  if (!text.trim()) return ['is empty'];

  if (marks(text) !== marks(base)) faults.push(`needs exactly these marks: ${marks(base) || 'none'}`);
  if (/<bold>/.test(base) && !/<bold>\{\w+\}<\/bold>/.test(text)) faults.push('needs <bold>…</bold> around the value');

  const trimmed = rules.endsWithBlank === key ? text.trimEnd() : text;
  if (![NO_EDGES, edges(base)].includes(edges(trimmed))) faults.push('begins or ends with a blank');
  if (/ {2}|\t| \n|\n /.test(text.trim())) faults.push('has blanks too many inside');
  if (/[\u00a0\u2007\u202f]/.test(text)) faults.push('has a no-break blank: use a plain one');
  if (text !== text.normalize('NFC')) faults.push('has letters put together from two signs: use the single ones');

  const signs = [...(rules.neverUses ?? '')].filter((sign) => text.includes(sign));
  if (signs.length > 0) faults.push(`has signs that this language does without: ${signs.join(' ')}`);
  if (rules.blankBefore && text !== base && new RegExp(`[^\\s${rules.blankBefore}][${rules.blankBefore}]`).test(text)) {
    faults.push(`needs a blank before each of ${rules.blankBefore}`);
  }
  if (key === 'dateTime.format.date' && !/^DD([./-])MM\1YYYY$/.test(formatForeignerDate(text))) {
    faults.push('must have day, month and year, in this order, with one sign between them');
  }
  return faults;
}

const known = readdirSync(LOCALES)
  .filter((file) => file.endsWith('.json'))
  .map((file) => basename(file, '.json'));
const words = process.argv.slice(2);
const isRelease = words.includes('--release');
const asked = words.filter((word) => word !== '--release');
const unknown = asked.filter((code) => !existsSync(join(LOCALES, `${code}.json`)));
if (unknown.length > 0) {
  console.error(`No such table: ${unknown.join(', ')}. There are ${known.join(', ')}.`);
  process.exit(2);
}

let faultCount = 0;
for (const code of asked.length > 0 ? asked : known) {
  const table = read(code);
  const rules = RULES[code] ?? {};
  const missing = findMissing(table, rules);
  const isFault = (key: string) => isRelease || isHalfPlural(key, table);
  const faults: Fault[] = [
    ...missing.filter(isFault).map((key) => ({ key, what: 'is missing' })),
    ...checkKeys(table),
    ...Object.entries(table).flatMap(([key, text]) => checkText(key, text, rules).map((what) => ({ key, what, text }))),
  ];
  const notes = missing.filter((key) => !isFault(key));
  faultCount += faults.length;
  console.log(
    `${code}: ${faults.length === 0 ? 'good' : `${faults.length} to mend`}`,
    ...(notes.length > 0 ? [`(still in English: ${notes.join(', ')})`] : []),
  );
  for (const { key, what, text } of faults) {
    console.log(`\n  ${code} ${key}\n    ${what}`);
    if (key in english) console.log(`    English: ${JSON.stringify(english[key])}`);
    if (text !== undefined) console.log(`    ${code.padEnd(7)}: ${JSON.stringify(text)}`);
  }
  if (faults.length > 0) console.log('');
}
process.exitCode = faultCount > 0 ? 1 : 0;
