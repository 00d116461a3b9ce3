/*
 * Supplies small icons as SVG text, either from a table in the code or from the files in the marks
 * folder. The folder is listed once on loading, so a file added later isn't found until the
 * program restarts.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const MARKS = join(__dirname, 'marks');

/** Carriers and payments, as the files of `marks` draw them. */
const marks = new Set(readdirSync(MARKS));

const INK = '#1b1f2a';
const LIME = '#dcee7a';

const icon = (inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" fill="none" stroke="${INK}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="24" cy="24" r="24" fill="${LIME}" stroke="none"/>${inside}</svg>`;

const ICONS: Record<string, string> = {
  clock: icon('<circle cx="24" cy="24" r="12"/><path d="M24 17v7l5 3"/>'),
  coin: icon(
    '<ellipse cx="24" cy="18" rx="11" ry="5"/><path d="M13 18v6c0 2.8 4.9 5 11 5s11-2.2 11-5v-6"/><path d="M13 24v6c0 2.8 4.9 5 11 5s11-2.2 11-5v-6"/>',
  ),
  face: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><path fill="#cfdffa" d="M0 0h96v96H0z"/><path fill="#3c5a8a" d="M12 96c2-20 17-30 36-30s34 10 36 30z"/><path fill="#e8b48f" d="M40 56h16v14c0 5-16 5-16 0z"/><ellipse cx="48" cy="42" rx="17" ry="20" fill="#f2c6a3"/><path fill="#2b2430" d="M30 42c-4-20 8-28 20-27 13 1 19 12 16 27-3-8-8-13-13-14-8 3-17 4-23 14z"/></svg>`,
  return: icon('<path d="M14 20h14a7 7 0 0 1 0 14H19"/><path d="M19 14l-6 6 6 6"/>'),
};

/**
 * The table wins over a file of the same name. Object.hasOwn keeps a name such as "constructor"
 * from matching an inherited property. A file is read again on each call, and an unknown name
 * gives undefined.
 */
export function drawIcon(name: string) {
  if (Object.hasOwn(ICONS, name)) return ICONS[name];
  return marks.has(`${name}.svg`) ? readFileSync(join(MARKS, `${name}.svg`), 'utf8') : undefined;
}
