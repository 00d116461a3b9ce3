type Rgb = [number, number, number];

const read = (colour: string): Rgb => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16)) as Rgb;
const write = (rgb: Rgb) =>
  `#${rgb
    .map((part) =>
      Math.round(Math.min(255, Math.max(0, part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** `share` of the second colour in the first. */
export function mix(one: string, other: string, share: number) {
  const [from, to] = [read(one), read(other)];
  return write(from.map((part, index) => part + ((to[index] ?? 0) - part) * share) as Rgb);
}

/** Shadows lean to blue and light to yellow, as in a studio. */
export const darker = (colour: string, share: number) => mix(colour, '#14141f', share);
export const lighter = (colour: string, share: number) => mix(colour, '#fffdf6', share);

/** How bright a colour looks, 0 to 1. */
export function brightness(colour: string) {
  const [red, green, blue] = read(colour);
  return (red * 0.299 + green * 0.587 + blue * 0.114) / 255;
}

/** The colour moved away from itself far enough to be seen on it, such as a seam. */
export const seamOn = (colour: string) => (brightness(colour) > 0.45 ? darker(colour, 0.26) : lighter(colour, 0.34));

type Stop = [offset: number, colour: string, opacity?: number];

/**
 * Collects the gradients and clips of one picture. Only plain SVG 1.1 goes in, no filters and no style sheets: phones
 * draw these pictures with decoders that know nothing more.
 */
export class Palette {
  private defs: string[] = [];

  constructor(private readonly prefix = 'p') {}

  private add(markup: (id: string) => string) {
    const id = `${this.prefix}${this.defs.length}`;
    this.defs.push(markup(id));
    return `url(#${id})`;
  }

  private static stops(stops: Stop[]) {
    return stops
      .map(
        ([offset, colour, opacity = 1]) =>
          `<stop offset="${offset}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ''}/>`,
      )
      .join('');
  }

  linear(x1: number, y1: number, x2: number, y2: number, stops: Stop[]) {
    return this.add(
      (id) =>
        `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${Palette.stops(stops)}</linearGradient>`,
    );
  }

  /** An ellipse of light or shade around a point. */
  radial(x: number, y: number, width: number, height: number, stops: Stop[], turn = 0) {
    return this.add(
      (id) =>
        `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''} scale(${width} ${height})">${Palette.stops(stops)}</radialGradient>`,
    );
  }

  /** Something that is drawn more than once; gives what to draw it with. */
  shared(markup: string) {
    const id = this.add((name) => `<g id="${name}">${markup}</g>`).slice(4, -1);
    return (attributes = '') => `<use xlink:href="${id}"${attributes && ` ${attributes}`}/>`;
  }

  clip(path: string) {
    return this.add((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  }

  /** A weave or knit as rows of small dots. */
  dots(size: number, dot: number, colour: string, opacity: number) {
    const half = size / 2;
    const radius = dot / 2;
    return this.add(
      (id) =>
        `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse"><g fill="${colour}" fill-opacity="${opacity}"><circle cx="${half / 2}" cy="${half / 2}" r="${radius}"/><circle cx="${half * 1.5}" cy="${half * 1.5}" r="${radius}"/></g></pattern>`,
    );
  }

  /** A printed cloth: the same drawing again and again. */
  tile(size: number, turn: number, drawing: string) {
    return this.add(
      (id) =>
        `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${drawing}</pattern>`,
    );
  }

  get markup() {
    return this.defs.length === 0 ? '' : `<defs>${this.defs.join('')}</defs>`;
  }
}

export const fill = (path: string, colour: string, opacity = 1) =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;

/** A brand's mark, whose shapes leave each other open where they overlap. */
export const stamp = (mark: string, colour: string, opacity = 1) =>
  `<path d="${mark}" fill="${colour}" fill-rule="evenodd"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;

interface Pen {
  width: number;
  opacity?: number;
  dash?: string;
  cap?: 'round' | 'butt';
}

export const stroke = (path: string, colour: string, { width, opacity = 1, dash, cap = 'round' }: Pen) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="${cap}" stroke-linejoin="round"${opacity < 1 ? ` stroke-opacity="${opacity}"` : ''}${dash ? ` stroke-dasharray="${dash}"` : ''}/>`;

export const within = (clip: string, ...parts: string[]) => `<g clip-path="${clip}">${parts.join('')}</g>`;

export const moved = (transform: string, ...parts: string[]) => `<g transform="${transform}">${parts.join('')}</g>`;
