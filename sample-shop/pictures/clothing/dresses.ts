/*
 * Draws a dress, a skirt or a crop top as a string of SVG markup. The right half of an outline is
 * picked by kind and view, mirrored around x 500, and then painted in layers, where a later entry
 * of a list covers an earlier one. A print goes over the body and under the folds, so the folds
 * still show on printed cloth. The caller's palette is used throughout, and its markup has to go
 * into the same picture as the returned string.
 */
import type { Colourway } from '../../data/colours';
import type { Kind } from '../../data/kinds';
import { line, shape } from '../geometry';
import { darker, fill, moved, type Palette, stamp, stroke, within } from '../paint';
import { bothSides, crease, piece, ridge, seam, stitched, symmetric, wallShadow } from './cloth';

export type DressKind = Extract<Kind, 'dress' | 'skirt' | 'croptop'>;

/**
 * The stalk sits at 0,0, so a rotation turns the leaf around its own base and a translation then
 * puts that base in place.
 */
const leaf = shape('0,0! 10,-16 30,-24 48,-20! 42,-4 24,8');

/** A summer print in the colourway's other colours. */
function printed(palette: Palette, path: string, { panel, accent, sole }: Colourway) {
  // Two twigs of three leaves each. The first has its leaves at 0, 110 and 220 degrees around
  // 26,44; the second is turned by 40 degrees and drawn at 0.8 of the size.
  const twig = [
    moved('translate(26 44)', fill(leaf, accent)),
    moved('translate(26 44) rotate(110)', fill(leaf, panel)),
    moved('translate(26 44) rotate(220)', fill(leaf, accent)),
    `<circle cx="26" cy="44" r="6" fill="${sole}"/>`,
    moved(
      'translate(86 100) rotate(40) scale(0.8)',
      fill(leaf, panel),
      moved('rotate(120)', fill(leaf, accent)),
      moved('rotate(240)', fill(leaf, panel)),
    ),
    `<circle cx="92" cy="30" r="7" fill="${sole}"/><circle cx="20" cy="104" r="5" fill="${accent}"/>`,
  ].join('');
  return fill(path, palette.tile(120, 14, twig));
}

/**
 * Right halves only, starting at the neck or waist on x 500 and ending at the hem on x 500. The
 * back view of drawDress searches these strings for exact text, so a change to the first points of
 * the dress or the crop top must be repeated there.
 */
const SHAPES: Record<DressKind, string> = {
  dress: '500,226! 548,180 578,104! 632,110! 640,190 622,270 612,330 606,372! 640,500 690,680 744,884! 620,914 500,920',
  skirt: '500,176! 608,170! 652,360 708,600 764,850! 630,884 500,890',
  croptop: '500,372! 550,350 580,290 592,206! 650,206! 650,300 676,380 712,430! 706,560 694,744! 600,756 500,760',
};

const SLEEVE = shape('628,108! 690,128 748,190 778,272! 742,300 700,310 660,300! 640,250 630,180');

