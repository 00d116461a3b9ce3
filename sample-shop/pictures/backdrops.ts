/*
 * Draws the backgrounds that pictures are set on, as strings of SVG elements without an outer
 * `svg` tag. Each backdrop starts with `wall`, which covers the full area, and then adds its
 * shapes from back to front, so the order in each list decides what hides what. Main positions are
 * shares of the width and height, while small details such as drops and flakes have fixed sizes.
 * Gradients are made through the caller's palette, and the scattered ones draw their numbers from
 * a source fed with the scheme's colours.
 */
import { randomFrom } from '../data/random';
import { type Point, polyline } from './geometry';
import { darker, fill, lighter, mix, moved, type Palette, stroke } from './paint';

/** The ground, the large shape on it, and what dances around. */
export type Scheme = readonly [ground: string, shape: string, spark: string];

type Backdrop = (width: number, height: number, scheme: Scheme, palette: Palette) => string;

/**
 * Coordinates are rounded to whole units to keep the markup short, and the opacity is written only
 * when it is below 1.
 */
const disc = (x: number, y: number, radius: number, colour: string, opacity = 1) =>
  `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(radius)}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;

const wall: Backdrop = (width, height, [ground], palette) =>
  `<rect width="${width}" height="${height}" fill="${palette.linear(0, 0, width * 0.3, height, [
    [0, lighter(ground, 0.14)],
    [0.6, ground],
    [1, darker(ground, 0.14)],
  ])}"/>`;

/** Where a wall meets the floor; things stand on it. */
const floor = (width: number, height: number, y: number, colour: string, palette: Palette) =>
  `<rect y="${y}" width="${width}" height="${height - y}" fill="${palette.linear(0, y, 0, height, [
    [0, lighter(colour, 0.08)],
    [1, darker(colour, 0.22)],
  ])}"/>`;

/**
 * `y` is the height at which the round part begins, so the top of the arch lies at `y - radius`.
 */
const arch = (x: number, y: number, radius: number, bottom: number, colour: string) =>
  fill(`M${x - radius} ${bottom}V${y}a${radius} ${radius} 0 0 1 ${radius * 2} 0V${bottom}Z`, colour);

/** A round stage, `x` and `y` being the middle of its top. */
export const stage = (x: number, y: number, radius: number, height: number, colour: string, palette: Palette) =>
  [
    `<ellipse cx="${x}" cy="${y + height}" rx="${radius * 1.12}" ry="${radius * 0.2}" fill="#14141f" fill-opacity="0.16"/>`,
    fill(
      `M${x - radius} ${y}v${height}a${radius} ${radius * 0.16} 0 0 0 ${radius * 2} 0v${-height}Z`,
      palette.linear(x - radius, 0, x + radius, 0, [
        [0, darker(colour, 0.1)],
        [0.3, lighter(colour, 0.2)],
        [1, darker(colour, 0.32)],
      ]),
    ),
    `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.16}" fill="${lighter(colour, 0.3)}"/>`,
  ].join('');

