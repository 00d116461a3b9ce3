// Draws the pictures and animated drawings of the first run: `npx tsx tools/make-introduction.ts`.
// They are kept in the repository, so this runs only when their drawings change.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

import { findProduct } from '../sample-shop/data/catalogue';
import type { Angle } from '../sample-shop/pictures/addresses';
import { drawCutout, picture } from '../sample-shop/pictures/draw';
import { Palette } from '../sample-shop/pictures/paint';
import { drawPerson } from '../sample-shop/pictures/people';
import { lookOf } from '../sample-shop/pictures/styles';

/**
 * Relative to the repository's root, which `main` gets from `prepare.mjs`.
 */
const FOLDER = 'packages/core-resources';

/**
 * Draws one product of the sample shop as an SVG. `drawCutout` and `picture` share one palette,
 * and the cutout is drawn first, being an argument of `picture`.
 */
function thing(id: string, angle: Angle) {
  const product = findProduct(id);
  // An id that has left the catalogue ends the run here, instead of leaving a hole in a picture.
  // Files written before that stay as they are.
  if (!product) throw new Error(`There is no product ${id}`);
  const palette = new Palette();
  return picture(1000, 1000, palette, drawCutout(lookOf(product), angle, palette, angle === 'side'));
}

/**
 * The drawing travels inside the address, so the page needs neither a file nor a server. Base64
 * also spares escaping its quotes and number signs. `style` is put between double quotes as it is,
 * so it must hold none itself.
 */
const image = (svg: string, style: string) =>
  `<img src="data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}" style="${style}">`;

/**
 * What `message` needs for one card: a product on a small tile at the left, two bars for the text
 * and a short one for the time.
 */
interface Message {
  product: string;
  angle: Angle;
  /**
   * Behind the product, on the tile only; `card` colours the rest.
   */
  ground: string;
  card: string;
  /**
   * Colours all three bars. The second and third get their paler tone from opacity, so one colour
   * is enough.
   */
  ink: string;
  /** How long its two lines are, in percent. */
  lines: [number, number];
  /**
   * Added behind the card's own CSS, so it wins wherever both set the same property. The callers
   * use it for place, height and shadow.
   */
  style?: string;
}

/** A push message on a locked phone. Bars stand for its words, which no translation has to reach. */
const message = ({ product, angle, ground, card, ink, lines, style = '' }: Message) => `
  <div style="display:flex;align-items:center;gap:13px;box-sizing:border-box;padding:12px;border-radius:20px;
    background:${card};${style}">
    <div style="width:52px;height:52px;border-radius:13px;background:${ground};flex:none;overflow:hidden">
      ${image(thing(product, angle), 'width:60px;margin:-4px')}
    </div>
    <div style="flex:1">
      <div style="height:9px;border-radius:5px;width:${lines[0]}%;background:${ink}"></div>
      <div style="height:8px;border-radius:4px;width:${lines[1]}%;background:${ink};opacity:.32;margin-top:10px"></div>
    </div>
    <div style="width:22px;height:7px;border-radius:4px;background:${ink};opacity:.2;align-self:flex-start;margin-top:6px"></div>
  </div>`;

/**
 * White, so it shows only on a coloured disc. It has no size of its own; `bell` sets the width.
 */
const BELL = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#fff" d="M12 2.6a1.4 1.4 0 0 1
  1.4 1.4v.5a6 6 0 0 1 4.6 5.8v3.6l1.6 2.5a.8.8 0 0 1-.7 1.2H5.100a.8.8 0 0 1-.7-1.200L6 13.900v-3.600a6 6 0 0 1
  4.600-5.800V4A1.400 1.400 0 0 1 12 2.600Zm-2.300 16.500h4.600a2.300 2.300 0 0 1-4.600 0Z"/></svg>`;

/**
 * The sign takes 56 percent of the disc: 24.64 pixels at a size of 44. A border in `style` comes
 * on top of `size`, so 4 pixels of it make the disc 52 wide. It is placed absolutely and needs a
 * positioned parent.
 */
const bell = (size: number, colour: string, style: string) => `
  <div style="position:absolute;width:${size}px;height:${size}px;border-radius:50%;background:${colour};display:flex;
    align-items:center;justify-content:center;${style}">${image(BELL, `width:${size * 0.56}px`)}</div>`;

