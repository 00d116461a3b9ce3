type UpTo<Last extends number, Seen extends number[] = []> = Seen['length'] extends Last
  ? Last | Seen[number]
  : UpTo<Last, [...Seen, Seen['length']]>;

const scale = <Key extends string>(prefix: string, last: number, step = 1) => {
  const entries: [string, number][] = [];
  for (let value = 0; value <= last; value += step) entries.push([`${prefix}${value}`, value]);
  return Object.fromEntries(entries) as Record<Key, number>;
};

export type Spacing = `s${UpTo<200>}`;
export type Radius = `r${UpTo<60>}` | `rb${UpTo<60>}`;
export type ZIndex = `z${UpTo<100>}`;
export type Duration = 'd0' | 'd50' | `d${Exclude<UpTo<30>, 0>}${'00' | '50'}`;

/** Points: `s16` is 16. */
export const spacing = scale<Spacing>('s', 200);

/** Points: `r8` rounds a corner by 8. The `rb` keys are for the corners of rows and sheets. */
export const radii: Record<Radius, number> = { ...scale('r', 60), ...scale('rb', 60) };

export const zIndex = scale<ZIndex>('z', 100);

/** Milliseconds, in steps of 50: `d350` is 350. */
export const duration = scale<Duration>('d', 3050, 50);