export const backdrops = {
  // The floor comes after the disc and hides its lower part: at 1000 by 1000 the disc reaches down
  // to 820, but the floor begins at 720.
  sun: (width, height, scheme, palette) =>
    [
      wall(width, height, scheme, palette),
      disc(width * 0.56, height * 0.42, Math.min(width, height) * 0.4, scheme[1]),
      floor(width, height, height * 0.72, mix(scheme[0], scheme[1], 0.3), palette),
    ].join(''),

  arches: (width, height, scheme, palette) => {
    const [ground, shape, spark] = scheme;
    const size = Math.min(width, height);
    // The arches share this base line and one centre, so they nest. At 1000 by 1000 the base is
    // 780, the centre 520 and the radii 460, 360 and 250; the widest has to be drawn first or it
    // would cover the others.
    const bottom = height * 0.78;
    return [
      wall(width, height, scheme, palette),
      arch(width / 2, bottom - size * 0.26, size * 0.46, bottom, mix(ground, shape, 0.5)),
      arch(width / 2, bottom - size * 0.26, size * 0.36, bottom, shape),
      arch(width / 2, bottom - size * 0.26, size * 0.25, bottom, spark),
      floor(width, height, bottom, darker(ground, 0.05), palette),
    ].join('');
  },

  rays: (width, height, scheme, palette) => {
    const [x, y] = [width / 2, height * 0.48];
    // Longer than the way from the centre to any corner, so the rays' outer ends stay out of
    // sight: at 1000 by 1000 it is 2000, against about 721 to the farthest corner.
    const reach = width + height;
    // Each ray is a triangle π/16 wide, and the 16 rays start π/8 apart, so the gaps are as wide
    // as the rays.
    const ray = (turn: number) => {
      const at = (angle: number): Point => [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
      return fill(polyline([[x, y], at(turn), at(turn + Math.PI / 16)], true), scheme[1], 0.55);
    };
    return [
      wall(width, height, scheme, palette),
      ...Array.from({ length: 16 }, (_, index) => ray((index * Math.PI) / 8 + 0.1)),
      disc(x, y, Math.min(width, height) * 0.33, scheme[2]),
    ].join('');
  },

  wind: (width, height, scheme, palette) => {
    // Only the colours go in, not the size. The draws below are taken in turn from this one
    // source, so adding or moving one shifts those that follow.
    const random = randomFrom(scheme.join(''));
    return [
      wall(width, height, scheme, palette),
      fill(
        polyline(
          [
            [0, height * 0.78],
            [width, height * 0.24],
            [width, height * 0.62],
            [0, height * 1.16],
          ],
          true,
        ),
        scheme[1],
      ),
      ...Array.from({ length: 26 }, () => {
        // A streak may start left of the picture, so that some seem to blow in from outside. It
        // climbs 0.54 of its length, 54 for 100, which is the slope of the broad band in a square
        // picture.
        const [left, top, length] = [random.between(-80, width), random.between(0, height), random.between(90, 420)];
        return stroke(
          `M${left} ${top}l${length} ${Math.round(-length * 0.54)}`,
          random.chance(0.5) ? scheme[2] : '#ffffff',
          {
            width: random.between(3, 10),
            opacity: 0.55,
          },
        );
      }),
    ].join('');
  },

  waves: (width, height, scheme, palette) => {
    const band = (y: number, colour: string) => {
      // Five crests of a quarter width start half a step outside: at a width of 1000 they run from
      // -125 to 1125, so neither end shows. They bend up and down in turn, and since a curve gets
      // halfway to its control point, 70 makes a swing of 35.
      const step = width / 4;
      const crests = Array.from({ length: 5 }, (_, index) => `q${step / 2} ${index % 2 ? 70 : -70} ${step} 0`).join('');
      return fill(`M${-step / 2} ${y}${crests}V${height}H${-step / 2}Z`, colour);
    };
    return [
      wall(width, height, scheme, palette),
      disc(width * 0.72, height * 0.26, Math.min(width, height) * 0.17, scheme[2]),
      band(height * 0.56, mix(scheme[0], scheme[1], 0.4)),
      band(height * 0.66, mix(scheme[0], scheme[1], 0.7)),
      band(height * 0.77, scheme[1]),
    ].join('');
  },

  // The last path lays the ground colour over the left half of the disc, so the colours swap at
  // the middle. Its radius of 1 is too small for the distance it spans, and SVG then enlarges it
  // until the arc just fits, which makes exactly a half circle.
  blocks: (width, height, scheme, palette) =>
    [
      wall(width, height, scheme, palette),
      `<rect width="${width * 0.5}" height="${height}" fill="${scheme[1]}"/>`,
      disc(width * 0.5, height * 0.46, Math.min(width, height) * 0.34, scheme[2]),
      `<path d="M${width * 0.5} ${height * 0.46 - Math.min(width, height) * 0.34}a1 1 0 0 0 0 ${Math.min(width, height) * 0.68}Z" fill="${scheme[0]}"/>`,
    ].join(''),

  snow: (width, height, scheme, palette) => {
    const random = randomFrom(scheme.join(''));
    // The `t` mirrors the first curve's control point, so the rise on the left passes smoothly
    // into a dip on the right. The ridge ends 10 above where it began.
    const hill = (y: number, colour: string) =>
      fill(`M0 ${y}q${width * 0.3} ${-90} ${width * 0.6} ${10}t${width * 0.4} -20V${height}H0Z`, colour);
    return [
      wall(width, height, scheme, palette),
      disc(width * 0.64, height * 0.36, Math.min(width, height) * 0.3, scheme[1]),
      hill(height * 0.66, mix(scheme[0], scheme[2], 0.6)),
      hill(height * 0.74, scheme[2]),
      ...Array.from({ length: 60 }, () =>
        disc(random.between(0, width), random.between(0, height * 0.72), random.between(3, 11), '#ffffff', 0.85),
      ),
    ].join('');
  },

  // The floor is drawn after the drops and cuts off those that fall past its edge. The puddle's
  // three ellipses then go from large to small, each paler than the one around it.
  rain: (width, height, scheme, palette) => {
    const random = randomFrom(scheme.join(''));
    return [
      wall(width, height, scheme, palette),
      ...Array.from({ length: 44 }, () =>
        stroke(`M${random.between(0, width)} ${random.between(0, height * 0.75)}l-14 52`, scheme[2], {
          width: 6,
          opacity: 0.6,
        }),
      ),
      floor(width, height, height * 0.74, mix(scheme[0], scheme[1], 0.35), palette),
      ...[1, 0.78, 0.54].map(
        (share, index) =>
          `<ellipse cx="${width / 2}" cy="${height * 0.84}" rx="${width * 0.46 * share}" ry="${height * 0.085 * share}" fill="${mix(scheme[1], '#ffffff', index * 0.16)}"/>`,
      ),
    ].join('');
  },

  confetti: (width, height, scheme, palette) => {
    const random = randomFrom(scheme.join(''));
    return [
      wall(width, height, scheme, palette),
      disc(width / 2, height * 0.46, Math.min(width, height) * 0.4, scheme[1]),
      ...Array.from({ length: 46 }, (_, index) => {
        const [x, y] = [random.between(0, width), random.between(0, height)];
        // The index is always within the list; the fallback is there for the type checker.
        const colour = [scheme[2], '#ffffff', mix(scheme[1], scheme[2], 0.5)][index % 3] ?? scheme[2];
        // Odd pieces are discs and even ones strips. A strip is drawn around the origin and turned
        // before it is moved, so it spins about its own middle, and 180 degrees cover every
        // position it can show.
        return index % 2
          ? disc(x, y, random.between(6, 15), colour)
          : moved(
              `translate(${x} ${y}) rotate(${random.between(0, 180)})`,
              `<rect x="-18" y="-6" width="36" height="12" rx="3" fill="${colour}"/>`,
            );
      }),
    ].join('');
  },

  plain: (width, height, scheme, palette) =>
    [
      wall(width, height, scheme, palette),
      fill(`M0 ${height * 0.3}L${width} ${height * 0.06}V${height}H0Z`, scheme[1]),
      disc(width * 0.82, height * 0.2, Math.min(width, height) * 0.1, scheme[2]),
    ].join(''),
} satisfies Record<string, Backdrop>;

/**
 * `satisfies` checks the backdrops without widening their keys, so this is the union of their
 * exact names and grows with each new entry.
 */
export type BackdropName = keyof typeof backdrops;
