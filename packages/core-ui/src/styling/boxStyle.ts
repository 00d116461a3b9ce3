import {
  type AppTheme,
  type Color,
  getColor,
  type Radius,
  radii,
  type Spacing,
  spacing,
  useTheme,
  type ZIndex,
  zIndex,
} from 'core-theme';
import type { StyleProp, ViewStyle } from 'react-native';

export type Space = Spacing | number;
export type Length = Space | `${number}%` | 'auto';

const LENGTHS = {
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  gap: 'gap',
  w: 'width',
  h: 'height',
  minW: 'minWidth',
  minH: 'minHeight',
  maxW: 'maxWidth',
  maxH: 'maxHeight',
  top: 'top',
  bottom: 'bottom',
  left: 'left',
  right: 'right',
  inset: 'inset',
  borderWidth: 'borderWidth',
  borderTopWidth: 'borderTopWidth',
  borderBottomWidth: 'borderBottomWidth',
  borderLeftWidth: 'borderLeftWidth',
  borderRightWidth: 'borderRightWidth',
} as const;

const COLORS = {
  bg: 'backgroundColor',
  borderColor: 'borderColor',
  borderTopColor: 'borderTopColor',
  borderBottomColor: 'borderBottomColor',
} as const;

const PLAIN = {
  align: 'alignItems',
  alignSelf: 'alignSelf',
  justify: 'justifyContent',
  wrap: 'flexWrap',
  flex: 'flex',
  flexGrow: 'flexGrow',
  flexShrink: 'flexShrink',
  overflow: 'overflow',
  opacity: 'opacity',
  aspectRatio: 'aspectRatio',
} as const;

const FLAGS = {
  wide: ['width', '100%'],
  tall: ['height', '100%'],
  absolute: ['position', 'absolute'],
} as const;

type Borders = 'borderWidth' | `border${'Top' | 'Bottom' | 'Left' | 'Right'}Width`;

/** What every box takes beside the platform's own properties. An edge ("pb") beats its axis ("py") and all sides ("p"). */
export type BoxStyleProps = { [Key in Exclude<keyof typeof LENGTHS, Borders>]?: Length } & {
  [Key in Borders]?: Space;
} & { [Key in keyof typeof COLORS]?: Color } & {
  [Key in keyof typeof PLAIN]?: ViewStyle[(typeof PLAIN)[Key]];
} & { [Key in keyof typeof FLAGS]?: boolean } & { borderRadius?: Radius | number; zIndex?: ZIndex | number };

type Rule = (theme: AppTheme, value: never) => unknown;

const lookUp = (scale: Record<string, number>) => (_: AppTheme, value: string | number) => scale[value] ?? value;

const rules = new Map<string, readonly [style: string, read: Rule]>([
  ...Object.entries(LENGTHS).map(([prop, style]) => [prop, [style, lookUp(spacing)]] as const),
  ...Object.entries(COLORS).map(([prop, style]) => [prop, [style, getColor]] as const),
  ...Object.entries(PLAIN).map(([prop, style]) => [prop, [style, (_: AppTheme, value: unknown) => value]] as const),
  ...Object.entries(FLAGS).map(
    ([prop, [style, on]]) => [prop, [style, (_: AppTheme, isOn: boolean) => (isOn ? on : undefined)]] as const,
  ),
  ['borderRadius', ['borderRadius', lookUp(radii)]],
  ['zIndex', ['zIndex', lookUp(zIndex)]],
]);

type Styled = BoxStyleProps & { style?: unknown };

/**
 * Turns the tokens among the properties into one style and leaves the other properties alone. A screen draws thousands
 * of boxes: this walks over the properties that are given, never over those that could be.
 */
export function readBoxProps<Props extends Styled>(theme: AppTheme, props: Props, base?: object) {
  const style: Record<string, unknown> = { ...base };
  const rest: Record<string, unknown> = {};
  for (const name in props) {
    const value = props[name];
    const rule = rules.get(name);
    if (!rule) rest[name] = value;
    else if (value !== undefined) style[rule[0]] = rule[1](theme, value as never) ?? style[rule[0]];
  }
  rest.style = props.style ? [style, props.style] : style;
  return rest as Omit<Props, keyof Styled> & { style: StyleProp<ViewStyle> };
}

export const useBoxProps = <Props extends Styled>(props: Props, base?: object) => readBoxProps(useTheme(), props, base);
