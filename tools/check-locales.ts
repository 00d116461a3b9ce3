/**
 * Checks the translation tables. For translators and for the build.
 *
 *   npm run check:locales            all tables
 *   npm run check:locales cs sk      these tables only
 *
 * How to write a table, say Czech:
 * 1. Copy locales/en.json to locales/cs.json and translate the texts. Keep every key, and keep the keys in their order.
 *    Keep the names in braces ({count}) and the tags (<bold>…</bold>); put them where your language wants them.
 * 2. Read locales/rules/cs.json. It says what is settled for your language; the fields are explained at `Rules` below.
 * 3. Run `npm run check:locales cs` until it has nothing to say. Each fault names the key, the English text and yours.
 *
 * A new language also needs its code and its table in locales/resources.ts and a rules file, which may be `{}`.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { formatForeignerDate } from '../packages/core-utils/src/formatForeignerDate';

type Table = Record<string, string>;

type Rules = {
  /** These texts are the English ones, and no others are. */
  sameAsEnglish?: string[];
  /** The other way round, for tables in English: only these texts differ from the base table. */
  differsFromEnglish?: string[];
  /** These texts stand letter for letter. */
  settled?: Table;
  /** These words stand in the text of the key, spelled just so. */
  includes?: Record<string, string[]>;
  /** The keys of a group have one text. */
  alike?: string[][];
  /** All texts but those of `except` are those of the other table; the texts of `except` differ. */
  sharesWordingWith?: { table: string; except: string[] };
  /** The table ends with this key; the texts after it come from the English table. */
  lastKey?: string;
  /** What a text begins and ends with, where that is a blank or a line break. All other texts have neither. */
  edges?: Record<string, [start: string, end: string]>;
  /** How many line breaks stand inside a text. All other texts have none. */
  lineBreaks?: Record<string, number>;
  /** Signs that the language does without, English texts excepted. */
  neverUses?: string;
  /** Signs that have a plain blank before them. */
  blankBefore?: string;
};

type Fault = { key: string; what: string; text?: string };

const LOCALES = join(__dirname, '../locales');
const read = <T>(file: string): T => JSON.parse(readFileSync(join(LOCALES, file), 'utf8'));
const hasTable = (code: string) =>
  existsSync(join(LOCALES, `${code}.json`)) && Object.keys(read<Table>(`${code}.json`)).length > 0;

const english = read<Table>('en.json');

/** Names in braces and tags, sorted: word order is the translator's. */
const marks = (text: string) => (text.match(/\{[^}]*\}?|<[^>]*>?/g) ?? []).sort().join(' ');
const innerLineBreaks = (text: string) => text.trim().split('\n').length - 1;

