export type Point = readonly [x: number, y: number];

const number = (value: number) => String(Math.round(value * 10) / 10);
const pair = ([x, y]: Point) => `${number(x)} ${number(y)}`;

interface Knot {
  at: Point;
  isCorner: boolean;
}

/** "98,640! 140,575 300,540" as points; the mark makes a point a corner instead of a bend. */
function readKnots(knots: string): Knot[] {
  return knots
    .trim()
    .split(/\s+/)
    .map((knot) => {
      const [x = 0, y = 0] = knot.replace('!', '').split(',').map(Number);
      return { at: [x, y], isCorner: knot.endsWith('!') };
    });
}

/** How far a curve swings out at a knot: a third of the way to each neighbour, along the line between them. */
function tangent(before: Knot | undefined, knot: Knot, after: Knot | undefined, towards: Knot): Point {
  if (knot.isCorner || !before || !after) return [0, 0];
  const [x, y] = [after.at[0] - before.at[0], after.at[1] - before.at[1]];
  const length = Math.hypot(x, y) || 1;
  const reach = Math.hypot(towards.at[0] - knot.at[0], towards.at[1] - knot.at[1]) * 0.36;
  return [(x / length) * reach, (y / length) * reach];
}

/** A smooth path through knots, as the outline of a thing is drawn by hand. */
function through(knots: Knot[], isClosed: boolean): string {
  const at = (index: number) => knots[isClosed ? (index + knots.length) % knots.length : index];
  const first = knots[0];
  if (!first) return '';
  const parts = [`M${pair(first.at)}`];
  for (let index = 0; index < knots.length - (isClosed ? 0 : 1); index += 1) {
    const [from, to] = [at(index), at(index + 1)];
    if (!from || !to) break;
    const [outX, outY] = tangent(at(index - 1), from, to, to);
    const [inX, inY] = tangent(from, to, at(index + 2), from);
    parts.push(
      `C${pair([from.at[0] + outX, from.at[1] + outY])} ${pair([to.at[0] - inX, to.at[1] - inY])} ${pair(to.at)}`,
    );
  }
  return parts.join('') + (isClosed ? 'Z' : '');
}

export const shape = (knots: string) => through(readKnots(knots), true);
export const line = (knots: string) => through(readKnots(knots), false);

/** Straight from point to point. Steps are written instead of places, which halves the size of long lines. */
export function polyline(points: readonly Point[], isClosed = false, decimals = 1) {
  const round = (value: number) => Math.round(value * 10 ** decimals) / 10 ** decimals;
  const [first, ...others] = points.map(([x, y]): Point => [round(x), round(y)]);
  if (!first) return '';
  let [lastX, lastY] = first;
  const steps = others.map(([x, y]) => {
    const [stepX, stepY] = [round(x - lastX), round(y - lastY)];
    [lastX, lastY] = [x, y];
    return `${stepX}${stepY < 0 ? '' : ' '}${stepY}`;
  });
  return `M${first.join(' ')}l${steps.join(' ')}${isClosed ? 'Z' : ''}`;
}

/** The points of a path made by `shape` or `line`, close enough together to measure and to follow. */
export function trace(path: string, steps = 8): Point[] {
  const points: Point[] = [];
  let from: Point = [0, 0];
  for (const [, command, rest = ''] of path.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const values = rest
      .trim()
      .split(/[\s,]+/)
      .filter(Boolean)
      .map(Number);
    const point = (index: number): Point => [values[index * 2] ?? 0, values[index * 2 + 1] ?? 0];
    if (command === 'C') {
      const [one, two, to] = [point(0), point(1), point(2)];
      for (let step = 1; step <= steps; step += 1) {
        const t = step / steps;
        const u = 1 - t;
        const mix = (axis: 0 | 1) =>
          u ** 3 * from[axis] + 3 * u * u * t * one[axis] + 3 * u * t * t * two[axis] + t ** 3 * to[axis];
        points.push([mix(0), mix(1)]);
      }
      from = to;
    } else if (command !== 'Z') {
      from = point(0);
      points.push(from);
    }
  }
  return points;
}

export interface Spot {
  at: Point;
  /** Degrees, for a rotation that follows the line. */
  angle: number;
}

/** Spots at even distances along a traced line. */
export function spread(points: readonly Point[], count: number, from = 0, to = 1): Spot[] {
  const lengths = [0];
  for (let index = 1; index < points.length; index += 1) {
    const [[x1, y1], [x2, y2]] = [points[index - 1] ?? [0, 0], points[index] ?? [0, 0]];
    lengths.push((lengths[index - 1] ?? 0) + Math.hypot(x2 - x1, y2 - y1));
  }
  const total = lengths.at(-1) ?? 0;
  let index = 1;
  return Array.from({ length: count }, (_, place) => {
    const wanted = total * (count === 1 ? from : from + ((to - from) * place) / (count - 1));
    while (index < points.length - 1 && (lengths[index] ?? 0) < wanted) index += 1;
    const [[x1, y1], [x2, y2]] = [points[index - 1] ?? [0, 0], points[index] ?? [0, 0]];
    const share = (wanted - (lengths[index - 1] ?? 0)) / ((lengths[index] ?? 1) - (lengths[index - 1] ?? 0) || 1);
    return {
      at: [x1 + (x2 - x1) * share, y1 + (y2 - y1) * share],
      angle: (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI,
    };
  });
}

/**
 * A line beside another at a fixed distance, as a seam runs beside an edge. Positive is to the right of its direction.
 * Where a corner would cross the line over itself, it is cut off.
 */
export function beside(path: string, distance: number): string {
  const points = trace(path);
  const isClosed = path.endsWith('Z');
  const count = points.length;
  const moved = points.map((point, index): Point => {
    const before = points[isClosed ? (index - 2 + count) % count : Math.max(0, index - 1)] ?? point;
    const after = points[isClosed ? (index + 2) % count : Math.min(count - 1, index + 1)] ?? point;
    const [x, y] = [after[0] - before[0], after[1] - before[1]];
    const length = Math.hypot(x, y) || 1;
    return [point[0] - (y / length) * distance, point[1] + (x / length) * distance];
  });
  const nearest = (Math.abs(distance) * 0.93) ** 2;
  const isClear = ([x, y]: Point) => points.every((point) => (point[0] - x) ** 2 + (point[1] - y) ** 2 >= nearest);
  return polyline(moved.filter(isClear), isClosed);
}
