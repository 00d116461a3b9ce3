import type { Colourway } from '../../data/colours';
import { crease, piece, ridge, seam, stitched, wallShadow } from '../clothing/cloth';
import { beside, line, shape, spread, trace } from '../geometry';
import { darker, fill, lighter, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';

export type Draw = (colourway: Colourway, palette: Palette, mark: string) => string;

export const drawCap: Draw = ({ body, panel, accent }, palette, mark) => {
  const crown = shape(
    '214,560! 204,430 250,300 360,214 500,186 640,214 750,300 796,430 786,560! 640,520 500,510 360,520',
  );
  const peak = shape(
    '190,560! 300,512 500,494 700,512 810,560! 862,630 850,694 800,716! 700,650 500,626 300,650 200,716! 150,694 138,630',
  );
  const under = shape('200,716! 300,650 500,626 700,650 800,716! 700,690 500,672 300,690');
  return [
    wallShadow(palette, crown),
    wallShadow(palette, peak),
    piece(palette, crown, body, [260, 180], [740, 560]),
    within(
      palette.clip(crown),
      crease('350,230 300,360 300,540', 70),
      crease('650,230 712,360 704,540', 70),
      ridge(body, '440,210 410,340 420,500', 80, 1.2),
      crease('214,540 500,490 786,540', 60, 1.2),
    ),
    seam('500,188 500,510', body),
    seam('470,190 360,290 318,420 322,530', body),
    seam('530,190 640,290 682,420 678,530', body),
    stitched('486,190 486,508', body),
    stitched('514,190 514,508', body),
    ...[
      [392, 262],
      [608, 262],
      [282, 330],
      [718, 330],
    ].map(
      ([x, y]) =>
        `<circle cx="${x}" cy="${y}" r="8" fill="${darker(body, 0.55)}"/><circle cx="${x}" cy="${y}" r="10" fill="none" stroke="${seamOn(body)}" stroke-width="2.4"/>`,
    ),
    `<ellipse cx="500" cy="186" rx="20" ry="10" fill="${panel}"/>`,
    moved('translate(502 388) scale(1.36) translate(-50 -50)', stamp(mark, '#14141f', 0.25)),
    moved('translate(500 384) scale(1.36) translate(-50 -50)', stamp(mark, accent)),
    piece(palette, peak, panel, [300, 500], [700, 720]),
    within(
      palette.clip(peak),
      ...[0, 1, 2, 3, 4].map((row) =>
        moved(`translate(0 ${row * 24})`, stitched('150,600 300,540 500,520 700,540 850,600', panel)),
      ),
      ridge(panel, '300,560 500,530 680,556', 70, 1.3),
    ),
    fill(under, darker(panel, 0.5)),
  ].join('');
};

export const drawBeanie: Draw = ({ body, panel, accent }, palette, mark) => {
  const crown = shape('252,620! 246,470 290,320 390,222 500,196 610,222 710,320 754,470 748,620!');
  const cuff = shape(
    '236,570! 360,596 500,604 640,596 764,570! 776,660 766,770! 640,800 500,808 360,800 234,770! 224,660',
  );
  const ribs = (outline: string, from: string, to: string, count: number, colour: string) => {
    const [top, bottom] = [spread(trace(line(from)), count), spread(trace(line(to)), count)];
    return within(
      palette.clip(outline),
      ...top.map(({ at: [x1, y1] }, index) => {
        const [x2, y2] = bottom[index]?.at ?? [x1, y1];
        const rib = line(`${x1},${y1} ${(x1 + x2) / 2 + (x2 - 500) * 0.12},${(y1 + y2) / 2} ${x2},${y2}`);
        return (
          stroke(rib, darker(colour, 0.5), { width: 7, opacity: 0.34 }) +
          moved('translate(7 0)', stroke(rib, lighter(colour, 0.6), { width: 4, opacity: 0.2 }))
        );
      }),
    );
  };
  return [
    wallShadow(palette, crown),
    wallShadow(palette, cuff),
    piece(palette, crown, body, [280, 200], [740, 620]),
    ribs(crown, '440,196 500,190 560,196', '240,620 500,640 760,620', 27, body),
    within(
      palette.clip(crown),
      ridge(body, '400,260 340,400 340,580', 110),
      crease('660,260 724,420 730,600', 110, 1.2),
      crease('240,590 500,620 760,590', 70, 1.4),
    ),
    piece(palette, cuff, panel, [240, 580], [760, 800]),
    ribs(cuff, '232,570 500,604 768,570', '232,780 500,812 768,780', 33, panel),
    within(palette.clip(cuff), crease('700,580 760,680 740,790', 100), ridge(panel, '330,600 310,690 330,780', 90)),
    moved('translate(0 5)', fill(shape('440,648! 560,648! 560,748! 440,748!'), '#14141f', 0.25)),
    fill(shape('440,646! 560,646! 560,744! 440,744!'), accent),
    stroke(beside(shape('440,646! 560,646! 560,744! 440,744!'), 7), seamOn(accent), { width: 2, dash: '6 4' }),
    moved('translate(500 695) scale(0.62) translate(-50 -50)', stamp(mark, darker(panel, 0.3))),
  ].join('');
};

export const drawBucket: Draw = ({ body, panel, accent }, palette, mark) => {
  const crown = shape('318,560! 330,420 350,310 376,276 500,258 624,276 650,310 670,420 682,560!');
  const brim = shape(
    '312,530! 400,552 500,558 600,552 688,530! 790,610 868,700 880,742! 760,786 500,806 240,786 120,742! 132,700 210,610',
  );
  return [
    wallShadow(palette, crown),
    wallShadow(palette, brim),
    piece(palette, crown, body, [330, 260], [680, 560]),
    fill(shape('376,276 500,258 624,276 500,300'), lighter(body, 0.16)),
    within(
      palette.clip(crown),
      crease('400,300 372,420 380,560', 60),
      crease('640,300 650,420 650,560', 70, 1.3),
      ridge(body, '460,300 440,420 450,540', 70),
    ),
    stitched('376,284 500,306 624,284', body),
    stitched('322,500 400,522 500,528 600,522 678,500', body),
    moved('translate(500 410) scale(1.06) translate(-50 -50)', stamp(mark, accent)),
    piece(palette, brim, panel, [200, 540], [800, 800]),
    within(
      palette.clip(brim),
      ...[0, 1, 2, 3, 4, 5, 6].map((row) =>
        stitched(
          `${296 - row * 28},${548 + row * 32} 400,${574 + row * 34} 500,${580 + row * 34} 600,${574 + row * 34} ${704 + row * 28},${548 + row * 32}`,
          panel,
        ),
      ),
      crease('312,540 500,580 688,540', 70, 1.5),
      crease('760,600 820,690 800,780', 90),
      ridge(panel, '300,600 360,700 380,780', 90),
    ),
  ].join('');
};