/**
 * Later elements lie over earlier ones, so the order here is the depth: disc, product, rear card,
 * front card, bell. The front card ends at 186 + 76 = 262 and covers the top 18 pixels of the rear
 * one, which starts at 244 and is narrower by 22 on each side.
 */
const notification = () => `
  <div style="position:relative;width:318px;height:330px">
    <div style="position:absolute;left:39px;top:4px;width:240px;height:240px;border-radius:50%;background:#e8602c"></div>
    ${image(thing('102011', 'side'), 'position:absolute;width:318px;left:0;top:-40px;transform:rotate(-12deg)')}
    ${message({
      product: '106013',
      angle: 'side',
      ground: '#f0b429',
      card: '#5b5b5e',
      ink: '#fff',
      lines: [54, 80],
      style: 'position:absolute;left:26px;right:26px;top:244px;height:76px',
    })}
    ${message({
      product: '101013',
      angle: 'side',
      ground: '#24513f',
      card: '#fff',
      ink: '#141414',
      lines: [72, 92],
      style: 'position:absolute;left:4px;right:4px;top:186px;height:76px;box-shadow:0 10px 24px rgba(0,0,0,.35)',
    })}
    ${bell(44, '#14be82', 'right:-2px;top:162px;border:4px solid #141414')}
  </div>`;

/** A silver field rubbed free in a few strokes. */
const SCRATCHED = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 232 150">
  <defs>
    <linearGradient id="s" x2="1" y2="1"><stop stop-color="#d9dce1"/><stop offset=".5" stop-color="#f6f7f9"/><stop
      offset="1" stop-color="#b4b9c2"/></linearGradient>
    <mask id="m"><rect width="232" height="150" fill="#fff"/><path d="M22 96 84 30 66 112 132 28 112 122 178 40 160 116
      204 66" fill="none" stroke="#000" stroke-width="25" stroke-linecap="round" stroke-linejoin="round"/></mask>
  </defs>
  <rect width="232" height="150" rx="14" fill="#0e7a55"/>
  <g fill="#fff" font-family="Inter,sans-serif"><circle cx="84" cy="54" r="17" fill="none" stroke="#fff"
    stroke-width="11"/><circle cx="148" cy="98" r="17" fill="none" stroke="#fff" stroke-width="11"/><path
    d="m146 34 12 7-60 80-12-7z"/></g>
  <rect width="232" height="150" rx="14" fill="url(#s)" mask="url(#m)"/>
</svg>`;

/**
 * Has the same frame of 318 by 330 as `notification`, so both pictures come out equally large. The
 * bars and the scratch field are children of the green tile and turn with it; the card and the
 * bell are not, and stay level. The field leaves 15 pixels on both sides: 15 + 232 + 15 = 262.
 */
const scratchNotification = () => `
  <div style="position:relative;width:318px;height:330px">
    <div style="position:absolute;left:28px;top:22px;width:262px;height:262px;border-radius:24px;background:#14be82;
      transform:rotate(-7deg);box-shadow:0 12px 30px rgba(0,0,0,.4)">
      <div style="position:absolute;left:16px;top:18px;width:92px;height:12px;border-radius:6px;background:#fff"></div>
      <div style="position:absolute;left:16px;top:40px;width:150px;height:8px;border-radius:4px;background:#fff;opacity:.5"></div>
      ${image(SCRATCHED, 'position:absolute;left:15px;top:70px;width:232px')}
    </div>
    ${message({
      product: '102011',
      angle: 'side',
      ground: '#12343f',
      card: '#fff',
      ink: '#141414',
      lines: [66, 88],
      style: 'position:absolute;left:4px;right:4px;top:244px;height:76px;box-shadow:0 10px 24px rgba(0,0,0,.35)',
    })}
    ${bell(44, '#e8602c', 'right:-2px;top:222px;border:4px solid #141414')}
  </div>`;

/**
 * Four faces in a row, each but the first pulled 8 pixels over the one before: 24 + 3 × 16 = 72,
 * the width of the row. Another face needs 16 more. `number && -8` gives 0 for the first. The face
 * is far larger than its circle, which cuts it.
 */
const members = () => `
  <div style="display:flex;width:72px;height:24px">
    ${[0, 1, 2, 3]
      .map((number) => {
        const face = image(drawPerson(number) ?? '', 'position:absolute;width:76px;left:-28px;top:-9px');
        const frame = 'border-radius:50%;box-sizing:border-box;overflow:hidden;position:relative;flex:none';
        return `<div style="width:24px;height:24px;border:1.5px solid #000;${frame};margin-left:${number && -8}px">${face}</div>`;
      })
      .join('')}
  </div>`;

/**
 * Turns HTML into a PNG with a transparent ground. The frame shrinks to its content, so the
 * picture measures the content times `scale`: 318 by 330 at 3 gives 954 by 990.
 */
async function photograph(browser: Browser, html: string, scale: number) {
  // The scale is fixed when a page is opened, so every picture gets a page of its own.
  const page = await browser.newPage({ deviceScaleFactor: scale });
  await page.setContent(
    `<body style="margin:40px;background:none"><div id="it" style="width:max-content">${html}</div>`,
  );
  // Without this wait a picture could be taken before its images are ready to paint. `decode`
  // fails for a broken image, and the run with it. The code is a string because it runs in the
  // page, where `document` exists.
  await page.evaluate('Promise.all([...document.images].map((image) => image.decode()))');
  // Shadows and turned corners reach beyond the frame.
  const shot = await page.locator('#it').screenshot({ omitBackground: true });
  await page.close();
  return shot;
}

// --- Animated drawings, in the Lottie format ---

const RATE = 30;
type Colour = [number, number, number, number];
/**
 * Reads two digits each at 1, 3 and 5: `#84dc86` starts with 132 / 255, about 0.518. It needs all
 * six digits; `#fff` would end in NaN, which JSON writes as null.
 */
