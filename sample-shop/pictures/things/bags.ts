import { crease, piece, ridge, seam, stitched, wallShadow } from '../clothing/cloth';
import { beside, line, shape } from '../geometry';
import { darker, fill, lighter, moved, seamOn, stamp, stroke, within } from '../paint';
import type { Draw } from './headwear';

const webbing = (along: string, colour: string, width: number) =>
  [
    moved('translate(4 7)', stroke(line(along), '#14141f', { width, opacity: 0.16 })),
    stroke(line(along), darker(colour, 0.3), { width }),
    stroke(line(along), colour, { width: width - 4 }),
    stroke(beside(line(along), width / 2 - 7), seamOn(colour), { width: 1.8, dash: '6 4', opacity: 0.7 }),
    stroke(beside(line(along), 7 - width / 2), seamOn(colour), { width: 1.8, dash: '6 4', opacity: 0.7 }),
  ].join('');

const zip = (along: string, colour: string, metal: string) =>
  stroke(line(along), darker(colour, 0.55), { width: 15 }) +
  stroke(line(along), lighter(metal, 0.1), { width: 7, dash: '3 3', cap: 'butt' });

export const drawBackpack: Draw = ({ body, panel, accent }, palette, mark) => {
  const bag = shape(
    '262,880! 246,700 250,460 286,270 380,166 500,146 620,166 714,270 750,460 754,700 738,880! 620,900 500,904 380,900',
  );
  const pocket = shape(
    '300,600! 400,584 500,580 600,584 700,600! 716,740 704,866! 600,884 500,888 400,884 296,866! 284,740',
  );
  const side = shape('250,640! 224,700 228,820 262,872! 284,760 276,640!');
  return [
    wallShadow(palette, bag),
    webbing('440,160 448,84 500,66 552,84 560,160', panel, 26),
    moved(
      'translate(0 0)',
      fill(side, darker(panel, 0.2)),
      moved('translate(1000 0) scale(-1 1)', fill(side, darker(panel, 0.35))),
    ),
    piece(palette, bag, body, [280, 160], [740, 900]),
    within(
      palette.clip(bag),
      crease('690,240 720,460 710,600', 90, 1.2),
      ridge(body, '340,240 310,420 320,570', 100),
      crease('270,580 500,556 730,580', 60, 1.4),
      crease('420,330 500,352 600,330', 30, 0.7),
    ),
    zip('276,440 300,300 390,200 500,184 610,200 700,300 724,440', body, accent),
    stroke(line('716,420 728,470 722,520'), accent, { width: 11 }),
    moved('translate(0 6)', fill(pocket, '#14141f', 0.22)),
    piece(palette, pocket, panel, [290, 580], [710, 890]),
    within(
      palette.clip(pocket),
      ridge(panel, '350,640 340,740 360,850', 80),
      crease('660,640 690,740 670,860', 70, 1.2),
    ),
    zip('316,640 400,624 500,620 600,624 684,640', panel, accent),
    stroke(line('676,640 696,668 694,706'), accent, { width: 10 }),
    stroke(beside(pocket, 11), seamOn(panel), { width: 2, dash: '7 4', opacity: 0.7 }),
    moved('translate(500 752) scale(1.1) translate(-50 -50)', stamp(mark, accent)),
    fill(shape('440,404! 560,404! 560,500! 440,500!'), darker(body, 0.4)),
    fill(shape('462,430! 488,430! 488,474! 462,474!'), darker(body, 0.75)),
    fill(shape('512,430! 538,430! 538,474! 512,474!'), darker(body, 0.75)),
  ].join('');
};

export const drawCrossbody: Draw = ({ body, panel, accent }, palette, mark) => {
  const bag = shape(
    '232,470! 300,452 500,446 700,452 768,470! 800,600 796,740 744,800! 620,816 500,820 380,816 256,800! 204,740 200,600',
  );
  const flap = shape(
    '226,464! 300,446 500,440 700,446 774,464! 790,560 760,640 690,662! 500,674 310,662! 240,640 210,560',
  );
  return [
    webbing('250,500 200,340 280,180 500,116 720,180 800,340 750,500', panel, 34),
    wallShadow(palette, bag),
    piece(palette, bag, body, [220, 450], [780, 820]),
    within(palette.clip(bag), crease('740,500 770,640 740,790', 90), crease('230,680 500,700 770,680', 50, 1.5)),
    stroke(beside(bag, 12), seamOn(body), { width: 2, dash: '7 4', opacity: 0.6 }),
    moved('translate(0 7)', fill(flap, '#14141f', 0.25)),
    piece(palette, flap, body, [230, 440], [760, 670]),
    within(palette.clip(flap), ridge(body, '320,480 300,560 330,640', 90, 1.1), crease('700,470 740,560 690,650', 70)),
    stroke(beside(flap, 12), seamOn(body), { width: 2, dash: '7 4', opacity: 0.7 }),
    fill(shape('452,620! 548,620! 548,712! 452,712!'), darker(accent, 0.3)),
    fill(shape('456,620! 544,620! 544,706! 456,706!'), accent),
    moved('translate(500 663) scale(0.52) translate(-50 -50)', stamp(mark, darker(body, 0.25))),
    ...[262, 738].map(
      (x) =>
        `<rect x="${x - 24}" y="446" width="48" height="34" rx="7" fill="none" stroke="#b9a37a" stroke-width="9"/>`,
    ),
  ].join('');
};

export const drawTote: Draw = ({ body, panel, accent }, palette, mark) => {
  const bag = shape(
    '226,380! 400,388 500,390 600,388 774,380! 792,620 806,880! 650,904 500,908 350,904 194,880! 208,620',
  );
  return [
    webbing('366,420 372,220 430,110 500,90 570,110 628,220 634,420', darker(panel, 0.16), 34),
    wallShadow(palette, bag),
    fill(shape('226,380! 400,362 500,358 600,362 774,380! 600,396 500,398 400,396'), darker(body, 0.5)),
    piece(palette, bag, body, [220, 380], [790, 900]),
    within(
      palette.clip(bag),
      fill(bag, palette.dots(7, 1.8, darker(body, 0.5), 0.2)),
      crease('330,400 310,600 360,860', 80, 0.9),
      crease('700,400 730,640 680,880', 90, 1.1),
      ridge(body, '440,420 420,640 450,860', 110, 0.9),
      fill(shape('160,800! 500,826 840,800! 840,930! 160,930!'), panel),
      stitched('180,790 500,816 820,790', body),
    ),
    webbing('352,470 358,260 424,140 500,118 576,140 642,260 648,470', panel, 36),
    ...[352, 648].map(
      (x) =>
        fill(`M${x - 18} 430h36v56h-36Z`, panel) +
        stroke(`M${x - 12} 438l24 40M${x + 12} 438l-24 40`, seamOn(panel), { width: 2.4 }),
    ),
    seam('228,412 500,424 772,412', body),
    moved('translate(500 640) scale(2) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
};
