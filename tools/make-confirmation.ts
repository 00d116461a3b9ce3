// Draws what plays while an order is confirmed and once it is: `npx tsx tools/make-confirmation.ts`.
// The drawings are kept in the repository, so this runs only when they change.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { animation, box, type Colour, circle, drawn, fill, fixed, group, line, moving, stroke } from './lottie';

/**
 * Side of the square canvas. Layers are placed in these units, so 500, 500 is its middle.
 */
const SIZE = 1000;
/** Long enough to be seen, short enough for somebody who waits for it. */
const FRAMES = 108;

/**
 * Colours are given in parts of 1 and not of 255: 0.078 stands for 20 of 255. The fourth number is
 * the opacity.
 */
const INK: Colour = [0.078, 0.078, 0.078, 1];
const PAPER: Colour = [1, 1, 1, 1];
const GROUND: Colour = [0.949, 0.949, 0.949, 1];
const SHADE: Colour = [0.85, 0.85, 0.85, 1];
const GREY: Colour = [0.62, 0.62, 0.62, 1];
const GREEN: Colour = [0.078, 0.745, 0.51, 1];
/**
 * This colour and the next go into the second check mark only.
 */
const FOREST: Colour = [0.055, 0.333, 0.259, 1];
const LEAF: Colour = [0.518, 0.863, 0.525, 1];

/**
 * The first entry holds the layer's transform. `animation` lays it over an opacity and a scale of
 * 100, so a layer names only what differs, but its position has no default there. The groups after
 * it are drawn with the first one on top.
 */
type Layer = [ks: object, ...shapes: object[]];

/**
 * A box is placed by its middle, so this one has to sit at 500, 500 to reach from 0 to 1000 on
 * both sides. It covers the whole canvas and therefore comes last in a list of layers.
 */
const ground: Layer = [{ p: fixed([500, 500]) }, group(box(0, 0, SIZE, SIZE), fill(GROUND))];
/**
 * Each frame is a time, then the width and height in percent. The parcel passes the times of its
 * own fall, so both have to change together: at 30 it is 24 units up and the shadow shrinks to 92
 * percent, and at 38 both are back at rest.
 */
const shadow = (width: number, ...frames: [number, number, number][]): Layer => [
  { p: fixed([500, 716]), s: moving(...frames) },
  group(circle(0, 0, width, 26), fill(SHADE)),
];

/** A parcel drops in, is taped and gets its label. */
const parcel = animation(SIZE, SIZE, FRAMES, [
  [
    { p: fixed([570, 640]), s: moving([64, 0, 0], [80, 112, 112], [88, 100, 100]) },
    group(
      line([
        [-34, -14],
        [34, -14],
      ]),
      line([
        [-34, 10],
        [12, 10],
      ]),
      stroke(GREY, 9),
    ),
    group(box(0, 0, 120, 84, 10), fill(PAPER)),
  ],
  [
    { p: fixed([500, 560]) },
    group(
      line([
        [0, -140],
        [0, 40],
      ]),
      drawn([34, 0], [62, 100]),
      stroke(GREEN, 44),
    ),
  ],
  [
    { p: moving([0, 500, -200], [22, 500, 560], [30, 500, 536], [38, 500, 560]) },
    group(
      line(
        [
          [-190, -140],
          [190, -140],
          [170, -190],
          [-170, -190],
        ],
        true,
      ),
      fill([0.2, 0.2, 0.2, 1]),
    ),
    group(box(0, 5, 380, 290, 14), fill(INK)),
  ],
  shadow(420, [0, 20, 60], [22, 100, 100], [30, 92, 100], [38, 100, 100]),
  ground,
]);

/**
 * The light hub comes first because earlier groups lie on top; the other way round the tyre would
 * cover it. Its middle at 96 is the lower edge of the van's body. With the van at 600 the tyre
 * ends at 600 + 96 + 44 = 740, just above the road's line.
 */
const wheel = (x: number) => [
  group(circle(x, 96, 34), fill(GROUND)),
  group(circle(x, 96, 88), fill([0.2, 0.2, 0.2, 1])),
];

