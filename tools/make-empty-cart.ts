// Draws what an empty cart shows, a picture for the main brand and an animation for the second one:
// `npx tsx tools/make-empty-cart.ts`. Both are kept in the repository, so this runs only when their drawings change.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

import { animation, box, type Colour, circle, fill, fixed, group, moving, stroke } from './lottie';

const RESOURCES = join(__dirname, '../packages/core-resources');

/** An open bag with a tag on its handle, and nothing in it. */
const BAG = `
  <svg xmlns="http://www.w3.org/2000/svg" width="720" height="760" viewBox="0 0 360 380">
    <ellipse cx="180" cy="338" rx="118" ry="12" fill="#000" opacity=".07"/>
    <path d="M128 150c0-62 18-96 52-96s52 34 52 96" fill="none" stroke="#b9b9b9" stroke-width="9" stroke-linecap="round"/>
    <path d="M76 140h208l-12 22H88z" fill="#2c2c2c"/>
    <path d="M76 140h208l20 184a12 12 0 0 1-12 13H68a12 12 0 0 1-12-13z" fill="#141414"/>
    <path d="M76 140h208l2 18H74z" fill="#3a3a3a"/>
    <path d="M284 140l20 184a12 12 0 0 1-12 13h-34z" fill="#000" opacity=".22"/>
    <path d="M128 152c0-70 18-112 52-112s52 42 52 112" fill="none" stroke="#141414" stroke-width="9" stroke-linecap="round"/>
    <circle cx="128" cy="154" r="7" fill="#d8d8d8"/><circle cx="232" cy="154" r="7" fill="#d8d8d8"/>
    <path d="M126 160l-30 34" stroke="#8d8d8d" stroke-width="2.5"/>
    <g transform="rotate(-24 92 214)"><rect x="72" y="192" width="40" height="58" rx="5" fill="#fff"/>
      <circle cx="92" cy="202" r="4" fill="#141414"/><path d="M82 220h20M82 229h20M82 238h12" stroke="#b9b9b9" stroke-width="3"/></g>
    <path d="M150 250q30 22 60 0" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" transform="matrix(1 0 0 -1 0 512)"/>
    <circle cx="152" cy="222" r="6" fill="#fff"/><circle cx="208" cy="222" r="6" fill="#fff"/>
    <path d="M316 84v22M305 95h22M44 96v16M36 104h16" stroke="#c9c9c9" stroke-width="5" stroke-linecap="round"/>
  </svg>`;

const GREEN: Colour = [0.051, 0.329, 0.263, 1];
const PALE: Colour = [0.82, 0.89, 0.86, 1];
/** The bag and its handle move as one. */
const swing = {
  p: moving([0, 150, 32], [26, 150, 102], [36, 150, 88], [46, 150, 102]),
  a: fixed([0, -90]),
  r: moving([40, 0], [56, 7], [74, -5], [92, 2], [108, 0]),
};

/** A bag that drops onto its shadow and swings out. */
const ANIMATION = animation(300, 360, 120, [
  [swing, group(box(0, 20, 150, 150, 14), fill(GREEN))],
  [swing, group(circle(0, -56, 76, 96), stroke(GREEN, 8))],
  [
    { p: fixed([150, 290]), s: moving([0, 40, 100], [26, 100, 100], [36, 88, 100], [46, 100, 100]) },
    group(circle(0, 0, 170, 14), fill(PALE)),
  ],
]);

async function main() {
  await sharp(Buffer.from(BAG)).png({ palette: true }).toFile(join(RESOURCES, 'png/cart-empty.png'));
  writeFileSync(join(RESOURCES, 'lottie/cart-empty.json'), JSON.stringify(ANIMATION));
}

void main();
