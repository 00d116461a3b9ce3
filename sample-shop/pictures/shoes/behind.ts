/*
 * Draws a pair of closed shoes from behind, with heights taken from the same side outline that the
 * side view is described by. The collar height is measured first; one heel is then built around x
 * = 0 and used twice, without mirroring. The finished pair is enlarged and centred by its own
 * height, so low and high shoes both sit in the middle.
 */
import type { Colourway } from '../../data/colours';
import { shape, trace } from '../geometry';
import { darker, fill, lighter, moved, type Palette, seamOn, stamp, stroke, within } from '../paint';
import { groundShadow, type Side, sewn } from './side';

/**
 * Ground level, with y growing downwards, so a height is subtracted from it.
 */
const GROUND = 700;

/** How high the collar stands above the ground, taken from the side's outline at the heel. */
const collarOf = ({ upper, lift = 0 }: Side) =>
  GROUND -
  4 -
  Math.min(
    ...trace(shape(upper))
      .filter(([x]) => x > 840)
      .map(([, y]) => y),
  ) +
  lift;

/** One heel from behind, around x = 0. */
function drawHeel(side: Side, colourway: Colourway, palette: Palette, mark: string): string {
  const { body, panel, accent, sole } = colourway;
  // With a highest heel point at y 400 and a lift of 10, the collar is 700 - 4 - 400 + 10 = 306
  // high and top is 394. The outline needs points beyond x 840, because the minimum of none is
  // Infinity.
  const top = GROUND - collarOf(side);
  // Lift thickens the rubber and raises the collar equally, so the upper between them keeps its
  // height: here deck is 624, and 230 remain.
  const rubber = 66 + (side.lift ?? 0);
  const deck = GROUND - rubber;
  const middle = (top + deck) / 2;
  // Reaches 20 below deck, while the wall's top edge dips by 15 at most, so no gap opens between
  // them.
  const upper = shape(
    `-122,${deck + 20}! -128,${deck - 40} -118,${middle + 20} -98,${middle - 40} -94,${top + 16} -74,${top} -30,${top + 10} 0,${top + 14} 30,${top + 10} 74,${top} 94,${top + 16} 98,${middle - 40} 118,${middle + 20} 128,${deck - 40} 122,${deck + 20}!`,
  );
  const heel = colourway[side.plan.heel];
  // Keeps the tab distinct from a heel piece that already has the accent colour.
  const tabColour = side.plan.heel === 'accent' ? panel : accent;
  const wallShape = shape(
    `-134,${deck}! -142,${deck + 30} -138,${GROUND - 12} -120,${GROUND}! 120,${GROUND}! 138,${GROUND - 12} 142,${deck + 30} 134,${deck}! 60,${deck + 12} 0,${deck + 15} -60,${deck + 12}!`,
  );
  return [
    fill(
      shape(`-84,${top + 10}! -60,${top - 26} 0,${top - 38} 60,${top - 26} 84,${top + 10}! 0,${top + 24}`),
      darker(panel, 0.6),
    ),
    fill(
      upper,
      palette.linear(-130, 0, 130, 0, [
        [0, darker(body, 0.26)],
        [0.4, lighter(body, 0.16)],
        [1, darker(body, 0.22)],
      ]),
    ),
    within(
      palette.clip(upper),
      sewn(
        palette,
        shape(
          `-160,${deck + 40}! -160,${middle + 10}! -90,${middle - 14} 0,${middle - 34} 90,${middle - 14} 160,${middle + 10}! 160,${deck + 40}!`,
        ),
        heel,
        9,
        middle - 30,
        deck + 10,
      ),
      sewn(
        palette,
        shape(`-46,${top - 20}! 46,${top - 20}! 40,${top + 64} 0,${top + 74} -40,${top + 64}!`),
        tabColour,
        7,
        top,
        top + 70,
      ),
      stroke(`M0 ${top + 74}V${deck + 10}`, seamOn(body), { width: 2.2, dash: '6 4' }),
      fill(
        upper,
        palette.linear(-130, 0, 130, 0, [
          [0, '#14141f', 0.3],
          [0.3, '#14141f', 0],
          [0.72, '#14141f', 0],
          [1, '#14141f', 0.32],
        ]),
      ),
    ),
    moved(`translate(0 ${top + 32}) scale(0.44) translate(-50 -50)`, stamp(mark, seamOn(tabColour))),
    fill(
      wallShape,
      palette.linear(-140, 0, 140, 0, [
        [0, darker(sole, 0.24)],
        [0.38, lighter(sole, 0.5)],
        [1, darker(sole, 0.2)],
      ]),
    ),
    within(
      palette.clip(wallShape),
      fill(`M-46 ${deck - 10}h92v${rubber + 20}h-92Z`, accent, 0.92),
      fill(`M-160 ${GROUND - 13}h320v20h-320Z`, darker(sole, 0.45)),
      side.tread === 'lugs'
        ? [-120, -72, -24, 24, 72, 120]
            .map((x) => fill(`M${x - 12} ${GROUND - 22}h24v30h-24Z`, darker(sole, 0.6)))
            .join('')
        : '',
    ),
  ].join('');
}

export function drawBehind(side: Side, colourway: Colourway, palette: Palette, mark: string): string {
  const heel = drawHeel(side, colourway, palette, mark);
  // Brings the point halfway up the shoe to y 500. A collar of 306 has its middle at 547, so drop
  // is -47 and the inner translate moves by -547 before the scaling.
  const drop = Math.round(500 - (GROUND - collarOf(side) / 2));
  return moved(
    `translate(500 500) scale(1.25) translate(-500 ${-500 + drop})`,
    groundShadow(palette, 345, GROUND, 190, 24),
    groundShadow(palette, 655, GROUND, 190, 24),
    moved('translate(345 0)', heel),
    moved('translate(655 0)', heel),
  );
}