const colour = (hex: string): Colour => [
  ...([1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255) as [number, number, number]),
  1,
];
/**
 * A value that doesn't change, in the form that Lottie expects: `a` tells whether it is animated.
 */
const still = (k: unknown) => ({ a: 0, k });

/**
 * `t` counts frames, 30 to the second. `s` is a list even for a single number such as an angle.
 */
interface Key {
  t: number;
  s: number[];
}
/**
 * Handles of the curve between two keys: flat at both ends, so a movement starts and stops softly.
 */
const EASE = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
/**
 * Keys have to come in the order of their times. The last one gets no easing, since nothing
 * follows it.
 */
const moving = (keys: Key[]) => ({
  a: 1,
  k: keys.map((key, index) => (index < keys.length - 1 ? { ...key, ...EASE } : key)),
});

/**
 * The handles count from the point itself and not from the drawing's origin. Left out, they are 0,
 * which makes a plain corner.
 */
type Point = [x: number, y: number, inX?: number, inY?: number, outX?: number, outY?: number];
/**
 * Lottie wants corners, incoming and outgoing handles in three lists of equal length, matched by
 * index. The outline is closed, so the first point isn't repeated at the end.
 */
const path = (points: Point[]) => ({
  ty: 'sh',
  ks: still({
    c: true,
    v: points.map(([x, y]) => [x, y]),
    i: points.map(([, , x = 0, y = 0]) => [x, y]),
    o: points.map(([, , , , x = 0, y = 0]) => [x, y]),
  }),
});
const circle = (x: number, y: number, size: number) => ({ ty: 'el', p: still([x, y]), s: still([size, size]) });

/**
 * All are drawn around 0, 0, so that they turn and grow about their middle. The inner circles are
 * holes: the coin is a ring 8 wide, from 40 to 56 across.
 */
const SHAPES = {
  tag: [
    path([
      [-16, -30, 0, 0, 0, 0],
      [16, -30, 0, 0, 0, 0],
      [28, -14, 0, 0, 0, 0],
      [28, 34, 0, 4, 0, 4],
      [22, 40, 4, 0, -4, 0],
      [-22, 40, 4, 0, -4, 0],
      [-28, 34, 0, 4, 0, -4],
      [-28, -14, 0, 0, 0, 0],
    ]),
    circle(0, -16, 11),
  ],
  heart: [
    path([
      [0, -14, 6, -14, -6, -14],
      [-32, -10, 0, -18, 0, 18],
      [0, 30, -12, -8, 12, -8],
      [32, -10, 0, 18, 0, -18],
    ]),
  ],
  coin: [circle(0, 0, 56), circle(0, 0, 40)],
  dot: [circle(0, 0, 18)],
};

interface Floating {
  shape: keyof typeof SHAPES;
  /**
   * The place at rest on a canvas of 390 by 844. `floating` may move it inwards from the left or
   * right edge.
   */
  at: [x: number, y: number];
  color: string;
  /**
   * In percent of the shape as drawn: a tag is 56 wide, so 118 makes it about 66.
   */
  size: number;
  /**
   * Degrees at rest, around which it sways.
   */
  turn: number;
}

