// npm run bench: how quick the app is on a slow phone, taken in a browser at a quarter of this machine's speed.
// `-- tab scroll` takes the measures whose file names hold one of the words, `--brand lumisse` the second brand.
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { cpus, tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { type BrowserContext, chromium } from 'playwright-core';

import { knownShopper, PHONE, QUIET } from '../../journeys/journey';
import { openShop } from '../../sample-shop/shopper';
import { type Measure, ROAD } from './measure';
import { startVisit, type Visit } from './visit';

/** From then on waiting for a core takes a share of every figure. */
const BUSY = 0.5;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { brand: { type: 'string', default: 'trovana' }, runs: { type: 'string', default: '5' } },
});

const median = (numbers: number[]) => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? Number.NaN;

/** How much of this machine others use, from 0 to 1. Asked between two visits, when the browser rests. */
async function takeLoad() {
  const read = () => {
    const times = cpus().map((core) => core.times);
    const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
    return { idle: sum(times.map(({ idle }) => idle)), all: sum(times.flatMap((time) => Object.values(time))) };
  };
  const before = read();
  await wait(1000);
  const after = read();
  return 1 - (after.idle - before.idle) / (after.all - before.all);
}

/** A browser keeps the compiled app from the third visit on, as a phone has it from the first. */
async function getUsedTo(context: BrowserContext, origin: string) {
  const page = await context.newPage();
  // Any page of the shop but the app, which would write into its storage as well.
  await page.goto(`${origin}/img/flag/GB.png`);
  await page.evaluate(
    ([key, value]) => localStorage.setItem(key, value),
    knownShopper({ gender: 'WOMEN', language: 'en', didAskReview: 'rated' }),
  );
  for (const _ of ['first', 'second', 'third']) {
    await page.goto(origin, { waitUntil: 'networkidle' });
    await page.waitForTimeout(2000);
  }
  await page.close();
}

async function findMeasures() {
  const folder = join(__dirname, 'measures');
  const files = readdirSync(folder).filter(
    (file) => positionals.length === 0 || positionals.some((word) => basename(file, '.ts').includes(word)),
  );
  const measures = await Promise.all(files.map(async (file) => (await import(join(folder, file))).default as Measure));
  return measures.sort((one, other) => ROAD.indexOf(one.at) - ROAD.indexOf(other.at));
}

async function main() {
  const { build, installBrowser } = await import('../prepare.mjs');
  const measures = await findMeasures();
  const app = await openShop(values.brand as 'trovana' | 'lumisse', await build(values.brand, 'web'));
  const bare = await openShop('trovana', await build(values.brand, 'web', 'tools/bench/Bare.tsx'));
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(profile, {
    ...PHONE,
    executablePath: installBrowser(),
    args: QUIET,
  });
  const visit = async (origin: string, take: (visit: Visit) => Promise<number | number[]>) => {
    const visit = await startVisit(context, origin);
    const figures = await take(visit);
    await visit.page.close();
    return figures;
  };

  const loads: number[] = [];
  const figures = measures.map(() => ({ app: [] as number[], bare: [] as number[] }));
  try {
    for (const { address } of [app, bare]) await getUsedTo(context, address);
    for (let run = 0; run < Number(values.runs); run += 1) {
      loads.push(await takeLoad());
      for (const [index, { take, takeBare }] of measures.entries()) {
        figures[index]?.app.push(...[await visit(app.address, take)].flat());
        if (takeBare) figures[index]?.bare.push(...[await visit(bare.address, takeBare)].flat());
      }
    }
  } finally {
    await context.close();
    rmSync(profile, { recursive: true, force: true });
    await Promise.all([app.close(), bare.close()]);
  }

  const row = (name: string, ...cells: string[]) =>
    console.log(name.padEnd(62) + cells.map((cell) => cell.padStart(10)).join(''));
  console.log(`\nMedians of ${values.runs} runs at a quarter of this machine's speed (${values.brand})\n`);
  row('', 'app', 'bare', 'at most');
  for (const [index, { name, at, unit, aim }] of measures.entries()) {
    const write = (number?: number) =>
      number === undefined || Number.isNaN(number) ? '' : `${number.toFixed(unit === '%' ? 1 : 0)} ${unit}`;
    const floor = median(figures[index]?.bare ?? []);
    row(`${at.padEnd(10)}${name}`, write(median(figures[index]?.app ?? [])), write(floor), write(aim?.(floor)));
  }
  const load = median(loads);
  console.log(`\nOthers kept ${Math.round(100 * load)} % of this machine busy.`);
  if (load > BUSY) console.log("These figures don't count: measure again when the machine is less than half busy.");
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