/** A van comes by, stops for a moment and drives on. */
const van = animation(SIZE, SIZE, FRAMES, [
  [
    {
      p: moving([0, -320, 600], [40, 500, 600], [62, 500, 600], [104, 1340, 600]),
      r: moving([0, 0], [34, 0], [42, 3], [50, 0], [62, 0], [70, -3], [80, 0]),
    },
    ...wheel(-130),
    ...wheel(150),
    group(box(-60, -44, 110, 18, 9), fill(GREEN)),
    group(
      line(
        [
          [120, -70],
          [176, -70],
          [212, -4],
          [120, -4],
        ],
        true,
      ),
      fill(GROUND),
    ),
    group(
      line(
        [
          [92, -104],
          [190, -104],
          [250, 0],
          [250, 96],
          [92, 96],
        ],
        true,
      ),
      fill([0.25, 0.25, 0.25, 1]),
    ),
    group(box(-90, -30, 380, 252, 16), fill(INK)),
  ],
  [
    { p: moving([0, 900, 0], [40, 300, 0], [62, 300, 0], [104, -500, 0]) },
    group(
      line([
        [-120, 560],
        [20, 560],
      ]),
      line([
        [300, 610],
        [400, 610],
      ]),
      line([
        [700, 540],
        [860, 540],
      ]),
      stroke(SHADE, 12),
    ),
  ],
  [
    { p: fixed([500, 746]) },
    group(
      line([
        [-460, 0],
        [460, 0],
      ]),
      stroke(SHADE, 10),
    ),
  ],
  ground,
]);

/**
 * One printed line, starting 50 units inside the paper's left edge. `drawn` stands after the line
 * because it trims the paths before it in the group. `row(50, 190, 62)` runs from -130 to 60 and
 * grows between frames 62 and 76.
 */
const row = (y: number, width: number, from: number) =>
  group(
    line([
      [-130, y],
      [-130 + width, y],
    ]),
    drawn([from, 0], [from + 14, 100]),
    stroke(GREY, 14),
  );

/** A receipt comes out of the till, line by line. */
const receipt = animation(SIZE, SIZE, FRAMES, [
  [{ p: fixed([500, 316]) }, group(box(0, 0, 470, 76, 38), fill(INK))],
  // Hides the paper that is still inside.
  [{ p: fixed([500, 158]) }, group(box(0, 0, SIZE, 316), fill(GROUND))],
  [
    { p: moving([0, 500, 20], [30, 500, 250], [54, 500, 400], [82, 500, 566]) },
    group(
      line([
        [-130, 130],
        [130, 130],
      ]),
      drawn([74, 0], [92, 100]),
      stroke(GREEN, 26),
    ),
    row(50, 190, 62),
    row(0, 240, 52),
    row(-50, 150, 42),
    row(-100, 220, 32),
    group(
      line(
        [
          [-180, -250],
          [180, -250],
          [180, 210],
          [120, 180],
          [60, 210],
          [0, 180],
          [-60, 210],
          [-120, 180],
          [-180, 210],
        ],
        true,
      ),
      fill(PAPER),
    ),
  ],
  ground,
]);

/** A disc grows in, a ring leaves it, and the check mark draws itself over it. */
const check = (disc: Colour, mark: Colour) =>
  animation(SIZE, SIZE, 154, [
    [
      { p: fixed([500, 500]) },
      group(
        line([
          [-112, 8],
          [-34, 86],
          [122, -84],
        ]),
        drawn([44, 0], [84, 100]),
        stroke(mark, 44),
      ),
    ],
    [
      { p: fixed([500, 500]), s: moving([0, 0, 0], [34, 108, 108], [48, 100, 100]) },
      group(circle(0, 0, 480), fill(disc)),
    ],
    [
      { p: fixed([500, 500]), s: moving([30, 90, 90], [110, 190, 190]), o: moving([0, 0], [30, 60], [110, 0]) },
      group(circle(0, 0, 480), stroke(disc, 18)),
    ],
  ]);

/**
 * Each key becomes a file's name. After a renaming the former file stays in the folder until
 * somebody deletes it. Both check marks share one movement and differ in their colours alone; they
 * have no ground, so what lies behind them shows around the disc.
 */
const drawings = {
  'order-parcel': parcel,
  'order-van': van,
  'order-receipt': receipt,
  'order-check': check(INK, PAPER),
  'order-check-lumisse': check(FOREST, LEAF),
};

// The path starts at this script's folder, so it can be called from anywhere. Files are
// overwritten, but the folder has to exist, since `writeFileSync` creates none.
for (const [name, drawing] of Object.entries(drawings))
  writeFileSync(join(__dirname, `../packages/core-resources/lottie/${name}.json`), JSON.stringify(drawing));