/**
 * Six seconds. Each thing ends in the position and angle it started with, so the repeat shows no
 * jump.
 */
const LOOP = 6 * RATE;

/** Things that sway in place, each at its own pace, for ever. */
const floating = (things: Floating[]) => ({
  v: '5.7.4',
  fr: RATE,
  ip: 0,
  op: LOOP,
  w: 390,
  h: 844,
  nm: 'floating',
  ddd: 0,
  assets: [],
  layers: things.map(({ shape, at, color, size, turn }, index) => {
    // On a wider screen the drawing ends before the screen does, so nothing may be cut by its edge.
    const reach = size * 0.42 + 8;
    // Keeps the thing a whole reach away from both sides. A size of 118 gives 57.56, so a tag
    // asked for at 36 stands at 57.56.
    const x = Math.min(390 - reach, Math.max(reach, at[0]));
    const y = at[1];
    // Neighbours in the list lean to opposite sides. The same number, divided by 3, shifts them
    // sideways by 3 units.
    const swing = index % 2 ? 9 : -9;
    const rise = 10 + (index % 3) * 5;
    // The turning point is frame 78, 90 or 102, by the place in the list, which keeps neighbours
    // out of step. It has to stay between 0 and `LOOP`.
    const middle = LOOP / 2 + (index % 3) * 12 - 12;
    return {
      ddd: 0,
      ind: index + 1,
      ty: 4,
      nm: shape,
      sr: 1,
      ks: {
        o: still(100),
        r: moving([
          { t: 0, s: [turn] },
          { t: middle, s: [turn + swing] },
          { t: LOOP, s: [turn] },
        ]),
        p: moving([
          { t: 0, s: [x, y, 0] },
          { t: middle, s: [x + swing / 3, y - rise, 0] },
          { t: LOOP, s: [x, y, 0] },
        ]),
        a: still([0, 0, 0]),
        s: still([size, size, 100]),
      },
      ao: 0,
      shapes: [
        {
          ty: 'gr',
          nm: shape,
          it: [
            ...SHAPES[shape],
            // Even-odd: a shape inside another is a hole.
            { ty: 'fl', c: still(colour(color)), o: still(100), r: 2 },
            { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
          ],
        },
      ],
      ip: 0,
      op: LOOP,
      st: 0,
      bm: 0,
    };
  }),
});

/**
 * The place in the list decides how a thing sways, and earlier ones lie on top. Inserting one
 * changes the movement of all that follow.
 */
const tags = () =>
  floating([
    { shape: 'tag', at: [36, 92], color: '#dbf8f1', size: 118, turn: -24 },
    { shape: 'dot', at: [118, 62], color: '#84dc86', size: 70, turn: 0 },
    { shape: 'tag', at: [352, 70], color: '#84dc86', size: 74, turn: 22 },
    { shape: 'heart', at: [24, 372], color: '#84dc86', size: 58, turn: -14 },
    { shape: 'tag', at: [370, 330], color: '#dbf8f1', size: 108, turn: 18 },
    { shape: 'dot', at: [22, 640], color: '#dbf8f1', size: 130, turn: 0 },
    { shape: 'heart', at: [366, 642], color: '#dbf8f1', size: 90, turn: 16 },
  ]);

const club = () =>
  floating([
    { shape: 'heart', at: [34, 96], color: '#84dc86', size: 96, turn: -18 },
    { shape: 'dot', at: [110, 54], color: '#0e5542', size: 60, turn: 0 },
    { shape: 'coin', at: [350, 84], color: '#b6ecdc', size: 124, turn: 0 },
    { shape: 'dot', at: [286, 50], color: '#84dc86', size: 80, turn: 0 },
    { shape: 'coin', at: [22, 318], color: '#b6ecdc', size: 70, turn: 0 },
    { shape: 'heart', at: [364, 590], color: '#84dc86', size: 66, turn: 18 },
    { shape: 'heart', at: [30, 630], color: '#b6ecdc', size: 110, turn: -12 },
    { shape: 'dot', at: [322, 650], color: '#0e5542', size: 54, turn: 0 },
  ]);

/**
 * Three seconds. Both messages have finished growing by frame 61.
 */
const END = 90;

/** From nothing past its size and back, a little less each time. */
const elastic = (share: number) => 1 - 2 ** (-9 * share) * Math.cos((share * Math.PI * 2) / 0.32);

/** Two messages that spring up one after the other. */
function messages(first: Buffer, second: Buffer) {
  // The size is that of a photographed banner, 345 by 81 at a scale of 2. The PNG is embedded, so
  // the JSON needs no file beside it. Layers find it by `id`.
  const banner = (id: string, png: Buffer) => ({
    id,
    w: 690,
    h: 162,
    u: '',
    p: `data:image/png;base64,${png.toString('base64')}`,
    e: 1,
  });
  // The layer exists from frame `from` on, but its size is 0 until `growsFrom`. `full` is the
  // final size in percent.
  const layer = (number: number, y: number, opacity: number, from: number, growsFrom: number, full: number) => {
    const frames = Array.from({ length: 46 }, (_, frame) => frame);
    // Follows `elastic` over 45 frames, a second and a half. With a `full` of 170 it starts at 0,
    // shoots up to about 234 at frame 7 and settles at 169.8. Every frame gets its own key, with
    // straight steps between them, because one eased key couldn't swing back and forth.
    const size = (frame: number) => Math.round(full * elastic(frame / 45) * 10) / 10;
    return {
      ddd: 0,
      ind: number,
      ty: 2,
      nm: `message ${number}`,
      refId: `message-${number}`,
      sr: 1,
      ks: {
        o: still(opacity),
        r: still(0),
        p: still([642, y, 0]),
        a: still([345, 81, 0]),
        s: {
          a: 1,
          k: frames.map((frame) => ({
            t: growsFrom + frame,
            s: [size(frame), size(frame), 100],
            ...(frame < 45 && { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } }),
          })),
        },
      },
      ao: 0,
      ip: from,
      op: END,
      st: 0,
      bm: 0,
    };
  };
  // Message 1 springs up first, below; message 2 follows 11 frames later above it, smaller and
  // paler. At rest they just don't touch: one ends at 281.5, the other starts at 282.3.
  return {
    v: '5.7.4',
    fr: RATE,
    ip: 0,
    op: END,
    w: 1284,
    h: 600,
    nm: 'messages',
    ddd: 0,
    assets: [banner('message-1', first), banner('message-2', second)],
    layers: [layer(2, 160, 80, 11, 16, 150), layer(1, 420, 100, 0, 5, 170)],
  };
}

