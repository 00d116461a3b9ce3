/*
 * Draws the tops, front or back, as SVG markup, with a table of cuts instead of separate code for
 * each kind. drawTop looks up the cut and passes it to the helpers for sleeves, pockets and neck,
 * which return strings that are joined in painting order. The helpers share one system of
 * coordinates with the middle at x 500, so an edge moved in one outline usually has to move in its
 * neighbours too. Definitions go through the caller's palette, which must end up in the same
 * picture.
 */
import type { Colourway } from '../../data/colours';
import type { Kind } from '../../data/kinds';
import { line, shape, spread, trace } from '../geometry';
import { brightness, darker, fill, lighter, mix, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';
import { bothSides, crease, piece, ribbed, ridge, seam, stitched, symmetric, wallShadow } from './cloth';

export type TopKind = Extract<Kind, 'tshirt' | 'longsleeve' | 'sweatshirt' | 'hoodie' | 'jacket' | 'puffer'>;

interface Cut {
  sleeve: 'short' | 'long';
  /**
   * Also decides the colour of ribs at cuffs and hem: the panel colour with a crew neck, otherwise
   * that of the cloth beside them.
   */
  neck: 'crew' | 'hood' | 'stand';
  /**
   * Without ribs the hem and long sleeves end in a row of stitches. Short sleeves get stitches
   * either way.
   */
  hasRibs: boolean;
  /**
   * Seen on the front only, where the zip takes the middle and the mark moves to a small place on
   * the chest.
   */
  hasZip: boolean;
  /** Shoulders and sleeves in the second colour. */
  hasYoke: boolean;
  /**
   * Quilting takes the place of the loose folds, and leaves the back without a print.
   */
  isQuilted: boolean;
  /**
   * Drawn on the front only.
   */
  pocket: 'none' | 'pouch' | 'side';
  /**
   * Matters only for a front without a zip. A back that has a print gets it large whatever is set
   * here.
   */
  print: 'large' | 'small';
}

/**
 * The defaults that each cut spreads first and then overrides, so a change here reaches every kind
 * that doesn't set the field itself.
 */
const plain: Cut = {
  sleeve: 'long',
  neck: 'crew',
  hasRibs: false,
  hasZip: false,
  hasYoke: false,
  isQuilted: false,
  pocket: 'none',
  print: 'small',
};

const CUTS: Record<TopKind, Cut> = {
  tshirt: { ...plain, sleeve: 'short', print: 'large' },
  longsleeve: { ...plain, hasRibs: true, print: 'large' },
  sweatshirt: { ...plain, hasRibs: true },
  hoodie: { ...plain, neck: 'hood', hasRibs: true, pocket: 'pouch' },
  jacket: { ...plain, neck: 'stand', hasZip: true, hasYoke: true, pocket: 'side' },
  puffer: { ...plain, neck: 'stand', hasZip: true, isQuilted: true, pocket: 'side' },
};

/**
 * The corner at 640,184 is shared with both sleeves and with the shoulder seam in drawTop. Move
 * all of them together, or a gap opens at the shoulder.
 */
const BODY = symmetric('500,176! 590,160! 640,184 696,218! 704,300 708,400 714,560 720,740 714,868! 620,880 500,884');
/**
 * The right sleeve. Its point 690,300 lies inside the body, whose edge is at x 704 there, so the
 * body painted later hides the join.
 */
const SHORT_SLEEVE = shape('640,184! 700,212 780,270 836,356 884,452! 838,484 776,504! 740,450 704,400! 690,300');
const LONG_SLEEVE = shape(
  '640,184! 706,214 770,276 812,400 842,560 862,700 872,806! 834,820 786,822! 770,700 744,560 706,420! 690,300',
);
/**
 * Fits the end of the long sleeve only, and reaches about 30 below it.
 */
const CUFF = shape('868,772! 874,846! 834,856 794,852! 782,778! 826,786');

/** Padding bulges between its seams. */
function quilting(clip: string, colour: string, rows: string[]) {
  // Each row is one seam, drawn four times: a crease 16 below, a ridge 38 above, a crease 10
  // above, and last the seam itself. A row at y 296 thus has its highlight around 258 and its
  // shades around 286 and 312. The clip cuts off what these shifts push over the edge.
  return within(
    clip,
    ...rows.map(
      (row) =>
        moved('translate(0 16)', crease(row, 46, 1.3)) +
        moved('translate(0 -38)', ridge(colour, row, 44, 1.2)) +
        moved('translate(0 -10)', crease(row, 22, 1)) +
        stroke(line(row), darker(colour, 0.45), { width: 2.4, opacity: 0.55 }),
    ),
  );
}

/**
 * Draws the right sleeve; drawTop mirrors it. The colour comes separately from the colourway
 * because a yoke gives the sleeves the panel colour instead of the body's.
 */
function drawSleeve(cut: Cut, colour: string, { panel, accent }: Colourway, palette: Palette) {
  const path = cut.sleeve === 'short' ? SHORT_SLEEVE : LONG_SLEEVE;
  const clip = palette.clip(path);
  // Each length has its own folds, since those of the long sleeve run down to y 780 while the
  // short one ends near 504.
  const folds =
    cut.sleeve === 'short'
      ? [
          crease('712,392 770,400 820,360', 40, 1.3),
          crease('700,250 760,350 820,470', 50),
          ridge(colour, '720,240 800,320 850,420', 44),
        ]
      : [
          crease('708,404 770,440 820,410', 40, 1.3),
          crease('738,540 790,560 846,530', 40, 1.3),
          crease('744,590 800,600 852,640', 34, 1.2),
          crease('776,730 820,720 864,750', 34, 1.2),
          ridge(colour, '740,260 800,430 830,640', 50),
          crease('704,330 732,520 776,780', 44, 1.2),
        ];
  // The accent stripe of a yoke follows the cloth and its folds, and is clipped to the sleeve.
  // Exactly one of three endings is added: stitches for a short sleeve, a ribbed cuff, or stitches
  // for a long sleeve without ribs.
  return [
    piece(palette, path, colour, [640, 200], [880, 800]),
    cut.isQuilted
      ? quilting(clip, colour, [
          '690,330 770,300 830,320',
          '706,450 780,430 850,440',
          '730,560 800,545 870,552',
          '750,670 820,655 890,660',
          '770,772 830,760 900,764',
        ])
      : within(clip, ...folds),
    cut.sleeve === 'short' ? stitched('766,486 828,468 876,434', colour) : '',
    cut.hasYoke
      ? within(clip, stroke(line('690,200 780,276 826,400 856,560 880,720 890,830'), accent, { width: 15 }))
      : '',
    cut.sleeve === 'long' && cut.hasRibs
      ? ribbed(
          palette,
          CUFF,
          '782,778 826,786 868,772',
          '794,852 834,856 874,846',
          13,
          cut.neck === 'crew' ? panel : colour,
        )
      : '',
    cut.sleeve === 'long' && !cut.hasRibs ? stitched('782,792 826,800 870,786', colour) : '',
  ].join('');
}

/**
 * The front of the neck. drawTop paints it last, so a collar covers the top of the zip.
 */
function drawNeck(cut: Cut, colourway: Colourway, palette: Palette, mark: string) {
  const { body, panel, accent } = colourway;
  // A new kind of neck needs a case here and a branch in drawNape, which treats whatever is
  // neither hood nor stand as a crew neck.
  switch (cut.neck) {
    case 'crew': {
      const inside = symmetric('500,150! 560,152 592,162! 584,200 552,236 500,248');
      const ring = `${symmetric('500,232! 546,222 574,190 580,158! 604,166! 598,206 562,252 500,266')}`;
      const colour = cut.hasRibs ? panel : body;
      // From the back forward: the dark inside, the far edge of the neckline, the label, then the
      // ring with its shadow 4 lower. The label is 44 by 26 from 478,186, so its middle is
      // 500,199, where the mark is centred. The 48 rib lines follow a line along the ring; adding
      // 90 to the angle turns each across it, so where the ring runs level they stand upright.
      // They are longer than the ring is wide, and the clip trims them.
      return [
        fill(
          inside,
          palette.linear(0, 150, 0, 250, [
            [0, darker(body, 0.3)],
            [1, darker(body, 0.6)],
          ]),
        ),
        fill(symmetric('500,150! 560,152 592,162! 556,176 500,180'), darker(colour, 0.22)),
        moved('translate(478 186)', fill('M0 0h44v26h-44Z', '#f6f4ef')),
        moved('translate(500 199) scale(0.18) translate(-50 -50)', stamp(mark, '#26262c')),
        moved('translate(0 4)', fill(ring, '#14141f', 0.18)),
        piece(palette, ring, colour),
        within(
          palette.clip(ring),
          ...spread(trace(line('398,160 410,210 452,248 500,258 548,248 590,210 602,160')), 48).map(
            ({ at: [x, y], angle }) =>
              moved(
                `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(angle + 90).toFixed(0)})`,
                stroke('M-22 0h44', darker(colour, 0.45), { width: 1.8, opacity: 0.28 }),
              ),
          ),
        ),
      ].join('');
    }
    case 'hood': {
      const hood = symmetric('500,58! 574,72 622,128 640,204 626,262! 580,296 500,330');
      const opening = symmetric('500,104! 552,116 586,164 592,220 566,270 500,314');
      // Only the sign of side counts. The two cords have their own points, ending at y 430 and
      // 404, so they don't hang as mirror images. The darker line below is 2.5 wider, which leaves
      // a rim of 1.25 on each side.
      const string = (side: number) => {
        const along = side > 0 ? '546,286 556,350 548,430' : '454,286 446,340 452,404';
        return stroke(line(along), darker(accent, 0.3), { width: 9 }) + stroke(line(along), accent, { width: 6.5 });
      };
      // The opening is painted over the hood in the panel colour, as its lining. The cords come
      // last, because they hang over the eyelets at y 284.
      return [
        piece(palette, hood, body, [380, 60], [620, 320]),
        within(
          palette.clip(hood),
          crease('600,130 624,200 600,270', 40),
          crease('400,130 376,200 400,270', 40),
          ridge(body, '430,90 500,74 570,90', 26),
        ),
        fill(
          opening,
          palette.linear(0, 110, 0, 314, [
            [0, darker(panel, 0.28)],
            [1, darker(panel, 0.66)],
          ]),
        ),
        seam('500,104 500,170', darker(panel, 0.3)),
        stroke(opening, darker(body, 0.3), { width: 3, opacity: 0.6 }),
        stitched('430,170 410,222 436,276 490,318', body, 12),
        stitched('570,170 590,222 564,276 510,318', body, -12),
        `<circle cx="454" cy="284" r="6" fill="${darker(accent, 0.4)}"/><circle cx="546" cy="284" r="6" fill="${darker(accent, 0.4)}"/>`,
        string(1),
        string(-1),
      ].join('');
    }
    case 'stand': {
      const collar = symmetric('500,118! 560,112 596,108! 612,150 606,196! 560,222 500,230');
      const inside = symmetric('500,96! 556,98 596,108! 560,126 500,132');
      const colour = cut.hasYoke ? accent : body;
      // The collar covers the lower part of the dark inside, leaving a strip above it visible. A
      // quilted collar gets a single seam in place of the stitches.
      return [
        fill(inside, darker(panel, 0.5)),
        piece(palette, collar, colour, [400, 100], [600, 230]),
        cut.isQuilted
          ? quilting(palette.clip(collar), colour, ['396,168 500,184 604,168'])
          : stitched('400,122 500,136 600,122', colour),
      ].join('');
    }
  }
}

function drawPockets(cut: Cut, { body, accent }: Colourway, palette: Palette) {
  if (cut.pocket === 'pouch') {
    const pouch = symmetric('500,604! 590,604! 636,700 650,812! 500,818');
    return [
      moved('translate(0 4)', fill(pouch, '#14141f', 0.16)),
      piece(palette, pouch, body, [350, 600], [650, 820]),
      stitched('410,616 590,616', body),
      bothSides(palette, stitched('582,610 626,704 640,806', body), crease('640,720 626,660 600,612', 22)),
      within(palette.clip(pouch), crease('430,800 470,720 440,640', 34, 0.7)),
    ].join('');
  }
  if (cut.pocket === 'side') {
    return bothSides(
      palette,
      stroke(line('596,668 640,780'), darker(body, 0.55), { width: 9, opacity: 0.7 }),
      stroke(line('592,668 636,780'), lighter(body, 0.3), { width: 2.5, opacity: 0.6 }),
      fill('M632 776h10v26h-10Z', accent),
    );
  }
  return '';
}

export function drawTop(kind: TopKind, view: 'front' | 'back', colourway: Colourway, palette: Palette, mark: string) {
  const { body, panel, accent } = colourway;
  const cut = CUTS[kind];
  const clip = palette.clip(BODY);
  const sleeveColour = cut.hasYoke ? panel : body;
  // Keeps the mark readable on the cloth. With a body of brightness 0.8, an accent of 0.6 is used
  // as it is, but one of 0.75 differs by only 0.05 and is mixed with the dark tone. On a body of
  // 0.5 or less the light tone is mixed in.
  const ink =
    Math.abs(brightness(accent) - brightness(body)) > 0.12
      ? accent
      : mix(accent, brightness(body) > 0.5 ? '#1b1b22' : '#f6f4ee', 0.6);
  const hem = symmetric('500,832! 620,828 720,816! 716,888! 620,900 500,904');
  const isFront = view === 'front';
  // Most folds differ between left and right, so they are written out for the whole body instead
  // of being mirrored.
  const folds = [
    crease('706,404 640,462 540,480', 44, 1.2),
    crease('294,404 350,474 420,500', 40, 1.2),
    crease('716,520 650,590 610,700', 60),
    crease('286,640 350,720 366,850', 56),
    crease('690,700 640,760 560,800', 44),
    crease('300,500 370,560 470,580', 34, 0.8),
    ridge(body, '420,330 396,540 420,800', 90),
    ridge(body, '604,300 620,500 570,720', 60, 0.8),
    crease('636,240 680,320 704,390', 36, 0.9),
    crease('364,240 320,320 296,390', 36, 0.9),
  ];
  // Wider than the body at the shoulders, so it has to be drawn within the body's clip.
  const yoke = symmetric('500,140! 596,140! 720,200! 716,380! 610,396 500,400');
  // The mark is centred on its point 50,50 before it is scaled. At scale 2 a mark of 100 covers x
  // 400 to 600 and y 340 to 540 on the front; on the back it is a little smaller and higher.
  const print =
    cut.print === 'large' || !isFront
      ? moved(`translate(500 ${isFront ? 440 : 420}) scale(${isFront ? 2 : 1.7}) translate(-50 -50)`, stamp(mark, ink))
      : moved('translate(600 372) scale(0.62) translate(-50 -50)', stamp(mark, ink));
  // The dashes are the teeth, with the darker line showing between them. Butt ends matter: round
  // ones would add 4 to each end of a dash and close the gaps of 3. The zip isn't clipped, so it
  // stops at y 884, where the body ends in the middle.
  const zip = [
    stroke('M500 130V884', darker(body, 0.5), { width: 13, opacity: 0.9, cap: 'butt' }),
    stroke('M500 130V884', lighter(accent, 0.2), { width: 8, dash: '3 3', cap: 'butt' }),
    stitched('478,236 478,880', body),
    stitched('522,236 522,880', body),
    fill('M494 196h12l3 44h-18Z', accent),
  ].join('');
  // Shadows come first, then sleeves, then the body over their inner edges. The print follows the
  // folds, so they don't shade it, unlike in dresses.ts. The hem goes over the body's lower edge,
  // the zip over the hem, and the neck over everything. On a front with a zip the small chest mark
  // replaces the print; it takes the accent colour on a yoke, because the ink was chosen against
  // the body colour and the yoke has the panel's.
  return [
    wallShadow(palette, BODY),
    bothSides(palette, wallShadow(palette, cut.sleeve === 'short' ? SHORT_SLEEVE : LONG_SLEEVE)),
    bothSides(palette, drawSleeve(cut, sleeveColour, colourway, palette)),
    piece(palette, BODY, body),
    within(
      clip,
      cut.hasYoke
        ? piece(palette, yoke, panel, [300, 140], [700, 400]) + stitched('280,384 500,408 720,384', panel)
        : '',
      cut.isQuilted
        ? quilting(
            clip,
            body,
            [296, 396, 496, 596, 696, 796].map((y) => `270,${y} 400,${y + 12} 500,${y + 14} 600,${y + 12} 730,${y}`),
          )
        : folds.join(''),
    ),
    bothSides(palette, seam('640,184 690,300 704,400', body)),
    isFront && !cut.hasZip ? print : '',
    isFront && cut.hasZip
      ? moved('translate(596 356) scale(0.6) translate(-50 -50)', stamp(mark, cut.hasYoke ? accent : ink))
      : '',
    isFront ? drawPockets(cut, colourway, palette) : cut.isQuilted ? '' : print,
    cut.hasRibs
      ? ribbed(
          palette,
          hem,
          '280,816 500,832 720,816',
          '284,890 500,904 716,890',
          58,
          cut.neck === 'crew' ? panel : body,
        )
      : stitched('288,856 500,868 712,856', body),
    isFront && cut.hasZip ? zip : '',
    isFront ? drawNeck(cut, colourway, palette, mark) : drawNape(cut, colourway, palette),
  ].join('');
}

/**
 * The back counterpart of drawNeck, also painted last. A hood hangs down over the shoulders to y
 * 352 and returns early, since it hides the neckline.
 */
function drawNape(cut: Cut, { body, panel, accent }: Colourway, palette: Palette) {
  if (cut.neck === 'hood') {
    const hood = symmetric('500,64! 576,80 626,140 640,220 600,300 500,352');
    return [
      moved('translate(0 8)', fill(hood, '#14141f', 0.2)),
      piece(palette, hood, body, [380, 60], [620, 350]),
      seam('500,66 500,350', body),
      within(
        palette.clip(hood),
        crease('600,150 620,230 560,320', 44),
        crease('400,150 380,230 440,320', 44),
        ridge(body, '460,100 440,200 470,300', 40),
      ),
    ].join('');
  }
  // The same choice as in drawNeck, so front and back match: a sweatshirt has the panel colour on
  // both, a t-shirt the body's.
  const colour = cut.neck === 'stand' ? (cut.hasYoke ? accent : body) : cut.hasRibs ? panel : body;
  const band =
    cut.neck === 'stand'
      ? symmetric('500,104! 560,106 598,114! 608,160 604,190! 556,200 500,202')
      : symmetric('500,156! 556,156 596,152! 606,176! 560,186 500,188');
  return piece(palette, band, colour, [400, 100], [600, 210]) + stitched('398,178 500,196 602,178', seamOn(colour));
}
