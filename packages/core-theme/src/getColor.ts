import type { AppTheme } from './themes/types';

type Paths<Colors> = {
  [Key in keyof Colors & (string | number)]: Colors[Key] extends string ? `${Key}` : `${Key}.${Paths<Colors[Key]>}`;
}[keyof Colors & (string | number)];

type ThemeColor = Paths<AppTheme['colors']>;

/** A path of the theme's colours ("status.error"), that path with an opacity ("status.error:o20"), or a plain colour. */
export type Color = ThemeColor | `${ThemeColor}:o${number}` | (string & {});

const HEX = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;

function fade(color: string, percent: string) {
  const [, ...channels] = HEX.exec(color) ?? [];
  if (channels.length === 0) return color;
  return `rgba(${channels.map((channel) => Number.parseInt(channel, 16)).join(', ')}, ${Number(percent) / 100})`;
}

function resolve({ colors }: AppTheme, color: string) {
  const [path = '', opacity] = color.split(':o');
  const [group = '', step = ''] = path.split('.');
  const entry = (colors as unknown as Record<string, string | Record<string, string> | undefined>)[group];
  const value = (typeof entry === 'object' ? entry[step] : entry) ?? path;
  return opacity ? fade(value, opacity) : value;
}

const resolved = new WeakMap<AppTheme, Map<string, string>>();

interface Memory<Key, Value> {
  get(key: Key): Value | undefined;
  set(key: Key, value: Value): unknown;
}

function remember<Key, Value>(memory: Memory<Key, Value>, key: Key, create: () => Value) {
  const known = memory.get(key);
  if (known !== undefined) return known;
  const value = create();
  memory.set(key, value);
  return value;
}

/** Every box and text on the screen asks this each time it is drawn, hence the memory. */
export const getColor = (theme: AppTheme, color: Color): string =>
  remember(
    remember(resolved, theme, () => new Map<string, string>()),
    color,
    () => resolve(theme, color),
  );
