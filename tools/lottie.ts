// The pieces that the drawn animations are made of, in the format that their players read.

export type Colour = [red: number, green: number, blue: number, alpha: number];

export const FORMAT = { v: '5.7.0', fr: 60, ip: 0 };

export const fixed = (value: unknown) => ({ a: 0, k: value });

/** Eases from one value to the next; each frame is a time and the value's parts. */
export const moving = (...frames: [time: number, ...value: number[]][]) => ({
  a: 1,
  k: frames.map(([t, ...s]) => ({ t, s, i: { x: [0.4], y: [1] }, o: { x: [0.5], y: [0] } })),
});

export const fill = (colour: Colour) => ({ ty: 'fl', c: fixed(colour), o: fixed(100) });

export const stroke = (colour: Colour, width: unknown, opacity: unknown = fixed(100)) => ({
  ty: 'st',
  c: fixed(colour),
  o: opacity,
  w: typeof width === 'number' ? fixed(width) : width,
  lc: 2,
  lj: 2,
});

export const box = (x: number, y: number, width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: fixed([x, y]),
  s: fixed([width, height]),
  r: fixed(radius),
});

export const circle = (x: number, y: number, size: number, height = size) => ({
  ty: 'el',
  p: fixed([x, y]),
  s: fixed([size, height]),
});

/** Straight lines from point to point. */
export const line = (points: [x: number, y: number][], isClosed = false) => {
  const flat = points.map(() => [0, 0]);
  return { ty: 'sh', ks: fixed({ i: flat, o: flat, v: points, c: isClosed }) };
};

/** Draws the lines before it little by little. */
export const drawn = (...frames: [time: number, percent: number][]) => ({
  ty: 'tm',
  s: fixed(0),
  e: moving(...frames),
  o: fixed(0),
  m: 1,
});

export const group = (...shapes: object[]) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) }],
});

/** A drawing of so many frames. The first layer lies on top. */
export const animation = (
  width: number,
  height: number,
  frames: number,
  layers: [ks: object, ...shapes: object[]][],
) => ({
  ...FORMAT,
  op: frames,
  w: width,
  h: height,
  layers: layers.map(([ks, ...shapes], index) => ({
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: frames,
    st: 0,
    ks: { o: fixed(100), s: fixed([100, 100]), ...ks },
    shapes,
  })),
});
