// Pictures of the kit's components at a phone's size, in both brands:
//   node tools/gallery/look.mjs Button TextInput [--brand lumisse] [--dark] [--language de] [--press TEST-ID] [--height 2000] [--built]
// Every `*.gallery.tsx` beside a component shows that component. Without names, all of them stand on one page.
// The page comes from the sample shop, so its pictures are there too: source="/img/product/101011/side.svg".
// `--built` takes the former build as it is.
import { existsSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { register } from 'tsx/cjs/api';

import { build, installBrowser, ROOT } from '../prepare.mjs';

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    brand: { type: 'string' },
    language: { type: 'string', default: 'en' },
    dark: { type: 'boolean', default: false },
    press: { type: 'string', multiple: true, default: [] },
    built: { type: 'boolean', default: false },
    height: { type: 'string', default: '844' },
  },
});

function buildPage(brand) {
  const former = join(ROOT, `dist/web-${brand}-gallery`);
  return values.built && existsSync(former) ? former : build(brand, 'web', 'tools/gallery/Gallery.tsx', '--no-minify');
}

register();
const { openShop } = createRequire(import.meta.url)('../../sample-shop/shopper.ts');

const shots = join(ROOT, 'tools/gallery/shots');
mkdirSync(shots, { recursive: true });
const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
});
for (const brand of values.brand ? [values.brand] : ['trovana', 'lumisse']) {
  const { address, close } = await openShop(brand, await buildPage(brand));
  const context = await browser.newContext({
    viewport: { width: 390, height: Number(values.height) },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    colorScheme: values.dark ? 'dark' : 'light',
  });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.log('page error:', error.message));
  page.on('console', (message) => message.type() === 'error' && console.log('console:', message.text().slice(0, 500)));
  const query = new URLSearchParams({ language: values.language, ...(names.length > 0 && { name: names.join(',') }) });
  await page.goto(`${address}/?${query}`);
  await page.waitForTimeout(1500);
  for (const id of values.press) {
    await page.getByTestId(id).first().tap();
    await page.waitForTimeout(900);
  }
  const file = join(shots, `${names.join('-') || 'all'}${values.press.length ? '-pressed' : ''}.${brand}.png`);
  await page.screenshot({ path: file });
  console.log(file);
  await context.close();
  await close();
}
await browser.close();