/** 345 by 81 points, the shadow included. */
const banner = (look: Pick<Message, 'product' | 'angle' | 'ground' | 'lines'>) => `
  <div style="width:345px;height:81px;box-sizing:border-box;padding:1px 4px 5px">
    ${message({ ...look, card: '#f1fdf9', ink: '#0e5542', style: 'height:75px;border:1.5px solid #c9efe4;box-shadow:0 2px 3px rgba(14,85,66,.16)' })}
  </div>`;

async function main() {
  const { installBrowser, ROOT } = await import('./prepare.mjs');
  const browser = await chromium.launch({
    executablePath: installBrowser(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });
  // Buffers are written as they are, anything else as JSON with a line break at its end. Files of
  // the same name are replaced.
  const keep = (file: string, content: Buffer | object) => {
    const text = Buffer.isBuffer(content) ? content : `${JSON.stringify(content)}\n`;
    writeFileSync(join(ROOT, FOLDER, file), text);
    console.log(`${file} ${Math.round(text.length / 1024)} KB`);
  };
  // Only this folder is created when it's absent; the one for the PNG files has to be there.
  mkdirSync(join(ROOT, FOLDER, 'lottie'), { recursive: true });

  keep('png/notification.png', await photograph(browser, notification(), 3));
  keep('png/scratch-notification.png', await photograph(browser, scratchNotification(), 3));
  keep('png/members.png', await photograph(browser, members(), 3));
  const dress = banner({ product: '114011', angle: 'front', ground: '#f3ddd4', lines: [70, 92] });
  const shoe = banner({ product: '105013', angle: 'side', ground: '#dbe3d0', lines: [52, 80] });
  // The scale of 2 belongs to the 690 by 162 in `messages`; change both together. The dress
  // becomes message 1, the lower one.
  keep('lottie/messages.json', messages(await photograph(browser, dress, 2), await photograph(browser, shoe, 2)));
  keep('lottie/tags.json', tags());
  keep('lottie/club.json', club());
  // An open browser would keep the script from ending.
  await browser.close();
}

void main();
