// Draws both brands' icons for phones, stores and browsers out of the brands' signs: `npx tsx tools/make-icons.ts`.
// They are kept in the repository, so this runs only when a sign or a colour changes.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

import { brandSigns } from '../packages/core-resources/src/brandMarks';

interface Look {
  /** The point of the sign that lies in the middle. Its shape is heavier on one side, so that isn't half its size. */
  middle: [number, number];
  scale: number;
  ink: string;
  /** From top to bottom. The lighter edge keeps a dark icon apart from a dark wallpaper. */
  ground: [string, string];
}

const LOOKS: Record<keyof typeof brandSigns, Look> = {
  trovana: { middle: [18.2, 10.9], scale: 1.32, ink: '#ffffff', ground: ['#38383d', '#141416'] },
  lumisse: { middle: [10.1, 11.4], scale: 1.54, ink: '#dbf8f1', ground: ['#157058', '#0b4636'] },
};

/**
 * All are parts of one drawing, 108 units wide: each has its first unit and its size. Android cuts its icons out of the
 * inner 72, in a shape of the phone's own that leaves at least a circle of 66; elsewhere the inner 72 are the icon.
 */
const LAYER: Part = [0, 108];
const ICON: Part = [18, 72];
/** These are shown so small that the margin has to go. */
const FAVICON: Part = [25, 58];
const NOTIFICATION: Part = [29, 50];
type Part = readonly [start: number, size: number];

const drawSign = (path: string, { middle: [x, y], scale }: Look, ink: string) => `
  <path d="${path}" fill="${ink}" fill-rule="evenodd" transform="translate(54 54) scale(${scale}) translate(${-x} ${-y})"/>`;

const drawGround = ({ ground: [top, bottom] }: Look, [start, size]: Part = LAYER, corners = 0) => `
  <linearGradient id="ground" gradientUnits="userSpaceOnUse" x1="0" y1="18" x2="0" y2="90">
    <stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/>
  </linearGradient>
  <rect x="${start}" y="${start}" width="${size}" height="${size}" rx="${corners}" fill="url(#ground)"/>`;

const photograph = (pixels: number, [start, size]: Part, drawing: string) =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${pixels}" height="${pixels}"
      viewBox="${start} ${start} ${size} ${size}">${drawing}</svg>`),
  );

async function main() {
  for (const brand of Object.keys(LOOKS) as (keyof typeof LOOKS)[]) {
    const look = LOOKS[brand];
    const sign = drawSign(brandSigns[brand], look, look.ink);
    const pictures = {
      // Stores refuse an icon that can be seen through.
      icon: photograph(1024, ICON, drawGround(look) + sign).removeAlpha(),
      background: photograph(432, LAYER, drawGround(look)).removeAlpha(),
      foreground: photograph(432, LAYER, sign),
      notification: photograph(96, NOTIFICATION, drawSign(brandSigns[brand], look, '#ffffff')),
      favicon: photograph(192, FAVICON, drawGround(look, FAVICON, 13) + sign),
    };
    const folder = join(__dirname, '../assets/icons', brand);
    mkdirSync(folder, { recursive: true });
    for (const [name, picture] of Object.entries(pictures)) await picture.png().toFile(join(folder, `${name}.png`));
  }
}

void main();
