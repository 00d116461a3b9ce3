// Draws the pictures of the home page's way to the inspiration: `npx tsx tools/make-inspiration.ts`.
// They are kept in the repository, so this runs only when their drawings change.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { drawPerson } from '../sample-shop/pictures/people';

/** By whom the shopper shops for: three people of `drawPerson`, before a ground and its sun. */
const PICTURES = {
  men: { people: [18, 0, 7], ground: '#1d3a32', sun: '#e8602c' },
  women: { people: [19, 10, 15], ground: '#7c2f3e', sun: '#f0b429' },
  unisex: { people: [8, 16, 14], ground: '#22336b', sun: '#f7c844' },
};

const person = (number: number, style: string) => {
  const source = Buffer.from(drawPerson(number, true) ?? '').toString('base64');
  return `<img src="data:image/svg+xml;base64,${source}" style="position:absolute;${style}">`;
};

/** White letters stand over the middle, so the picture is darker there. */
const SHADE = 'linear-gradient(rgba(0,0,0,0) 28%,rgba(0,0,0,.46) 46%,rgba(0,0,0,.46) 56%,rgba(0,0,0,.1) 80%)';

const draw = ({ people: [left = 0, middle = 0, right = 0], ground, sun }: (typeof PICTURES)['men']) => `
  <body style="margin:0;overflow:hidden;background:${ground}">
    <div style="position:absolute;left:55px;top:20px;width:280px;height:280px;border-radius:50%;background:${sun}"></div>
    ${person(left, 'width:300px;left:-62px;top:100px')}
    ${person(right, 'width:300px;left:152px;top:100px')}
    ${person(middle, 'width:390px;left:-6px;top:12px')}
    <div style="position:absolute;inset:0;background:${SHADE}"></div>
  </body>`;

async function main() {
  const { installBrowser, ROOT } = await import('./prepare.mjs');
  const browser = await chromium.launch({
    executablePath: installBrowser(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });
  const page = await browser.newPage({ viewport: { width: 390, height: 390 }, deviceScaleFactor: 2.5 });
  for (const [name, picture] of Object.entries(PICTURES)) {
    await page.setContent(draw(picture));
    await page.evaluate('Promise.all([...document.images].map((image) => image.decode()))');
    const shot = await page.screenshot({ type: 'jpeg', quality: 84 });
    writeFileSync(join(ROOT, `packages/core-resources/jpg/inspiration-${name}.jpg`), shot);
    console.log(`inspiration-${name}.jpg ${Math.round(shot.length / 1024)} KB`);
  }
  await browser.close();
}

void main();
