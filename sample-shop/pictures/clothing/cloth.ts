import { beside, line, type Point, polyline, shape, spread, trace } from '../geometry';
import { brightness, darker, fill, lighter, moved, type Palette, seamOn, stroke, within } from '../paint';

/** The right half of an outline, from the middle at the top to the middle at the bottom, with its mirror image. */
export function symmetric(half: string): string {
  const knots = half.trim().split(/\s+/);
  const mirrored = knots
    .map((knot) => knot.replace(/^-?[\d.]+/, (x) => String(1000 - Number(x))))
    .reverse()
    .filter((knot) => !knot.startsWith('500,'));
  return shape([...knots, ...mirrored].join(' '));
}

/** Whatever is drawn on the right, and its mirror image. */
export function bothSides(palette: Palette, ...parts: string[]) {
  const right = palette.shared(parts.join(''));
  return right() + right('transform="translate(1000 0) scale(-1 1)"');
}

/** A leaf-shaped area along a line: nothing at its ends and `width` across in the middle. */
function leaf(points: Point[], width: number): string {
  const last = points.length - 1;
  const edge = (side: number) =>
    points.map(([x, y], index): Point => {
      const [[x1, y1], [x2, y2]] = [
        points[Math.max(0, index - 1)] ?? [x, y],
        points[Math.min(last, index + 1)] ?? [x, y],
      ];
      const length = Math.hypot(x2 - x1, y2 - y1) || 1;
      const half = (side * width * Math.sin((Math.PI * (index + 0.4)) / (last + 0.8)) ** 0.8) / 2;
      return [x - ((y2 - y1) / length) * half, y + ((x2 - x1) / length) * half];
    });
  return polyline([...edge(1), ...edge(-1).reverse()], true, 0);
}

/** Cloth falls in soft valleys: several see-through leaves on top of each other stand in for a blur. */
export function crease(along: string, width = 34, strength = 1, colour = '#14141f') {
  const points = trace(line(along), 5);
  return [1.25, 0.95, 0.68, 0.42, 0.2]
    .map((share) => fill(leaf(points, width * share), colour, 0.034 * strength))
    .join('');
}

/** Light on a fold; dark cloth hardly shines. */
export const ridge = (colour: string, along: string, width = 30, strength = 1) =>
  crease(along, width, strength * (0.35 + brightness(colour) * 1.1), '#ffffff');

/** A piece of cloth that is lit from the upper left. */
export function piece(
  palette: Palette,
  path: string,
  colour: string,
  from: Point = [200, 150],
  to: Point = [800, 900],
) {
  return (
    fill(
      path,
      palette.linear(from[0], from[1], to[0], to[1], [
        [0, lighter(colour, 0.18)],
        [0.5, colour],
        [1, darker(colour, 0.16)],
      ]),
    ) + stroke(path, darker(colour, 0.34), { width: 2, opacity: 0.5 })
  );
}

/** Fine ribs between two edges, as on cuffs and hems. */
export function ribbed(palette: Palette, path: string, from: string, to: string, count: number, colour: string) {
  const [upper, lower] = [spread(trace(line(from)), count), spread(trace(line(to)), count)];
  return [
    piece(palette, path, colour),
    within(
      palette.clip(path),
      ...upper.map(({ at: [x1, y1] }, index) => {
        const [x2, y2] = lower[index]?.at ?? [x1, y1];
        const rib = `M${x1.toFixed(1)} ${y1.toFixed(1)}L${x2.toFixed(1)} ${y2.toFixed(1)}`;
        return stroke(rib, darker(colour, 0.45), { width: 2.4, opacity: 0.34 });
      }),
    ),
  ].join('');
}

export const stitched = (along: string, colour: string, distance = 0) =>
  stroke(distance ? beside(line(along), distance) : line(along), seamOn(colour), {
    width: 2,
    dash: '7 4',
    opacity: 0.75,
  });

export const seam = (along: string, colour: string) =>
  stroke(line(along), darker(colour, 0.42), { width: 2.4, opacity: 0.55 }) +
  moved('translate(0 2.5)', stroke(line(along), lighter(colour, 0.5), { width: 1.6, opacity: 0.35 }));

/** The shadow that a flat thing throws on the wall behind it, soft all around its outline. */
export function wallShadow(palette: Palette, path: string) {
  const outline = palette.shared(`<path d="${path}"/>`);
  return [
    '<g transform="translate(8 16)" stroke="#25232b" stroke-opacity="0.026" stroke-linejoin="round" fill="none">',
    ...[60, 48, 37, 27, 18, 10].map((width) => outline(`stroke-width="${width}"`)),
    outline('fill="#25232b" fill-opacity="0.1" stroke="none"'),
    '</g>',
  ].join('');
}
