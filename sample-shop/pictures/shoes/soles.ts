import type { Colourway } from '../../data/colours';
import { line, polyline, shape, spread, trace } from '../geometry';
import { darker, fill, lighter, mix, moved, type Palette, stroke, within } from '../paint';

export type Sole = (colourway: Colourway, palette: Palette) => string;

const wall = (palette: Palette, colour: string, top: number, bottom: number) =>
  palette.linear(0, top, 0, bottom, [
    [0, lighter(colour, 0.6)],
    [0.22, lighter(colour, 0.1)],
    [0.75, darker(colour, 0.06)],
    [1, darker(colour, 0.24)],
  ]);

/** The upper throws a narrow shadow on the sole's edge, and the sole one on the ground. */
const edge = (along: string, width = 5) =>
  moved('translate(0 1)', stroke(line(along), '#14141f', { width, opacity: 0.16 }));

/** A stitched rubber cup, as on court shoes; `extra` makes it higher. */
export const cupSole = ({ sole, accent }: Colourway, palette: Palette, extra = 0) => {
  const up = (knots: string) => knots.replace(/,(\d+)/g, (_, y: string) => `,${Number(y) - extra}`);
  const cup = shape(
    `${up('62,634!')} 56,664 70,686 110,698 220,703 500,704 780,704 884,702 930,688 946,654 ${up('940,612! 860,626 700,638 500,642 300,642 160,638!')}`,
  );
  return [
    fill(cup, wall(palette, sole, 618 - extra, 706)),
    within(
      palette.clip(cup),
      fill(shape('896,560! 960,560! 960,720! 884,720!'), accent, 0.92),
      fill(shape('40,694! 500,697 960,694! 960,720! 40,720!'), darker(sole, 0.42)),
    ),
    edge(up('62,634 160,638 300,642 500,642 700,638 860,626 940,612')),
    stroke(line(up('64,652 200,658 500,660 720,655 886,638')), darker(sole, 0.34), {
      width: 2.2,
      dash: '7 5',
      opacity: 0.8,
    }),
    stroke(line('68,678 200,686 500,688 760,687 886,680'), darker(sole, 0.3), { width: 1.6, opacity: 0.35 }),
  ].join('');
};

/** A thin, flat band of rubber baked onto canvas or suede. */
export const bandSole: Sole = ({ sole, accent }, palette) => {
  const band = shape(
    '60,640! 56,664 66,686 104,698 220,703 500,704 800,704 900,702 938,690 946,660 942,630! 860,640 700,648 500,650 300,650 160,646!',
  );
  const bumper = shape('52,640! 50,700! 190,704! 206,650! 150,640 100,632!');
  return [
    fill(band, wall(palette, sole, 632, 706)),
    within(
      palette.clip(band),
      fill(bumper, darker(sole, 0.08)),
      ...spread(trace(line('58,664 100,674 196,678')), 22).map(({ at: [x, y] }) =>
        stroke(`M${x} ${y - 16}v28`, darker(sole, 0.25), { width: 1.6, opacity: 0.5 }),
      ),
      stroke(line('40,668 200,682 500,683 800,682 960,664'), accent, { width: 7 }),
      fill(shape('40,698! 500,699 960,698! 960,720! 40,720!'), darker(sole, 0.4)),
    ),
    edge('60,640 160,646 300,650 500,650 700,648 860,640 942,630', 4),
  ].join('');
};

/** Soft foam that curves up under the toes, with pods of rubber where the foot lands. */
export const foamSole: Sole = ({ sole, accent, panel }, palette) => {
  const foam = shape(
    '44,578! 26,606 44,640 110,678 220,700 400,702 580,694 740,702 850,704 930,690 980,644 992,588 962,528! 880,552 760,570 600,586 420,594 240,596 120,592!',
  );
  return [
    fill(foam, wall(palette, sole, 556, 706)),
    within(
      palette.clip(foam),
      fill(
        shape('520,720! 590,654 700,620 820,606 920,590 1000,562! 1000,606! 920,628 800,648 700,680 650,720!'),
        accent,
        0.92,
      ),
      stroke(line('30,606 160,630 400,638 600,628 760,608 980,564'), darker(sole, 0.34), { width: 2.4, opacity: 0.45 }),
      stroke(line('50,636 200,664 400,668 540,658'), darker(sole, 0.34), { width: 2.4, opacity: 0.4 }),
      fill(shape('30,652! 110,670 220,690 340,692! 356,720! 30,720!'), darker(panel, 0.4)),
      fill(shape('700,694! 850,694 926,680 996,640! 1000,720! 690,720!'), darker(panel, 0.4)),
    ),
    edge('44,578 120,592 240,596 420,594 600,586 760,570 880,552 962,528'),
  ].join('');
};

