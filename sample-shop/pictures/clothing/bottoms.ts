/*
 * Draws trousers, shorts and leggings from the front or back, on a canvas where x = 500 is the
 * middle. Outlines are given for the right half only, and the left is made by turning each x into
 * 1000 - x. `drawBottom` stacks the layers from the shadow up to the waistband, and takes the
 * parts that differ by kind and side from `drawDetails`. Folds and details are clipped to the
 * legs, so they may be drawn roughly past the edges.
 */
import type { Colourway } from '../../data/colours';
import type { Kind } from '../../data/kinds';
import { line, shape } from '../geometry';
import { brightness, darker, fill, lighter, mix, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';
import { bothSides, crease, piece, ribbed, ridge, seam, stitched, symmetric, wallShadow } from './cloth';

/**
 * The tables of outlines and waists are records over these names, so a new kind doesn't compile
 * until it has an entry in both.
 */
export type BottomKind = Extract<Kind, 'cargo' | 'joggers' | 'jeans' | 'shorts' | 'leggings'>;

/** The right leg, from the middle of the waist around the hem to the crotch. */
const LEGS: Record<BottomKind, string> = {
  jeans: '500,84! 620,78! 654,210 676,380 676,620 668,918! 540,924! 524,660 500,402!',
  cargo: '500,84! 622,78! 664,210 694,400 700,640 690,914! 546,922! 526,660 500,410!',
  joggers: '500,84! 622,78! 664,210 684,390 668,640 626,846! 536,852! 520,660 500,404!',
  leggings: '500,84! 592,80! 630,200 644,340 626,540 606,700 586,916! 526,920! 520,700 512,540 500,372!',
  shorts: '500,194! 640,186! 690,330 720,480 738,660! 536,684! 520,580 500,500!',
};

/**
 * `top` is the right half of the band, but `from` and `to` are its upper and lower edges across
 * both sides, between which ribs are drawn. Empty edges mean a smooth band with a line of
 * stitches.
 */
const WAISTS: Record<BottomKind, { top: string; from: string; to: string }> = {
  jeans: { top: '500,84! 620,78! 626,126! 500,134!', from: '', to: '' },
  cargo: { top: '500,84! 622,78! 630,130! 500,138!', from: '', to: '' },
  joggers: { top: '500,84! 622,78! 630,136! 500,144!', from: '378,78 500,84 622,78', to: '370,136 500,144 630,136' },
  leggings: { top: '500,84! 592,80! 612,160! 500,172!', from: '', to: '' },
  shorts: {
    top: '500,194! 640,186! 652,244! 500,252!',
    from: '360,186 500,194 640,186',
    to: '348,244 500,252 652,244',
  },
};

/**
 * What goes through `bothSides` appears twice, the second time mirrored. Brand marks stay outside
 * it, so they appear on one leg only and aren't reversed.
 */
function drawDetails(
  kind: BottomKind,
  isFront: boolean,
  { body, panel, accent }: Colourway,
  palette: Palette,
  mark: string,
) {
  const pocketEdge =
    stitched('626,150 610,210 646,250', body) +
    stroke(line('620,146 600,214 650,258'), darker(body, 0.5), { width: 3.4, opacity: 0.6 });
  switch (kind) {
    case 'jeans': {
      // The thread keeps its colour whatever the cloth, unlike the other kinds, whose stitches
      // take theirs from the body colour.
      const thread = '#d79a4c';
      const pocket = shape('528,178! 632,170! 640,262! 586,292! 530,268!');
      return isFront
        ? [
            bothSides(
              palette,
              stroke(line('540,132 556,190 654,206'), darker(body, 0.5), { width: 3 }),
              stroke(line('534,134 550,198 656,214'), thread, { width: 2.2, dash: '6 4' }),
            ),
            stroke(line('518,134 520,290 500,330'), thread, { width: 2.2, dash: '6 4' }),
            `<circle cx="502" cy="108" r="8" fill="#c9a15a"/><circle cx="502" cy="108" r="4" fill="#8a6a33"/>`,
          ].join('')
        : [
            bothSides(
              palette,
              piece(palette, pocket, body, [520, 170], [640, 290]),
              stroke(line('536,184 626,178 632,256 586,282 538,260'), thread, { width: 2.2, dash: '6 4' }),
              stroke(line('540,214 586,236 628,208'), thread, { width: 2.2, dash: '6 4' }),
            ),
            fill('M556 86h64v42h-64Z', '#b67a45'),
            moved('translate(588 107) scale(0.28) translate(-50 -50)', stamp(mark, '#5d3a1c')),
            stroke('M500 134V396', thread, { width: 2.2, dash: '6 4' }),
          ].join('');
    }
    case 'cargo': {
      // The pocket reaches x = 712 while the leg ends near 700, so the caller's clip trims it at
      // the side seam. The flap starts higher and is drawn later, so it covers the pocket's upper
      // edge; each has a faint copy 5 units lower as its shadow.
      const pocket = shape('622,470! 706,462! 712,624! 630,636!');
      const flap = shape('616,462! 710,452! 712,508! 620,520!');
      return [
        bothSides(
          palette,
          isFront
            ? pocketEdge
            : stitched('530,190 626,182 630,188', body) +
                stroke(line('532,196 628,188'), darker(body, 0.5), { width: 4 }),
          moved('translate(0 5)', fill(pocket, '#14141f', 0.2)),
          piece(palette, pocket, body, [610, 460], [720, 640]),
          moved('translate(0 5)', fill(flap, '#14141f', 0.2)),
          piece(palette, flap, body, [610, 450], [720, 520]),
          stitched('626,468 702,460 704,500 628,510', body),
          `<circle cx="664" cy="494" r="6" fill="${accent}"/>`,
          stitched('560,640 620,650 690,640', body),
        ),
        isFront ? stitched('516,138 518,290 500,330', body) : seam('500,138 500,404', body),
      ].join('');
    }
    case 'joggers':
      // The mark is drawn in a square of 100 units: its middle is moved to the origin, it is
      // halved in size, and then it is placed at 600,330. The marks on the other kinds are placed
      // in the same way.
      return [
        bothSides(palette, isFront ? pocketEdge : ''),
        isFront
          ? bothSides(
              palette,
              stroke(line('512,120 530,190 522,256'), darker(accent, 0.25), { width: 9 }),
              stroke(line('512,120 530,190 522,256'), accent, { width: 6 }),
            )
          : '',
        moved('translate(600 330) scale(0.5) translate(-50 -50)', stamp(mark, accent)),
        seam('500,144 500,400', body),
      ].join('');
    case 'leggings':
      return [
        bothSides(palette, stitched('622,170 636,340 620,540 602,700 584,906', body, 14)),
        isFront ? '' : piece(palette, shape('470,92! 530,92! 530,140! 470,140!'), panel),
        moved('translate(584 250) scale(0.36) translate(-50 -50)', stamp(mark, accent)),
        stitched('388,160 500,178 612,160', body),
      ].join('');
    case 'shorts':
      // The side panel runs out to x = 760, past the leg's edge, and relies on the clip to follow
      // the outline.
      return [
        bothSides(
          palette,
          isFront ? stroke(line('640,262 620,330 676,380'), darker(body, 0.5), { width: 3.4, opacity: 0.6 }) : '',
          fill(shape('700,370! 760,360! 760,690! 712,670!'), panel),
        ),
        isFront
          ? bothSides(
              palette,
              stroke(line('512,232 534,300 524,360'), darker(accent, 0.25), { width: 9 }),
              stroke(line('512,232 534,300 524,360'), accent, { width: 6 }),
            )
          : '',
        moved('translate(630 590) scale(0.6) translate(-50 -50)', stamp(mark, accent)),
        seam('500,252 500,496', body),
      ].join('');
  }
}

export function drawBottom(
  kind: BottomKind,
  view: 'front' | 'back',
  colourway: Colourway,
  palette: Palette,
  mark: string,
) {
  const { body, panel } = colourway;
  const leg = shape(LEGS[kind]);
  // The clip needs both legs as path data, so the x values are mirrored in the text: "620,78!"
  // becomes "380,78!". Only digits right before a comma are changed, which leaves y alone but
  // requires the x values in `LEGS` to be whole and not negative.
  const clip = palette.clip(
    `${leg}${shape(LEGS[kind].replace(/\b(\d+),/g, (_, x: string) => `${1000 - Number(x)},`))}`,
  );
  const { top, from, to } = WAISTS[kind];
  const band = symmetric(top);
  const isShort = kind === 'shorts';
  // Shorts end at about y = 684, so they have folds of their own; the long kinds have creases down
  // to 900. All are given for the right leg and mirrored when drawn.
  const folds = isShort
    ? [
        crease('506,490 590,460 680,470', 46),
        crease('520,600 600,560 700,600', 40),
        ridge(body, '610,300 640,460 640,640', 60),
      ]
    : [
        crease('506,396 560,360 640,340', 40, 0.8),
        crease('508,430 560,470 620,560', 44, 0.8),
        crease('676,600 620,640 540,650', 40, 0.7),
        crease('534,700 590,720 650,700', 34, 0.6),
        crease('668,850 620,870 546,850', 36, 0.8),
        ridge(body, '600,220 620,480 604,860', kind === 'leggings' ? 40 : 66),
        crease('514,420 534,640 546,900', 40, 0.9),
      ];
  // Cuffs stay outside the clip because the ribbed ones of the joggers reach down to 910, well
  // below the leg's end at about 850. The other kinds only get a line of stitches just above the
  // hem.
  const cuffs =
    kind === 'joggers'
      ? bothSides(
          palette,
          ribbed(palette, shape('536,842! 628,836! 620,906! 542,910!'), '536,842 628,836', '542,910 620,906', 16, body),
        )
      : bothSides(
          palette,
          stitched(
            isShort ? '540,664 640,654 734,640' : kind === 'leggings' ? '528,906 586,902' : '544,902 600,900 670,894',
            body,
          ),
        );
  // A pale patch on the thigh that fades out to nothing, for jeans only. It is made once for the
  // right leg and mirrored.
  const worn =
    kind === 'jeans'
      ? bothSides(
          palette,
          fill(
            leg,
            palette.radial(606, 430, 60, 210, [
              [0, lighter(body, 0.7), 0.34],
              [1, lighter(body, 0.7), 0],
            ]),
          ),
        )
      : '';
  // These are the two kinds with ribbed waists. They are named here again, so a further kind with
  // edges in `WAISTS` would keep the plain body colour unless it is added.
  const waistColour = kind === 'joggers' || kind === 'shorts' ? mix(body, panel, 0.5) : body;
  // The order matters: the dark inside of the waist comes before the legs and the band, which
  // leave only a strip of it showing at the top, for jeans from 70 to 84 in the middle. The band
  // comes last and covers the upper ends of legs, folds and seams.
  return [
    bothSides(palette, wallShadow(palette, leg)),
    fill(
      symmetric(
        isShort
          ? '500,178! 636,182! 630,206! 500,222!'
          : `500,70! ${kind === 'leggings' ? 588 : 618},74! 584,98! 500,112!`,
      ),
      darker(body, brightness(body) > 0.4 ? 0.45 : 0.6),
    ),
    bothSides(palette, piece(palette, leg, body, [500, 100], [700, 900])),
    within(clip, worn, bothSides(palette, ...folds)),
    within(clip, drawDetails(kind, view === 'front', colourway, palette, mark)),
    cuffs,
    from
      ? ribbed(palette, band, from, to, 44, waistColour)
      : piece(palette, band, waistColour, [380, 80], [620, 140]) +
        stitched(
          kind === 'leggings' ? '400,98 500,102 600,98' : '380,122 500,130 620,122',
          kind === 'jeans' ? body : seamOn(body),
        ),
  ].join('');
}
