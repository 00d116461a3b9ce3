import type { Colourway } from '../../data/colours';
import { beside, line, shape, spread, trace } from '../geometry';
import { brightness, darker, fill, lighter, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';

/** Which of a colourway's colours a part takes. */
export type Part = 'body' | 'panel' | 'accent' | 'sole';

/** The pattern under the sole. */
export type Tread = 'court' | 'waffle' | 'pods' | 'lugs' | 'blocks';

export interface Panel {
  outline: string;
  part: Part;
  /** How far the seam runs inside the edge; 0 for none. */
  seam?: number;
  /** Rows of small holes, as lines to follow. */
  holes?: { along: string; count: number }[];
}

export interface Side {
  /** The outline from the toe over the collar to the heel; below, it ends under the sole. */
  upper: string;
  /** A thicker sole raises everything above it. */
  lift?: number;
  tongue?: string;
  /** The far side of the collar, seen through the opening. */
  opening: string;
  /** The padded rim between the opening and the upper. */
  rim: string;
  panels: Panel[];
  laces: { along: string; count: number; width: number; lean: number; length: number } | null;
  /** Where the brand's mark lies on the flank. */
  mark: { x: number; y: number; size: number; turn: number } | null;
  texture?: 'mesh' | 'canvas';
  /** The parts that show from above and from behind. */
  plan: { toe: Part; throat: Part; heel: Part };
  tread: Tread;
  sole: (colourway: Colourway, palette: Palette) => string;
}

const GROUND = 704;

export const groundShadow = (palette: Palette, x: number, y: number, width: number, height = 30, strength = 0.5) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${palette.radial(x, y, width, height, [
    [0, '#25232b', strength],
    [0.55, '#25232b', strength * 0.45],
    [1, '#25232b', 0],
  ])}"/>`;

/** A piece of leather or cloth sewn on: an edge with a little depth, light from above, and a seam. */
export function sewn(palette: Palette, path: string, colour: string, seam = 9, top = 380, bottom = 660) {
  return [
    moved('translate(-1.5 3)', fill(path, darker(colour, 0.7), 0.2)),
    fill(
      path,
      palette.linear(0, top, 0, bottom, [
        [0, lighter(colour, 0.16)],
        [0.55, colour],
        [1, darker(colour, 0.1)],
      ]),
    ),
    stroke(path, lighter(colour, 0.5), { width: 1.6, opacity: 0.5 }),
    seam > 0 ? stroke(beside(path, seam), seamOn(colour), { width: 2, dash: '6 4', opacity: 0.85 }) : '',
  ].join('');
}

const holesAlong = (colour: string, { along, count }: { along: string; count: number }) =>
  spread(trace(line(along)), count)
    .map(
      ({ at: [x, y] }) =>
        `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="4.6" ry="3.8" fill="${darker(colour, 0.62)}"/>`,
    )
    .join('');

/** Laces run over the tongue and bend away at its far edge, a little outside the outline. */
function drawLaces(laces: NonNullable<Side['laces']>, colour: string, surface: string, around: string) {
  const { along, count, width, lean, length } = laces;
  const paths = spread(trace(line(along)), count).map(
    ({ at: [x, y] }) => `M${x.toFixed(1)} ${y.toFixed(1)}l${-lean} ${-length}`,
  );
  const woven = (path: string) => [
    stroke(path, darker(colour, 0.24), { width: width + 1 }),
    stroke(path, lighter(colour, 0.15), { width: width - 3 }),
    stroke(path, darker(colour, 0.2), { width: width - 6, dash: '1.5 4', cap: 'butt', opacity: 0.7 }),
  ];
  return [
    within(surface, moved('translate(5 6)', ...paths.map((path) => stroke(path, '#14141f', { width, opacity: 0.2 })))),
    within(around, ...paths.flatMap(woven)),
  ].join('');
}

const eyelets = ({ along, count }: NonNullable<Side['laces']>, colour: string) =>
  spread(trace(line(along)), count)
    .map(
      ({ at: [x, y] }) =>
        `<circle cx="${x.toFixed(1)}" cy="${(y + 3).toFixed(1)}" r="7.5" fill="${darker(colour, 0.3)}"/><circle cx="${x.toFixed(1)}" cy="${(y + 2).toFixed(1)}" r="5" fill="${darker(colour, 0.75)}"/>`,
    )
    .join('');

const WEAVES = { mesh: { size: 9, dot: 2.6, opacity: 0.3 }, canvas: { size: 6, dot: 1.5, opacity: 0.22 } };

/** `mark` is left out on the side that faces the other foot. A shoe that flies throws no shadow on the ground. */
export function drawSide(side: Side, colourway: Colourway, palette: Palette, mark?: string, isFlying = false): string {
  const { body, panel, accent, sole } = colourway;
  const upper = shape(side.upper);
  const clip = palette.clip(upper);
  const tongue = side.tongue ? shape(side.tongue) : '';
  const laceColour = brightness(body) < 0.35 && brightness(sole) < 0.4 ? lighter(sole, 0.12) : sole;
  const weave = side.texture && WEAVES[side.texture];
  const { lift = 0 } = side;
  const top = Math.min(...trace(tongue || upper).map(([, y]) => y)) - lift;
  const above = [
    fill(
      shape(side.opening),
      palette.linear(0, 350, 0, 470, [
        [0, darker(panel, 0.35)],
        [1, darker(panel, 0.75)],
      ]),
    ),
    tongue && sewn(palette, tongue, panel, 8, 330, 520),
    fill(
      shape(side.rim),
      palette.linear(0, 370, 0, 450, [
        [0, lighter(panel, 0.3)],
        [1, darker(panel, 0.3)],
      ]),
    ),
    fill(
      upper,
      palette.linear(0, 380, 0, 660, [
        [0, lighter(body, 0.2)],
        [0.5, body],
        [1, darker(body, 0.08)],
      ]),
    ),
    within(
      clip,
      weave ? fill(upper, palette.dots(weave.size, weave.dot, darker(body, 0.55), weave.opacity)) : '',
      ...side.panels.flatMap(({ outline, part, seam, holes = [] }) => [
        sewn(palette, shape(outline), colourway[part], seam),
        ...holes.map((row) => holesAlong(colourway[part], row)),
      ]),
      side.mark && mark
        ? moved(
            `translate(${side.mark.x} ${side.mark.y}) rotate(${side.mark.turn}) skewX(-12) scale(${side.mark.size / 100}) translate(-50 -50)`,
            moved('translate(-1 3)', stamp(mark, darker(body, 0.7), 0.22)),
            stamp(mark, accent),
          )
        : '',
      // The foot is round: dark where it turns under, bright where the light falls.
      fill(
        upper,
        palette.linear(0, 565, 0, 650, [
          [0, '#14141f', 0],
          [1, '#14141f', 0.2],
        ]),
      ),
      fill(
        upper,
        palette.radial(
          215,
          545,
          170,
          42,
          [
            [0, '#ffffff', brightness(body) > 0.5 ? 0.6 : 0.26],
            [1, '#ffffff', 0],
          ],
          -12,
        ),
      ),
      fill(
        upper,
        palette.radial(940, 520, 80, 200, [
          [0, '#14141f', 0.22],
          [1, '#14141f', 0],
        ]),
      ),
      fill(
        upper,
        palette.radial(700, 520, 190, 70, [
          [0, '#ffffff', brightness(body) > 0.5 ? 0.3 : 0.1],
          [1, '#ffffff', 0],
        ]),
      ),
    ),
    side.laces
      ? eyelets(side.laces, body) +
        drawLaces(side.laces, laceColour, palette.clip(tongue + upper), palette.clip(beside(tongue, -6) + upper))
      : '',
  ];
  return moved(
    `translate(0 ${Math.round(510 - (top + GROUND) / 2)})`,
    isFlying ? '' : groundShadow(palette, 500, GROUND, 470),
    lift ? moved(`translate(0 ${-lift})`, ...above) : above.join(''),
    side.sole(colourway, palette),
  );
}
