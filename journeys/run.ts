// Walks all journeys, several at a time, in one browser against one sample shop. `npm run journeys -- WORD` walks those whose name holds WORD.
import { mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { startSampleShop } from '../sample-shop/server';
import { type Journey, journeys, walk } from './journey';

const AT_ONCE = 4;
const PORTS = { trovana: 4310, lumisse: 4311 };

async function main() {
  const { build, installBrowser } = await import('../tools/prepare.mjs');
  const word = process.argv[2]?.toLowerCase() ?? '';
  for (const file of readdirSync(__dirname)) if (file.endsWith('.journey.ts')) await import(join(__dirname, file));
  const wanted = journeys.filter(({ name }) => name.toLowerCase().includes(word));

  const brands = [...new Set(wanted.map(({ brand }) => brand))];
  const sites = [];
  for (const brand of brands) sites.push({ port: PORTS[brand], web: await build(brand, 'web'), house: brand });
  const closeShops = await startSampleShop(sites);
  const browser = await chromium.launch({
    executablePath: installBrowser(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--no-first-run',
      '--disable-quic',
    ],
  });
  const shots = join(__dirname, 'shots');
  mkdirSync(shots, { recursive: true });

  let failed = 0;
  const queue: Journey[] = [...wanted];
  const next = async (): Promise<void> => {
    const journey = queue.shift();
    if (!journey) return;
    const start = Date.now();
    try {
      await walk(browser, journey, `http://localhost:${PORTS[journey.brand]}`, shots);
      console.log(`ok    ${journey.name} (${Date.now() - start} ms)`);
    } catch (error) {
      failed += 1;
      console.log(`FAIL  ${journey.name}\n${error instanceof Error ? error.message : error}`);
    }
    return next();
  };
  await Promise.all(Array.from({ length: AT_ONCE }, next));
  await browser.close();
  await Promise.all(closeShops.map((close) => close()));
  console.log(`${wanted.length - failed} passed, ${failed} failed`);
  process.exit(failed > 0 || wanted.length === 0 ? 1 : 0);
}

void main();
