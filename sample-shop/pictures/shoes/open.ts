/*
 * Draws slides and sandals from the side, from above and from below. They have no upper: a footbed
 * comes first and bands or straps are laid over it, with the kind choosing between the two. The
 * views from above and below borrow the foot outline and pair shadow of the closed shoes, so both
 * families have the same size and position.
 */
import type { Colourway } from '../../data/colours';
import { beside, line, shape } from '../geometry';
import { brightness, darker, fill, lighter, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';
import { FOOT_SHAPE, pairShadow } from './above';
import { groundShadow } from './side';

/** Slides and sandals: a footbed with straps. */
export type OpenKind = 'slide' | 'sandal';

/** A band of webbing along a line, with a seam near both edges. */
function strap(palette: Palette, along: string, colour: string, width: number) {
  // One path carries everything, so a strap follows any line. The coloured stroke is 4 narrower
  // than the dark one, leaving an edge of 2, and the seams run 8 inside the border: 25 from the
  // middle for a width of 66. A strap must be wider than 16 to keep its two seams apart.
  const path = line(along);
  return [
    moved('translate(0 5)', stroke(path, '#14141f', { width, opacity: 0.22, cap: 'butt' })),
    stroke(path, darker(colour, 0.2), { width, cap: 'butt' }),
    stroke(
      path,
      palette.linear(0, 300, 0, 640, [
        [0, lighter(colour, 0.2)],
        [1, darker(colour, 0.06)],
      ]),
      { width: width - 4, cap: 'butt' },
    ),
    ...[1, -1].map((edge) =>
      stroke(beside(path, edge * (width / 2 - 8)), seamOn(colour), { width: 2, dash: '6 4', opacity: 0.8 }),
    ),
  ].join('');
}

function footbed({ sole, accent }: Colourway, palette: Palette, colour: string) {
  // The front wall of the footbed. The narrow dark shape painted before it shows the far part of
  // the top surface, and the clip below trims the groove and the coloured bottom layer to this
  // outline. An accent brighter than 0.9 gives way to a darkened sole colour there.
  const bed = shape(
    '78,590! 60,616 72,662 120,692 240,702 500,700 760,704 880,702 934,680 952,630 946,566 920,540! 880,572 800,592 700,596 600,580 500,572 380,584 240,600 140,596!',
  );
  return [
    fill(
      shape(
        '84,596! 140,580 240,584 380,566 500,552 600,560 700,576 800,574 880,552 924,540! 880,580 800,602 700,604 600,590 500,580 380,594 240,610!',
      ),
      darker(colour, 0.36),
    ),
    fill(
      bed,
      palette.linear(0, 550, 0, 704, [
        [0, lighter(colour, 0.3)],
        [0.4, colour],
        [1, darker(colour, 0.24)],
      ]),
    ),
    within(
      palette.clip(bed),
      stroke(line('60,640 240,652 500,634 700,648 960,616'), darker(colour, 0.3), { width: 3, opacity: 0.5 }),
      fill(
        shape('40,676! 240,686 500,682 760,688 960,670! 960,720! 40,720!'),
        brightness(accent) > 0.9 ? darker(sole, 0.2) : accent,
        0.85,
      ),
    ),
  ].join('');
}

/**
 * Paints from the far side to the near one. Only a slide shows the mark, and it may be left out;
 * when accent and body are the same colour, the mark takes the panel's, as it would otherwise
 * vanish into the band.
 */
function drawSideOf(kind: OpenKind, colourway: Colourway, palette: Palette, mark?: string) {
  const { body, panel, accent } = colourway;
  if (kind === 'slide') {
    const band = shape('214,640! 226,548 282,460 372,412 452,408! 520,436 576,500 610,570 622,640!');
    // The visible inside of the band: it shares the band's front edge up to 452,408 and then turns
    // back below it, so it must be painted after the band.
    const inner = shape('214,600! 226,548 282,460 372,412 452,408! 400,430 320,490 272,560 262,606!');
    return [
      groundShadow(palette, 500, 704, 460),
      footbed(colourway, palette, body),
      fill(
        band,
        palette.linear(300, 420, 520, 640, [
          [0, lighter(body, 0.24)],
          [0.5, body],
          [1, darker(body, 0.18)],
        ]),
      ),
      fill(inner, darker(body, 0.5)),
      stroke(beside(band, 12), seamOn(body), { width: 2, opacity: 0.45 }),
      mark
        ? moved(
            'translate(448 536) skewX(8) scale(1.15) translate(-50 -50)',
            stamp(mark, brightness(accent) - brightness(body) > -0.1 && accent === body ? panel : accent),
          )
        : '',
      fill(
        band,
        palette.linear(0, 570, 0, 644, [
          [0, '#14141f', 0],
          [1, '#14141f', 0.24],
        ]),
      ),
    ].join('');
  }
  // The far straps are shifted, darkened and painted before the footbed, which covers their lower
  // ends. The near straps follow it and so appear to be fastened to its outside.
  return [
    groundShadow(palette, 500, 704, 460),
    moved('translate(14 -14)', strap(palette, '250,590 320,470 420,424 500,470', darker(body, 0.4), 48)),
    moved('translate(14 -14)', strap(palette, '560,560 640,420 760,360 880,380 900,470', darker(body, 0.4), 40)),
    footbed(colourway, palette, colourway.sole),
    strap(palette, '560,610 600,500 690,410 790,384 880,400 922,450', body, 42),
    strap(palette, '800,610 850,520 900,440', body, 42),
    strap(palette, '230,620 270,520 350,452 440,440 520,500 570,610', body, 66),
    strap(palette, '440,450 520,440 600,486 660,430', body, 34),
    fill(shape('660,388! 726,366! 740,420! 676,440!'), accent),
  ].join('');
}

/**
 * Lifts the whole drawing by 44, shadow included, so the ground shadow at y 704 ends up at 660.
 * Coordinates inside drawSideOf are all before this shift.
 */
export function drawOpenSide(kind: OpenKind, colourway: Colourway, palette: Palette, mark?: string) {
  return moved('translate(0 -44)', drawSideOf(kind, colourway, palette, mark));
}

function drawRightAbove(kind: OpenKind, colourway: Colourway, palette: Palette, mark: string) {
  const { body, accent, sole, panel } = colourway;
  // A slide is moulded in one colour with its band, while a sandal's footbed has the sole's
  // colour, the same choice as in the side view.
  const bedColour = kind === 'slide' ? body : sole;
  const bed = beside(FOOT_SHAPE, 14);
  // Common to both kinds. The mark in the heel hollow at y 290 stays visible because the bands and
  // straps end well above it, the lowest at about y 140.
  const base = [
    fill(
      FOOT_SHAPE,
      palette.linear(-150, 0, 150, 0, [
        [0, darker(bedColour, 0.26)],
        [0.5, bedColour],
        [1, darker(bedColour, 0.22)],
      ]),
    ),
    fill(
      bed,
      palette.radial(0, -60, 170, 440, [
        [0, darker(bedColour, 0.06)],
        [0.7, lighter(bedColour, 0.1)],
        [1, lighter(bedColour, 0.3)],
      ]),
    ),
    fill(bed, palette.dots(14, 4, darker(bedColour, 0.5), 0.25)),
    fill(
      shape('-60,200 0,180 64,206 78,290 50,370 0,384 -52,366 -74,290'),
      palette.radial(4, 286, 90, 110, [
        [0, '#14141f', 0.16],
        [1, '#14141f', 0],
      ]),
    ),
    moved('translate(4 290) scale(0.7) translate(-50 -50)', stamp(mark, darker(bedColour, 0.3), 0.8)),
  ].join('');
  if (kind === 'slide') {
    // Wider than the foot, with points from x -160 to 168 against -142 to 152, and deliberately
    // not clipped, so it seems to wrap around the edges. Its shadow is the same shape, 12 lower.
    const band = shape(
      '-152,-250! -80,-286 0,-296 90,-284 164,-244! 168,-140 146,-20! 80,-44 0,-52 -70,-44 -134,-22! -160,-130',
    );
    return [
      base,
      moved('translate(0 12)', fill(band, '#14141f', 0.25)),
      fill(
        band,
        palette.linear(-160, 0, 166, 0, [
          [0, darker(body, 0.28)],
          [0.35, lighter(body, 0.2)],
          [0.7, body],
          [1, darker(body, 0.26)],
        ]),
      ),
      stroke(beside(band, 12), seamOn(body), { width: 2, opacity: 0.5 }),
      moved('translate(4 -166) scale(1.3) translate(-50 -50)', stamp(mark, accent === body ? panel : accent)),
    ].join('');
  }
  // The second and third straps cross, and the later one lies on top. The accent buckle and the
  // mark come last, since they sit on straps painted before them.
  return [
    base,
    strap(palette, '-150,-190 -60,-226 40,-226 154,-180', body, 74),
    strap(palette, '-128,-60 -30,-110 60,-60 120,40', body, 44),
    strap(palette, '132,-70 40,-116 -40,-70 -112,30', body, 44),
    strap(palette, '-112,110 -60,80 60,80 118,116', body, 46),
    fill(shape('-34,60! 34,60! 34,102! -34,102!'), accent),
    moved('translate(4 -212) scale(0.5) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
}

/**
 * Uses the same offsets and turn as drawAbove, which pairShadow's fixed positions rely on.
 */
export function drawOpenAbove(kind: OpenKind, colourway: Colourway, palette: Palette, mark: string) {
  const right = drawRightAbove(kind, colourway, palette, mark);
  return [
    pairShadow(palette),
    moved('translate(326 500) rotate(-3) scale(-1 1)', right),
    moved('translate(674 500) rotate(3)', right),
  ].join('');
}

/** Flat rubber with a wave for each toe. */
export function drawOpenSoles({ body, accent }: Colourway, palette: Palette, mark: string) {
  // The sole is a slightly darkened body colour, and the other tones derive from it, so waves and
  // rim keep their contrast in any colourway.
  const rubber = darker(body, 0.1);
  // The waves are 38 apart, so 23 of them start at y -420 to 416 and span the foot. The clip
  // leaves a plain rim, and the smooth middle piece is painted after the waves to clear a place
  // for the mark.
  const one = [
    fill(FOOT_SHAPE, rubber),
    within(
      palette.clip(beside(FOOT_SHAPE, 16)),
      fill(FOOT_SHAPE, lighter(rubber, 0.08)),
      ...Array.from({ length: 23 }, (_, row) =>
        stroke(
          line(
            `-170,${-420 + row * 38} -85,${-400 + row * 38} 0,${-420 + row * 38} 85,${-400 + row * 38} 170,${-420 + row * 38}`,
          ),
          darker(rubber, 0.32),
          { width: 9 },
        ),
      ),
      fill(shape('-90,-6 0,-20 112,-6 100,60 98,112 0,124 -84,112 -92,60'), rubber),
    ),
    moved('translate(4 54) scale(0.8) translate(-50 -50)', stamp(mark, accent)),
  ].join('');
  return [pairShadow(palette), moved('translate(326 500) scale(-1 1)', one), moved('translate(674 500)', one)].join('');
}
