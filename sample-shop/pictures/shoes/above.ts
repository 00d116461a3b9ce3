/*
 * Draws a pair of closed shoes from straight above and from straight below, as strings of SVG
 * markup. Either view builds one shoe around the origin and places it twice over a common shadow,
 * once plain and once mirrored. Seen from above, the layers are sole, upper, opening, tongue and
 * laces; seen from below, a tread is cut to the foot. Later pieces cover earlier ones, so the
 * order within each array is part of the drawing.
 */
import type { Colourway } from '../../data/colours';
import { beside, line, polyline, shape, spread, trace } from '../geometry';
import { brightness, darker, fill, lighter, mix, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';
import { type Side, sewn } from './side';

/** A right shoe that points up, around its own middle. The left one is its mirror image. */
const FOOT =
  '-62,-412 20,-408 92,-362 138,-270 152,-170 142,-60 120,60 114,180 114,290 90,380 16,420 -54,410 -96,350 -106,240 -104,120 -114,0 -130,-110 -142,-220 -132,-320 -104,-382';

/**
 * Its points run from y -412 at the toes to 420 at the heel. Slides and sandals use it too, so a
 * change here also moves their rims and clips.
 */
export const FOOT_SHAPE = shape(FOOT);

/**
 * Heights of the lace rows, 50 apart, from the toes towards the ankle. Eyelets and crossings both
 * follow them, but the top bar at -178 and the knot at 62 to 88 are fixed numbers and do not.
 */
const ROWS = [-178, -128, -78, -28, 22, 72];
/**
 * Half the gap between the eyelet rows, widening towards the ankle: 44.84 at y -178 and 62.34 at y
 * 72. Callers add their own margin, 6 for the top bar, 8 for crossings and 12 for eyelets.
 */
const halfThroat = (y: number) => 44 + (y + 190) * 0.07;

function drawLacing(colour: string, palette: Palette) {
  // Lays ever narrower strokes on one path, so the wider ones show as edges: a width of 15 gives
  // 16 dark, 12 light and 9 dashed. The width has to stay above 6 for the dashes to have any.
  const bar = (x1: number, y1: number, x2: number, y2: number, width: number) => {
    const path = `M${x1.toFixed(1)} ${y1}L${x2.toFixed(1)} ${y2}`;
    return [
      moved('translate(2 5)', stroke(path, '#14141f', { width, opacity: 0.22 })),
      stroke(path, darker(colour, 0.24), { width: width + 1 }),
      stroke(path, lighter(colour, 0.15), { width: width - 3 }),
      stroke(path, darker(colour, 0.2), { width: width - 6, dash: '1.5 4', cap: 'butt', opacity: 0.6 }),
    ].join('');
  };
  // Joins each row to the one before it with two bars, the second lying over the first. The first
  // pair runs between x 52.84 at y -178 and x 56.34 at y -128, on opposite sides.
  const crossed = ROWS.slice(1).map((y, index) => {
    // Since the first row is sliced off, index points at the row before y. It is always in range,
    // and the fallback only satisfies the type of an indexed read.
    const [from, to] = [halfThroat(ROWS[index] ?? y) + 8, halfThroat(y) + 8];
    return bar(-from, ROWS[index] ?? y, to, y, 15) + bar(from, ROWS[index] ?? y, -to, y, 15);
  });
  const knot = fill(
    shape('-16,62 16,62 18,88 -18,88'),
    palette.linear(0, 60, 0, 90, [
      [0, lighter(colour, 0.2)],
      [1, darker(colour, 0.18)],
    ]),
  );
  // A side of -1 mirrors the loop and its loose end. Each is stroked dark and then 3.5 narrower in
  // a lighter tone, which leaves an edge of 1.75 on both sides.
  const loop = (side: number) =>
    moved(
      `translate(0 76) scale(${side} 1)`,
      stroke(line('10,0 60,-34 104,-14 96,18 50,18 10,4'), darker(colour, 0.24), { width: 13 }),
      stroke(line('10,0 60,-34 104,-14 96,18 50,18 10,4'), lighter(colour, 0.1), { width: 9.5 }),
      stroke(line('8,6 40,50 62,104'), darker(colour, 0.24), { width: 12 }),
      stroke(line('8,6 40,50 62,104'), lighter(colour, 0.1), { width: 8.5 }),
    );
  // The knot comes last because it hides where the two loops start.
  return [bar(-halfThroat(-178) - 6, -178, halfThroat(-178) + 6, -178, 16), ...crossed, loop(1), loop(-1), knot].join(
    '',
  );
}

function drawRight(side: Side, colourway: Colourway, palette: Palette, mark: string): string {
  const { body, panel, sole, accent } = colourway;
  // These are names of colourway entries, not colours, so they are looked up as colourway[toe]. A
  // toe of 'body' means the toe has no colour of its own, and only then does a court shoe get its
  // air holes.
  const { toe, throat, heel } = side.plan;
  // Smaller than FOOT by some 14 at the widest points, so a rim of the sole stays visible all
  // round.
  const upper = shape(
    '-58,-396 18,-392 84,-348 126,-262 138,-168 128,-60 106,60 100,180 100,288 78,366 12,402 -48,394 -84,340 -92,240 -90,120 -100,0 -116,-110 -128,-220 -118,-312 -92,-368',
  );
  // Lets the toe, throat and heel pieces run out to x 160 or beyond the ends, since whatever
  // leaves the upper is cut off.
  const clip = palette.clip(upper);
  // Laces normally share the sole's colour. With a body at 0.3 and a sole at 0.3 they would sink
  // into the shoe, so they are lightened; with a sole at 0.8 they stay as they are.
  const laceColour = brightness(body) < 0.35 && brightness(sole) < 0.4 ? lighter(sole, 0.12) : sole;
  const weave = side.texture ? fill(upper, palette.dots(8, 2.2, darker(body, 0.55), 0.25)) : '';
  const opening = shape('-56,96! -30,120 30,120 62,96! 76,180 74,280 50,344 8,362 -38,348 -62,290 -66,190');
  const insole = shape('-40,190 -20,170 30,170 50,194 56,270 40,322 6,338 -28,326 -48,270');
  // A function, so that a shoe without laces asks the palette for nothing here. The eyelets sit 4
  // farther out than the ends of the crossed laces and are painted before them, so the laces lie
  // on top.
  const drawTongue = () =>
    [
      sewn(
        palette,
        shape('-38,-180 -10,-196 10,-196 38,-180 50,0 62,110! 50,146 0,158 -50,146 -60,110! -50,0'),
        panel,
        7,
        -190,
        160,
      ),
      moved('translate(0 126) scale(0.3) translate(-50 -50)', stamp(mark, seamOn(panel))),
      ...ROWS.flatMap((y) =>
        [-1, 1].map(
          (edge) =>
            `<circle cx="${(edge * (halfThroat(y) + 12)).toFixed(1)}" cy="${y}" r="6.5" fill="${darker(body, 0.7)}"/>`,
        ),
      ),
    ].join('');
  return [
    fill(
      FOOT_SHAPE,
      palette.linear(-140, 0, 150, 0, [
        [0, darker(sole, 0.16)],
        [0.4, lighter(sole, 0.4)],
        [1, darker(sole, 0.1)],
      ]),
    ),
    stroke(beside(FOOT_SHAPE, 7), darker(sole, 0.35), { width: 2, dash: '6 5', opacity: 0.6 }),
    fill(
      upper,
      palette.radial(0, -120, 190, 420, [
        [0, lighter(body, 0.22)],
        [0.6, body],
        [1, darker(body, 0.18)],
      ]),
    ),
    within(
      clip,
      weave,
      sewn(
        palette,
        shape('-160,-430! 160,-430! 160,-262! 110,-276 40,-236 0,-226 -40,-236 -100,-272 -160,-262!'),
        colourway[toe],
        8,
        -420,
        -220,
      ),
      toe === 'body' && side.tread === 'court'
        ? spread(trace(line('-52,-318 0,-304 52,-318')), 7)
            .concat(
              spread(trace(line('-44,-290 0,-276 44,-290')), 6),
              spread(trace(line('-26,-342 0,-334 26,-342')), 4),
            )
            .map(
              ({ at: [x, y] }) =>
                `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="4.4" fill="${darker(body, 0.6)}"/>`,
            )
            .join('')
        : '',
      sewn(
        palette,
        shape('-160,420! -160,240! -100,228 -86,300 -40,366 6,378 52,360 92,296 104,228 160,240! 160,420!'),
        colourway[heel],
        8,
        230,
        420,
      ),
      side.laces
        ? sewn(
            palette,
            shape(
              '0,-216! 50,-206 84,-150 96,-60 96,60 84,130 60,104! -54,104! -78,130 -88,60 -88,-60 -80,-150 -48,-206!',
            ),
            colourway[throat],
            8,
            -210,
            130,
          )
        : '',
      fill(
        upper,
        palette.linear(-130, 0, 140, 0, [
          [0, '#14141f', 0.24],
          [0.2, '#14141f', 0],
          [0.8, '#14141f', 0],
          [1, '#14141f', 0.26],
        ]),
      ),
      fill(
        upper,
        palette.radial(-20, -330, 80, 50, [
          [0, '#ffffff', brightness(colourway[toe]) > 0.5 ? 0.55 : 0.24],
          [1, '#ffffff', 0],
        ]),
      ),
    ),
    fill(opening, darker(panel, 0.68)),
    fill(
      insole,
      palette.linear(0, 170, 0, 340, [
        [0, darker(accent, 0.5)],
        [1, darker(accent, 0.14)],
      ]),
    ),
    moved(
      'translate(4 276) scale(0.5) translate(-50 -50)',
      stamp(mark, mix(accent, brightness(accent) > 0.5 ? '#14141f' : '#ffffff', 0.6), 0.8),
    ),
    stroke(opening, lighter(panel, 0.14), { width: 13 }),
    stroke(opening, darker(panel, 0.24), { width: 2, dash: '6 4', opacity: 0.6 }),
    side.laces ? drawTongue() + drawLacing(laceColour, palette) : '',
  ].join('');
}

/** Under two shoes that lie side by side. */
export const pairShadow = (palette: Palette) =>
  [336, 684]
    .map((x) => {
      // The gradient shares its centre and radii with the ellipse, so it has faded to nothing
      // exactly at the rim. That centre differs per shoe, hence one gradient for each.
      const soft = palette.radial(x, 516, 190, 452, [
        [0, '#25232b', 0.5],
        [0.72, '#25232b', 0.34],
        [1, '#25232b', 0],
      ]);
      return `<ellipse cx="${x}" cy="516" rx="190" ry="452" fill="${soft}"/>`;
    })
    .join('');

/** A pair as the wearer sees it. */
export function drawAbove(side: Side, colourway: Colourway, palette: Palette, mark: string): string {
  // Built once and placed twice. Transforms work from right to left: the left shoe is mirrored
  // around its own middle, then turned, then moved. The point (100, 0) ends near x 226 on the left
  // and x 774 on the right, equally far from 500.
  const right = drawRight(side, colourway, palette, mark);
  return [
    pairShadow(palette),
    moved('translate(326 500) rotate(-3) scale(-1 1)', right),
    moved('translate(674 500) rotate(3)', right),
  ].join('');
}

/** Grooves as lines and blocks across the whole sole, to be cut to its shape. */
function treadPattern(side: Side, rubber: string, accent: string): string {
  const dark = darker(rubber, 0.34);
  // Rounds up so that the rows reach the heel: a step of 26 gives 34 rows, from -430 to 428.
  const rows = (step: number) => Array.from({ length: Math.ceil(860 / step) }, (_, index) => -430 + index * step);
  // Every case returns and there is no default, so under strict null checks the string return type
  // demands a case for each new tread.
  switch (side.tread) {
    case 'court': {
      const ring = (x: number, y: number) =>
        [64, 48, 32, 16]
          .map((radius) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${dark}" stroke-width="5"/>`)
          .join('');
      // The discs cover the zigzag and the rings go on top. The second set is scaled to fit its
      // smaller disc: 64 × 0.82 is about 52, within 62.
      return [
        ...rows(17).map((y) =>
          stroke(
            polyline([
              [-160, y],
              [-80, y + 16],
              [0, y],
              [80, y + 16],
              [160, y],
            ]),
            dark,
            { width: 4.5 },
          ),
        ),
        `<circle cx="4" cy="-210" r="76" fill="${accent}"/><circle cx="8" cy="270" r="62" fill="${accent}"/>`,
        moved('translate(4 -210)', ring(0, 0)),
        moved('translate(8 270) scale(0.82)', ring(0, 0)),
      ].join('');
    }
    case 'waffle':
      return rows(26)
        .flatMap((y, row) =>
          Array.from({ length: 13 }, (_, index) => {
            // Odd rows shift by half a step, so the diamonds interlock. Rows 11 to 18, y -144 to
            // 38, take on the accent.
            const x = -170 + index * 28 + (row % 2) * 14;
            return fill(
              polyline(
                [
                  [x, y - 11],
                  [x + 12, y],
                  [x, y + 11],
                  [x - 12, y],
                ],
                true,
              ),
              row > 10 && row < 19 ? mix(rubber, accent, 0.7) : dark,
            );
          }),
        )
        .join('');
    case 'pods':
      return [
        fill(shape('-110,-400 0,-420 110,-380 150,-240 130,-90 60,-40 -60,-40 -130,-100 -150,-260'), accent),
        fill(shape('-100,150 0,120 110,150 124,300 60,420 -50,420 -110,300'), accent),
        ...rows(40).map((y) => stroke(line(`-170,${y + 20} 0,${y} 170,${y + 20}`), darker(accent, 0.4), { width: 7 })),
        fill(shape('-16,-430 16,-430 26,0 20,430 -10,430 -24,0'), darker(rubber, 0.16)),
      ].join('');
    // Bars rise outwards from a channel 36 wide, each with a light strip 6 high along its upper
    // edge.
    case 'lugs':
      return rows(58)
        .flatMap((y) =>
          [-1, 1].map(
            (edge) =>
              fill(
                polyline(
                  [
                    [edge * 18, y],
                    [edge * 170, y - 30],
                    [edge * 170, y + 4],
                    [edge * 18, y + 34],
                  ],
                  true,
                ),
                dark,
              ) +
              fill(
                polyline(
                  [
                    [edge * 18, y],
                    [edge * 170, y - 30],
                    [edge * 170, y - 24],
                    [edge * 18, y + 6],
                  ],
                  true,
                ),
                lighter(rubber, 0.16),
              ),
          ),
        )
        .join('');
    case 'blocks':
      return rows(46)
        .flatMap((y, row) =>
          Array.from({ length: 7 }, (_, index) => {
            // Neighbours are 58 apart and 48 wide, leaving grooves of 10. The accent falls on
            // blocks 0 and 5 of row 0, block 4 of row 1 and block 3 of row 2, which makes
            // diagonals.
            const x = -190 + index * 58 + (row % 2) * 29;
            return fill(
              polyline(
                [
                  [x, y],
                  [x + 24, y + 12],
                  [x + 24, y + 30],
                  [x, y + 42],
                  [x - 24, y + 30],
                  [x - 24, y + 12],
                ],
                true,
              ),
              (row + index) % 5 === 0 ? accent : dark,
            );
          }),
        )
        .join('');
  }
}

export function drawSoles(side: Side, colourway: Colourway, palette: Palette, mark: string): string {
  const { sole, accent, body } = colourway;
  const rubber = side.tread === 'lugs' ? darker(mix(sole, body, 0.5), 0.5) : sole;
  // Keeps the tread off the rim. The same outline is stroked at the end, over the edge where the
  // pattern is cut.
  const inner = palette.clip(beside(FOOT_SHAPE, 13));
  const one = [
    fill(
      FOOT_SHAPE,
      palette.linear(-150, -300, 150, 300, [
        [0, lighter(rubber, 0.3)],
        [1, darker(rubber, 0.16)],
      ]),
    ),
    within(
      inner,
      treadPattern(side, rubber, accent),
      fill(shape('-90,-6 0,-20 112,-6 100,60 98,112 0,124 -84,112 -92,60'), lighter(rubber, 0.1)),
      fill(
        FOOT_SHAPE,
        palette.linear(-150, 0, 150, 0, [
          [0, '#14141f', 0.2],
          [0.3, '#14141f', 0],
          [0.75, '#ffffff', 0.08],
          [1, '#14141f', 0.16],
        ]),
      ),
    ),
    stroke(beside(FOOT_SHAPE, 13), darker(rubber, 0.3), { width: 2.5, opacity: 0.7 }),
  ].join('');
  // Placed outside the mirrored group so that the mark reads the same way on both soles. The
  // positions match x 4 on either foot: 326 + 4 and 674 - 4.
  const stampAt = (x: number) =>
    moved(`translate(${x} 552) scale(0.66) translate(-50 -50)`, stamp(mark, darker(rubber, 0.5), 0.85));
  // Turned over in its place, a left shoe shows the outline of a right one, so here the right sole
  // is mirrored, the reverse of drawAbove.
  return [
    pairShadow(palette),
    moved('translate(326 500)', one),
    moved('translate(674 500) scale(-1 1)', one),
    stampAt(330),
    stampAt(670),
  ].join('');
}
