// Walks all journeys, several at a time, in one browser against one sample shop. `npm run journeys -- WORD` walks those whose name holds WORD.
import { mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { openShop } from '../sample-shop/shopper';
import { type Brand, type Journey, journeys, QUIET, walk } from './journey';

const AT_ONCE = 4;

async function main() {
  const { build, installBrowser } = await import('../tools/prepare.mjs');
  const word = process.argv[2]?.toLowerCase() ?? '';
  for (const file of readdirSync(__dirname)) if (file.endsWith('.journey.ts')) await import(join(__dirname, file));
  const wanted = journeys.filter(({ name }) => name.toLowerCase().includes(word));

  const shops: Partial<Record<Brand, Awaited<ReturnType<typeof openShop>>>> = {};
  for (const { brand } of wanted) shops[brand] ??= await openShop(brand, await build(brand, 'web'));
  const browser = await chromium.launch({ executablePath: installBrowser(), args: QUIET });
  const shots = join(__dirname, 'shots');
  mkdirSync(shots, { recursive: true });

  let failed = 0;
  const again: Journey[] = [];
  const attempt = async (journey: Journey, onFailure: (report: string) => void) => {
    const start = Date.now();
    try {
      await walk(browser, journey, shops[journey.brand]?.address ?? '', shots);
      console.log(`ok    ${journey.name} (${Date.now() - start} ms)`);
    } catch (error) {
      onFailure(`${journey.name}\n${error instanceof Error ? error.message : error}`);
    }
  };
  const queue: Journey[] = [...wanted];
  const next = async (): Promise<void> => {
    const journey = queue.shift();
    if (!journey) return;
    await attempt(journey, (report) => {
      console.log(`again ${report}`);
      again.push(journey);
    });
    return next();
  };
  await Promise.all(Array.from({ length: AT_ONCE }, next));
  // Side by side on a busy machine a browser can run out of time. What fails alone as well is broken.
  for (const journey of again) {
    await attempt(journey, (report) => {
      failed += 1;
      console.log(`FAIL  ${report}`);
    });
  }
  await browser.close();
  for (const shop of Object.values(shops)) await shop.close();
  console.log(`${wanted.length - failed} passed, ${failed} failed`);
  process.exit(failed > 0 || wanted.length === 0 ? 1 : 0);
}

void main();