/** Foam over deep lugs. */
export const lugSole: Sole = ({ sole, accent }, palette) => {
  const foam = shape(
    '46,616! 42,642 70,668 150,684 300,688 600,684 800,688 920,682 966,650 972,612 948,580! 880,596 760,610 600,624 420,632 240,632 130,626!',
  );
  const tread = line('56,652 90,674 160,688 300,692 600,689 800,692 920,686 964,660');
  const lugs = spread(trace(tread), 26, 0.02, 0.98).map(({ at: [x, y], angle }) =>
    moved(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle.toFixed(1)})`,
      fill(
        polyline(
          [
            [-12, -8],
            [12, -8],
            [8, 16],
            [-9, 16],
          ],
          true,
        ),
        darker(accent, 0.5),
      ),
    ),
  );
  return [
    ...lugs,
    fill(foam, wall(palette, sole, 590, 694)),
    within(
      palette.clip(foam),
      fill(shape('30,664! 160,676 300,680 600,676 800,680 980,650! 980,720! 30,720!'), darker(accent, 0.42)),
      stroke(line('50,638 200,654 420,656 600,648 760,632 960,602'), accent, { width: 6 }),
    ),
    edge('46,616 130,626 240,632 420,632 600,624 760,610 880,596 948,580'),
  ].join('');
};

/** Three layers, carved like stairs. */
export const stackedSole: Sole = ({ sole, accent, panel }, palette) => {
  const top = shape(
    '40,588! 32,622 50,660 110,690 240,700 420,690 560,694 720,704 860,704 944,694 984,650 990,590 962,536! 880,558 760,574 600,590 420,598 240,598 130,594!',
  );
  return [
    fill(top, wall(palette, sole, 560, 706)),
    within(
      palette.clip(top),
      fill(
        shape('470,720! 520,650 620,616 760,600 900,580 1000,556! 1000,612! 900,628 800,640 700,664 650,720!'),
        mix(sole, panel, 0.55),
      ),
      fill(shape('660,720! 700,676 800,652 900,640 1000,622! 1000,656! 900,668 820,676 770,690 750,720!'), accent),
      stroke(line('30,622 200,640 420,640 540,628'), darker(sole, 0.35), { width: 2.4, opacity: 0.5 }),
      stroke(line('36,652 200,670 400,664 500,652'), darker(sole, 0.35), { width: 2.4, opacity: 0.5 }),
      fill(
        shape('30,676! 130,688 240,692 420,684 560,688 720,697 860,697 1000,676! 1000,730! 30,730!'),
        darker(sole, 0.5),
      ),
    ),
    edge('40,588 130,594 240,598 420,598 600,590 760,574 880,558 962,536', 6),
  ].join('');
};

/** A welt with a seam, a leather edge and a heel of its own. */
export const weltSole: Sole = ({ body, sole }, palette) => {
  const rubber = darker(body, 0.62);
  const welt = shape('50,636! 48,654 56,662! 500,668 950,660! 958,644 954,632! 860,642 500,648 160,644!');
  const tread = shape(
    '54,658! 60,682 100,694 220,700 420,700 580,698 616,684! 640,684! 650,704! 800,706 930,704 952,696 956,656! 500,668!',
  );
  return [
    fill(
      tread,
      palette.linear(0, 656, 0, 706, [
        [0, lighter(rubber, 0.12)],
        [1, darker(rubber, 0.4)],
      ]),
    ),
    ...spread(trace(line('76,690 220,698 420,698 590,694')), 15).map(({ at: [x, y] }) =>
      fill(`M${(x - 7).toFixed(1)} ${(y - 9).toFixed(1)}h9l2 14h-12z`, darker(rubber, 0.6)),
    ),
    ...spread(trace(line('664,698 940,698')), 9).map(({ at: [x, y] }) =>
      fill(`M${(x - 7).toFixed(1)} ${(y - 9).toFixed(1)}h9l2 14h-12z`, darker(rubber, 0.6)),
    ),
    fill(welt, wall(palette, mix(sole, body, 0.25), 630, 668)),
    stroke(line('58,648 160,654 500,657 860,652 946,642'), darker(sole, 0.5), { width: 3, dash: '9 6' }),
    edge('50,636 160,644 500,648 860,642 954,632', 4),
  ].join('');
};
