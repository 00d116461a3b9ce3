import { crease, piece, ridge, stitched, wallShadow } from '../clothing/cloth';
import { beside, line, shape, spread, trace } from '../geometry';
import { brightness, darker, fill, lighter, mix, moved, seamOn, stamp, stroke, within } from '../paint';
import { groundShadow } from '../shoes/side';
import type { Draw } from './headwear';

export const drawSock: Draw = ({ body, panel, accent, sole }, palette, mark) => {
  const outline = shape(
    '380,120! 470,112 570,120! 566,300 556,470 566,560 540,660 440,760 330,846 240,880 176,850 166,790 210,720 310,640 372,550 386,420 384,260',
  );
  const clip = palette.clip(outline);
  const ribs = spread(trace(line('384,120 470,112 566,120')), 19).map(({ at: [x] }) =>
    stroke(`M${x.toFixed(1)} 108V300`, darker(body, 0.45), { width: 3, opacity: 0.26 }),
  );
  const one = [
    wallShadow(palette, outline),
    piece(palette, outline, body, [370, 120], [560, 800]),
    within(
      clip,
      fill(shape('330,560! 420,560 470,600 600,560! 620,700 500,760! 420,700'), panel),
      fill(shape('120,700! 220,700 290,760 300,900! 120,920!'), panel),
      ...ribs,
      fill('M340 176h260v20h-260Z', accent),
      fill('M340 212h260v20h-260Z', mix(accent, sole, 0.4)),
      crease('390,300 430,420 400,560', 50),
      crease('556,300 540,460 560,600', 60, 1.3),
      ridge(body, '440,140 450,360 440,540', 50),
      crease('400,620 320,720 220,790', 50, 0.8),
    ),
    moved('translate(478 330) scale(0.62) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
  return moved('translate(200 -24) rotate(7 500 500)', one) + moved('translate(-20 30)', one);
};

export const drawSunglasses: Draw = ({ body, panel, accent }, palette, mark) => {
  const frame = shape(
    '86,420! 180,396 300,392 420,412 470,440 500,436 530,440 580,412 700,392 820,396 914,420! 912,466 890,490 880,580 820,654 700,676 600,640 552,560 536,492 500,476 464,492 448,560 400,640 300,676 180,654 120,580 110,490 88,466',
  );
  const lens = shape('150,452 230,430 340,434 420,470 428,530 390,606 300,642 200,628 150,570');
  const glass = palette.linear(200, 430, 360, 650, [
    [0, darker(panel, 0.72)],
    [0.55, darker(mix(panel, accent, 0.4), 0.45)],
    [1, lighter(mix(panel, accent, 0.55), 0.1)],
  ]);
  const pane = [
    fill(lens, glass),
    fill(shape('190,470! 250,446 290,444! 230,600! 180,590!'), '#ffffff', 0.16),
    fill(shape('310,446! 336,448! 276,622! 254,614!'), '#ffffff', 0.12),
  ].join('');
  const temple = (side: string) =>
    moved(
      side,
      stroke(line('112,440 150,340 250,310 350,330'), darker(body, 0.4), { width: 17 }),
      stroke(line('112,438 150,338 250,308 350,328'), body, { width: 11 }),
    );
  return [
    groundShadow(palette, 500, 716, 400, 30, 0.4),
    temple(''),
    temple('translate(1000 0) scale(-1 1)'),
    pane,
    moved('translate(1000 0) scale(-1 1)', pane),
    `<path d="${frame}${lens}${shape('850,452 770,430 660,434 580,470 572,530 610,606 700,642 800,628 850,570')}" fill-rule="evenodd" fill="${palette.linear(
      100,
      400,
      900,
      680,
      [
        [0, lighter(body, 0.26)],
        [0.5, body],
        [1, darker(body, 0.3)],
      ],
    )}" stroke="${darker(body, 0.5)}" stroke-width="2"/>`,
    stroke(line('130,424 240,404 400,424'), '#ffffff', { width: 6, opacity: 0.45 }),
    stroke(line('600,424 740,402 860,418'), '#ffffff', { width: 6, opacity: 0.35 }),
    moved('translate(124 452) scale(0.2) translate(-50 -50)', stamp(mark, '#e8d9b4')),
    moved('translate(876 452) scale(0.2) translate(-50 -50)', stamp(mark, '#e8d9b4')),
  ].join('');
};

export const drawWatch: Draw = ({ body, panel, accent }, palette, mark) => {
  const strap = shape('416,330! 424,180 436,60! 564,60! 576,180 584,330!');
  const lower = shape('416,670! 424,820 438,930! 500,944 562,930! 576,820 584,670!');
  const dial = brightness(body) > 0.5 ? darker(panel, 0.1) : '#f4f1e9';
  const hand = brightness(dial) > 0.5 ? '#24242b' : '#f6f4ee';
  const band = (path: string) =>
    [
      wallShadow(palette, path),
      piece(palette, path, body, [410, 60], [590, 900]),
      stroke(beside(path, 11), seamOn(body), { width: 2.2, dash: '7 4', opacity: 0.85 }),
      within(palette.clip(path), ridge(body, '450,60 440,500 450,940', 44), crease('580,60 570,500 580,940', 60)),
    ].join('');
  const ring = (radius: number, colour: string) => `<circle cx="500" cy="500" r="${radius}" fill="${colour}"/>`;
  return [
    band(strap),
    band(lower),
    ...[780, 820, 860].map((y) => `<ellipse cx="500" cy="${y}" rx="7" ry="5" fill="${darker(body, 0.6)}"/>`),
    moved('translate(6 14)', ring(206, '#25232b')).replace('<circle', '<circle fill-opacity="0.22"'),
    fill('M690 476h34v48h-34Z', '#aeb2b8'),
    ring(
      204,
      palette.linear(340, 330, 660, 680, [
        [0, '#fbfcfd'],
        [0.4, '#b9bec5'],
        [0.6, '#8e949c'],
        [1, '#e3e6ea'],
      ]),
    ),
    ring(180, darker(dial, 0.25)),
    ring(174, dial),
    ...Array.from({ length: 60 }, (_, minute) =>
      moved(
        `rotate(${minute * 6} 500 500)`,
        stroke(minute % 5 === 0 ? 'M500 340v26' : 'M500 340v9', hand, {
          width: minute % 5 === 0 ? 7 : 2.4,
          cap: 'butt',
        }),
      ),
    ),
    moved('translate(500 430) scale(0.34) translate(-50 -50)', stamp(mark, hand)),
    moved('translate(4 7)', stroke('M500 500L420 430M500 500L604 418', '#14141f', { width: 9, opacity: 0.18 })),
    stroke('M508 507L420 430', hand, { width: 12 }),
    stroke('M490 508L604 418', hand, { width: 8 }),
    stroke('M500 540L500 366', accent === body ? panel : accent, { width: 4 }),
    ring(9, hand),
    fill(shape('360,420! 420,350 500,328! 440,420 392,520!'), '#ffffff', 0.16),
  ].join('');
};

export const drawWallet: Draw = ({ body, panel, accent, sole }, palette, mark) => {
  const back = shape('196,330! 210,312! 790,312! 806,330! 806,700! 790,716! 210,716! 196,700!');
  const front = shape('180,372! 196,354! 804,354! 820,372! 820,724! 804,742! 196,742! 180,724!');
  const card = (x: number, y: number, colour: string) =>
    fill(shape(`${x},${y}! ${x + 420},${y}! ${x + 420},${y + 90}! ${x},${y + 90}!`), colour) +
    fill(`M${x} ${y + 14}h420v10h-420Z`, '#14141f', 0.12);
  return [
    wallShadow(palette, front),
    piece(palette, back, darker(body, 0.2)),
    card(270, 262, sole),
    card(300, 292, accent),
    card(258, 322, mix(panel, '#ffffff', 0.3)),
    piece(palette, front, body, [190, 350], [810, 740]),
    within(
      palette.clip(front),
      ridge(body, '240,400 400,430 620,400', 90),
      crease('220,720 520,690 800,720', 70),
      crease('790,380 770,560 800,730', 60),
    ),
    stroke(beside(front, 14), seamOn(body), { width: 2.6, dash: '9 5', opacity: 0.8 }),
    stitched('190,540 500,544 810,540', body),
    moved('translate(502 645) scale(0.9) translate(-50 -50)', stamp(mark, lighter(body, 0.4), 0.4)),
    moved('translate(500 643) scale(0.9) translate(-50 -50)', stamp(mark, darker(body, 0.45))),
  ].join('');
};

export const drawBelt: Draw = ({ body, accent }, palette, mark) => {
  const coil = (radius: number, shade: number) =>
    `<ellipse cx="520" cy="500" rx="${radius}" ry="${radius * 0.92}" fill="none" stroke="${darker(body, shade)}" stroke-width="50"/><ellipse cx="520" cy="497" rx="${radius}" ry="${radius * 0.92}" fill="none" stroke="${lighter(body, 0.1 - shade * 0.2)}" stroke-width="40"/><ellipse cx="520" cy="497" rx="${radius + 15}" ry="${radius * 0.92 + 15}" fill="none" stroke="${seamOn(body)}" stroke-width="2" stroke-dasharray="8 5" stroke-opacity="0.8"/>`;
  return [
    `<ellipse cx="530" cy="520" rx="370" ry="350" fill="${palette.radial(530, 520, 370, 350, [
      [0, '#25232b', 0.4],
      [0.8, '#25232b', 0.22],
      [1, '#25232b', 0],
    ])}"/>`,
    coil(150, 0.42),
    coil(210, 0.3),
    coil(270, 0.16),
    stroke(line('520,249 340,262 180,300'), darker(body, 0.2), { width: 52, cap: 'butt' }),
    stroke(line('520,246 340,259 180,297'), body, { width: 44, cap: 'butt' }),
    moved(
      'translate(190 300) rotate(-14)',
      `<rect x="-70" y="-56" width="120" height="112" rx="16" fill="none" stroke="#8f8a80" stroke-width="20"/><rect x="-70" y="-59" width="120" height="112" rx="16" fill="none" stroke="#d8d2c4" stroke-width="14"/>`,
      stroke('M-60 0h104', '#b8b2a4', { width: 13 }),
    ),
    moved('translate(330 266) rotate(-5) scale(0.3) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
};

export const drawCare: Draw = ({ body, panel, accent, sole }, palette, mark) => {
  const label = brightness(accent) > 0.8 ? darker(body, 0.1) : darker(accent, 0.1);
  const bottle = shape(
    '250,420! 262,360 330,330! 330,270! 430,270! 430,330! 498,360 510,420! 514,640 508,846! 480,872 380,876 280,872 252,846! 246,640',
  );
  const brush = shape('566,690! 600,640 700,622 820,640 862,690! 862,730! 566,730!');
  return [
    groundShadow(palette, 380, 872, 190, 22),
    groundShadow(palette, 714, 872, 210, 22),
    fill(
      shape('322,180! 438,180! 442,276! 318,276!'),
      palette.linear(320, 0, 440, 0, [
        [0, lighter(accent, 0.3)],
        [0.5, accent],
        [1, darker(accent, 0.3)],
      ]),
    ),
    ...[336, 354, 372, 390, 408, 426].map((x) =>
      stroke(`M${x} 192V266`, darker(accent, 0.5), { width: 3, opacity: 0.4 }),
    ),
    fill(
      bottle,
      palette.linear(246, 0, 514, 0, [
        [0, darker(body, 0.14)],
        [0.25, lighter(body, 0.45)],
        [0.6, body],
        [1, darker(body, 0.26)],
      ]),
    ),
    within(
      palette.clip(bottle),
      fill('M200 480h360v270h-360Z', sole),
      fill('M200 480h360v18h-360Z', accent),
      fill('M200 732h360v18h-360Z', accent),
    ),
    moved('translate(380 610) scale(1.36) translate(-50 -50)', stamp(mark, label)),
    within(
      palette.clip(bottle),
      fill('M268 340h26v520h-26Z', '#ffffff', 0.3),
      fill('M470 340h50v540h-50Z', '#14141f', 0.1),
    ),
    ...spread(trace(line('582,760 846,760')), 34).map(({ at: [x] }, index) =>
      stroke(`M${x.toFixed(1)} 726l${(index % 3) - 1} 138`, index % 2 ? '#e9dfcb' : '#cfc0a2', {
        width: 8,
        cap: 'butt',
      }),
    ),
    piece(palette, brush, panel, [570, 620], [860, 730]),
    moved('translate(714 684) scale(0.4) translate(-50 -50)', stamp(mark, darker(panel, 0.5))),
    fill(shape('560,580! 640,520 760,500 880,530! 890,600 800,630 660,640'), lighter(accent, 0.3)),
    stroke(line('580,590 680,560 780,560 880,580'), darker(accent, 0.3), { width: 3, opacity: 0.5 }),
    stroke(line('600,560 700,530 820,530'), '#ffffff', { width: 5, opacity: 0.5 }),
  ].join('');
};

export const drawGiftCard: Draw = ({ body, panel, accent, sole }, palette, mark) => {
  const card = 'M170 326a30 30 0 0 1 30 -30h600a30 30 0 0 1 30 30v360a30 30 0 0 1 -30 30h-600a30 30 0 0 1 -30 -30Z';
  const face = (colour: string, ribbon: string) =>
    [
      fill(
        card,
        palette.linear(170, 296, 830, 716, [
          [0, lighter(colour, 0.2)],
          [1, darker(colour, 0.14)],
        ]),
      ),
      within(
        palette.clip(card),
        `<circle cx="270" cy="700" r="230" fill="${ribbon}" fill-opacity="0.9"/><circle cx="820" cy="300" r="190" fill="${sole}" fill-opacity="0.92"/>`,
        fill('M640 200h60v600h-60Z', ribbon),
      ),
    ].join('');
  return [
    moved('translate(14 26) rotate(9 500 500)', fill(card, '#25232b', 0.14)),
    moved('rotate(9 500 500)', face(panel, accent)),
    moved('translate(6 22) rotate(-5 500 500)', fill(card, '#25232b', 0.2)),
    moved(
      'rotate(-5 500 500)',
      face(body, accent),
      moved('translate(670 470) scale(2) translate(-50 -54)', stamp(mark, darker(panel, 0.2))),
    ),
  ].join('');
};