function checkKeys(table: Table, rules: Rules): Fault[] {
  const all = Object.keys(english);
  const wanted = rules.lastKey ? all.slice(0, all.indexOf(rules.lastKey) + 1) : all;
  const found = Object.keys(table);
  const faults: Fault[] = [
    ...wanted.filter((key) => !(key in table)).map((key) => ({ key, what: 'is missing' })),
    ...found.filter((key) => !wanted.includes(key)).map((key) => ({ key, what: 'does not belong into this table' })),
  ];
  if (faults.length > 0) return faults;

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

  const [start, end] = rules.edges?.[key] ?? ['', ''];
  if (text !== start + text.trim() + end) {
    faults.push(
      `must begin with ${JSON.stringify(start)} and end with ${JSON.stringify(end)}, without other blanks there`,
    );
  }
  const lineBreaks = rules.lineBreaks?.[key] ?? 0;
  if (innerLineBreaks(text) !== lineBreaks) faults.push(`must have ${lineBreaks} line breaks inside`);
  if (/ {2}|\t| \n|\n /.test(text.trim())) faults.push('has blanks too many inside');
  if (/[\u00a0\u2007\u202f]/.test(text)) faults.push('has a no-break blank: use a plain one');
  if (text !== text.normalize('NFC')) faults.push('has letters put together from two signs: use the single ones');

  const settled = rules.settled?.[key];
  if (settled !== undefined && text !== settled) faults.push(`must read ${JSON.stringify(settled)}`);
  for (const words of rules.includes?.[key] ?? []) {
    if (!text.includes(words)) faults.push(`must have the words ${JSON.stringify(words)}`);
  }

  const isEnglish = text === base;
  const shouldBeEnglish = rules.differsFromEnglish
    ? !rules.differsFromEnglish.includes(key)
    : rules.sameAsEnglish?.includes(key);
  if (shouldBeEnglish && !isEnglish) faults.push('must be the English text');
  if (shouldBeEnglish === false && isEnglish) faults.push('is the English text: this language has one of its own');

  if (!isEnglish && settled === undefined) {
    const signs = [...(rules.neverUses ?? '')].filter((sign) => text.includes(sign));
    if (signs.length > 0) faults.push(`has signs that this language does without: ${signs.join(' ')}`);
  }
  if (rules.blankBefore && !isEnglish && new RegExp(`[^\\s${rules.blankBefore}][${rules.blankBefore}]`).test(text)) {
    faults.push(`needs a blank before each of ${rules.blankBefore}`);
  }
  if (key === 'dateTime.format.date' && !/^DD([./-])MM\1YYYY$/.test(formatForeignerDate(text))) {
    faults.push('must have day, month and year, in this order, with one sign between them');
  }
  return faults;
}

function checkAgreement(table: Table, rules: Rules): Fault[] {
  const faults: Fault[] = [];
  for (const group of rules.alike ?? []) {
    const [first = '', ...others] = group;
    for (const key of others) {
      if (table[key] !== table[first]) faults.push({ key, what: `must have the text of ${first}`, text: table[key] });
    }
  }
  const shared = rules.sharesWordingWith;
  if (shared && hasTable(shared.table)) {
    const other = read<Table>(`${shared.table}.json`);
    for (const [key, text] of Object.entries(table)) {
      const differs = shared.except.includes(key);
      if (differs === (text === other[key])) {
        const what = `must ${differs ? 'differ from' : 'be'} the text of "${shared.table}": ${JSON.stringify(other[key])}`;
        faults.push({ key, what, text });
      }
    }
  }
  return faults;
}

function checkTable(code: string): Fault[] {
  const table = read<Table>(`${code}.json`);
  const rules = read<Rules>(`rules/${code}.json`);
  const texts = Object.entries(table).filter(([key]) => key in english);
  return [
    ...checkKeys(table, rules),
    ...texts.flatMap(([key, text]) => checkText(key, text, rules).map((what) => ({ key, what, text }))),
    ...checkAgreement(table, rules),
  ];
}

const known = readdirSync(join(LOCALES, 'rules')).map((file) => file.replace('.json', ''));
const asked = process.argv.slice(2);
const unknown = asked.filter((code) => !known.includes(code));
if (unknown.length > 0) {
  console.error(`No such table: ${unknown.join(', ')}. There are ${known.join(', ')}.`);
  process.exit(2);
}

let faultCount = 0;
for (const code of asked.length > 0 ? asked : known) {
  if (!hasTable(code)) {
    faultCount += 1;
    console.log(`${code}: the table is missing or empty (locales/${code}.json)`);
    continue;
  }
  const faults = checkTable(code);
  faultCount += faults.length;
  console.log(`${code}: ${faults.length === 0 ? 'good' : `${faults.length} to mend`}`);
  for (const { key, what, text } of faults) {
    console.log(`\n  ${code} ${key}\n    ${what}`);
    if (key in english) console.log(`    English: ${JSON.stringify(english[key])}`);
    if (text !== undefined) console.log(`    ${code.padEnd(7)}: ${JSON.stringify(text)}`);
  }
  if (faults.length > 0) console.log('');
}
process.exitCode = faultCount > 0 ? 1 : 0;