export function drawDress(
  kind: DressKind,
  view: 'front' | 'back',
  colourway: Colourway,
  palette: Palette,
  mark: string,
  isPrinted: boolean,
) {
  const { body, accent } = colourway;
  const isFront = view === 'front';
  // The back has a higher neckline: the dress starts at y 150 instead of 226, the crop top at 300
  // instead of 372. A replacement that finds no match leaves the string as it is, which is how the
  // skirt passes through unchanged.
  const half = isFront
    ? SHAPES[kind]
    : SHAPES[kind]
        .replace('500,226! 548,180', '500,150! 552,140')
        .replace('500,372! 550,350 580,290', '500,300! 556,284 584,250');
  const outline = symmetric(half);
  const clip = palette.clip(outline);
  const print = isPrinted ? printed(palette, outline, colourway) : '';
  // Each pair is the x of a fold at the top and at y 900. With top 384, the pair 420 and 300 gives
  // a crease through 420,384 then 364,642 then 300,900, and a ridge beside it from 434,414 to
  // 328,880. The ridges come after all the creases, so they lie on top.
  const pleats = (top: number, spread: [number, number][]) =>
    spread
      .map(([from, to]) => crease(`${from},${top} ${(from + to) / 2 + 4},${(top + 900) / 2} ${to},900`, 40, 1.1))
      .join('') +
    spread
      .map(([from, to]) =>
        ridge(body, `${from + 14},${top + 30} ${(from + to) / 2 + 26},${(top + 900) / 2} ${to + 28},880`, 34, 0.9),
      )
      .join('');
  if (kind === 'dress') {
    // One sleeve, on the right; bothSides puts it on both. It needs its own print, because the
    // print of the body fills only the body's outline.
    const sleeve = [
      piece(palette, SLEEVE, body, [630, 110], [780, 300]),
      isPrinted ? printed(palette, SLEEVE, colourway) : '',
      within(
        palette.clip(SLEEVE),
        crease('640,150 700,200 730,300', 40),
        crease('650,210 690,250 690,310', 30),
        ridge(body, '660,130 730,190 760,270', 34),
      ),
      stitched('668,288 704,294 768,264', body),
    ].join('');
    // The sleeves come before the body, which covers their inner edges. The dark shape at the neck
    // is needed on the front only, where the low neckline shows the inside of the back. The pleats
    // start at 384, just under the waist line at 382.
    return [
      wallShadow(palette, outline),
      bothSides(palette, wallShadow(palette, SLEEVE)),
      isFront ? fill(symmetric('500,150! 556,140 580,104! 560,190 500,240'), darker(body, 0.5)) : '',
      bothSides(palette, sleeve),
      piece(palette, outline, body, [340, 120], [700, 900]),
      print,
      within(
        clip,
        pleats(384, [
          [420, 300],
          [462, 400],
          [505, 500],
          [548, 610],
          [590, 700],
        ]),
        crease('616,260 560,320 520,372', 40),
        crease('384,260 440,320 480,372', 40),
      ),
      stroke(line('392,366 500,382 608,366'), darker(body, 0.45), { width: 3, opacity: 0.6 }),
      stitched('392,376 500,392 608,376', body),
      isFront
        ? [
            stitched('422,110 452,186 500,236 548,186 578,110', body, 0),
            ...[272, 306, 340].map(
              (y) =>
                `<circle cx="500" cy="${y}" r="7" fill="${accent}" stroke="${darker(accent, 0.4)}" stroke-width="1.5"/>`,
            ),
            bothSides(palette, stroke(line('622,450 640,540'), darker(body, 0.5), { width: 3.4, opacity: 0.55 })),
          ].join('')
        : seam('500,152 500,380', body),
    ].join('');
  }
  if (kind === 'skirt') {
    // Laid on after the print and the pleats, so it stays plain and hides the pleats' upper ends
    // near the middle, where it reaches down to y 230 and they start at 226.
    const band = symmetric('500,176! 608,170! 616,222! 500,230!');
    return [
      wallShadow(palette, outline),
      fill(symmetric('500,160! 604,166! 598,186! 500,200!'), darker(body, 0.5)),
      piece(palette, outline, body, [300, 180], [740, 880]),
      print,
      within(
        clip,
        pleats(226, [
          [404, 250],
          [436, 330],
          [468, 412],
          [500, 494],
          [532, 576],
          [564, 658],
          [596, 740],
        ]),
      ),
      piece(palette, band, body, [390, 170], [610, 230]),
      stitched('392,184 500,190 608,184', body),
      isFront ? '' : stroke('M500 180V340', darker(body, 0.5), { width: 4 }),
      stitched('244,836 370,866 500,874 630,866 756,836', body),
    ].join('');
  }
  // The crop top is what remains after the other two kinds, and the one kind here that shows the
  // mark, on both views. Its last transform puts the point 50,50 of the mark at 500,726, just
  // above the hem.
  return [
    wallShadow(palette, outline),
    fill(symmetric('500,300! 560,280 590,206! 630,206! 620,330 500,400'), darker(body, 0.5)),
    piece(palette, outline, body, [300, 200], [720, 760]),
    print,
    within(
      clip,
      crease('704,440 660,540 640,700', 50, 0.8),
      crease('296,440 340,560 350,720', 46, 0.8),
      crease('690,620 600,660 480,650', 30, 0.6),
      ridge(body, '420,420 400,560 420,720', 60),
      ridge(body, '600,420 610,560 590,720', 40),
    ),
    isFront ? stitched('408,210 420,300 460,352 500,372 540,352 580,300 592,210', body, 12) : '',
    bothSides(palette, stitched('650,210 652,304 678,380 712,430', body, 10)),
    stitched('304,700 500,716 696,700', body),
    moved('translate(500 726) scale(0.34) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
}
