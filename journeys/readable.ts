import { readFileSync } from 'node:fs';
import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

const CHECKER = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Fails when people who can't see this page, or can't touch it, would be stuck on it. */
export async function checkReadable(page: Page) {
  await page.evaluate(CHECKER);
  const { violations } = await page.evaluate(
    (): Promise<AxeResults> =>
      (globalThis as unknown as { axe: typeof import('axe-core') }).axe.run({ resultTypes: ['violations'] }),
  );
  const critical = violations.filter(({ impact }) => impact === 'critical');
  if (critical.length === 0) return;
  const places = critical.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  throw new Error(`Unusable for readers of the screen (${page.url()}):\n${places.join('\n').slice(0, 3000)}`);
}

/** Texts show in the system's font when the app's own can't be had: nothing else tells of that. */
export const findLostFonts = (page: Page) =>
  page.evaluate(() =>
    [...document.fonts].filter(({ status }) => status === 'error').map(({ family }) => `Failed to load font ${family}`),
  );
