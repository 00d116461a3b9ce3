// npm run bench: how quick the app is on a slow phone. A release build, on this machine at a quarter of its speed, beside
// a bare screen built with the same packages: the floor that they allow. `--brand lumisse` for the second brand.
import { createRequire } from 'node:module';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { register } from 'tsx/cjs/api';

import { build, installBrowser } from '../prepare.mjs';

const { values } = parseArgs({
  options: { brand: { type: 'string', default: 'trovana' }, runs: { type: 'string', default: '5' } },
});
const RUNS = Number(values.runs);
const SLOWDOWN = 4;
const PORTS = { app: 4321, bare: 4322 };

register();
const { startSampleShop } = createRequire(import.meta.url)('../../sample-shop/server.ts');
const app = await build(values.brand, 'web');
const bare = await build(values.brand, 'web', 'tools/bench/Bare.tsx');
const closeShops = await startSampleShop([
  { port: PORTS.app, web: app, house: values.brand },
  { port: PORTS.bare, web: bare },
]);
const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
});

const median = (numbers) => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Milliseconds from the page's start until something with one of the test ids is there. */
const appearance = (page, selector) =>
  page.evaluate(
    (wanted) =>
      new Promise((resolve) => {
        const look = () => (document.querySelector(wanted) ? resolve(performance.now()) : requestAnimationFrame(look));
        look();
      }),
    selector,
  );

async function open(port) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { context, page, session, origin: `http://127.0.0.1:${port}` };
}

async function startBare() {
  const { context, page, origin } = await open(PORTS.bare);
  await page.goto(origin, { waitUntil: 'commit' });
  const time = await appearance(page, '[data-testid="bare"]');
  await context.close();
  return time;
}

/** As somebody who has been here before: the first run is over. */
async function skipIntroduction(page, origin) {
  await page.route(`${origin}/remember`, (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto(`${origin}/remember`);
  await page.evaluate(() => {
    const state = {
      introductionSeen: true,
      gender: 'WOMEN',
      language: 'en',
      didAskPermissionsDate: new Date().toISOString(),
    };
    localStorage.setItem('stores\\@user-store', JSON.stringify({ state, version: 2 }));
  });
}

async function tapTab(page, tab) {
  const box = await page.getByTestId(`tab-${tab}-ID`).boundingBox();
  const shown = page.evaluate(
    () =>
      new Promise((resolve) => {
        addEventListener(
          'pointerdown',
          () => {
            const start = performance.now();
            const before = location.pathname;
            // The address follows the screen, one frame after it is drawn.
            const look = () =>
              location.pathname === before ? requestAnimationFrame(look) : resolve(performance.now() - start);
            look();
          },
          { once: true, capture: true },
        );
      }),
  );
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  return shown;
}

async function scrollHome(page, session) {
  await page.evaluate(() => {
    window.frames_ = [];
    let last = performance.now();
    const count = (now) => {
      window.frames_.push(now - last);
      last = now;
      window.counter_ = requestAnimationFrame(count);
    };
    window.counter_ = requestAnimationFrame(count);
  });
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -12_000,
    speed: 2400,
  });
  const frames = await page.evaluate(() => {
    cancelAnimationFrame(window.counter_);
    return window.frames_;
  });
  const dropped = frames.reduce((sum, frame) => sum + Math.max(0, Math.round(frame / (1000 / 60)) - 1), 0);
  return (100 * dropped) / (dropped + frames.length);
}

async function runApp() {
  const { context, page, session, origin } = await open(PORTS.app);
  await skipIntroduction(page, origin);
  await page.goto(origin, { waitUntil: 'commit' });
  const start = await appearance(page, '[data-testid="carousel-0-ID"], [data-testid="banner-0-ID"]');
  await page.getByTestId('splash-ID').waitFor({ state: 'detached' });
  await page.waitForTimeout(1500);
  const dropped = await scrollHome(page, session);
  await page.waitForTimeout(800);
  const tabs = [];
  for (const tab of ['shopping', 'wishlist', 'cart', 'profile', 'home']) {
    tabs.push(await tapTab(page, tab));
    await page.waitForTimeout(400);
  }
  await context.close();
  return { start, tab: median(tabs), dropped };
}

const floors = [];
const runs = [];
for (let run = 0; run < RUNS; run += 1) {
  floors.push(await startBare());
  runs.push(await runApp());
}
await browser.close();
await Promise.all(closeShops.map((close) => close()));

const floor = median(floors);
const start = median(runs.map((run) => run.start));
const row = (name, value, aim) => console.log(`${name.padEnd(44)}${value.padStart(10)}   aim ${aim}`);
console.log(`\nMedians of ${RUNS} runs at a quarter of this machine's speed (${values.brand})\n`);
row('A bare screen with the same packages', `${Math.round(floor)} ms`, '-');
row('From page start to the home page', `${Math.round(start)} ms`, `${Math.round(floor * 1.5)} ms`);
row('From a tap on a tab to its content', `${Math.round(median(runs.map((run) => run.tab)))} ms`, '200 ms');
row('Dropped frames over a long scroll', `${median(runs.map((run) => run.dropped)).toFixed(1)} %`, 'under 1 %');
