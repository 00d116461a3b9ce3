import type { AppTheme } from 'core-theme';

export type ButtonColor = 'primary' | 'secondary' | 'tertiary';

interface Colors {
  borderColor: string;
  color: string;
}

export interface ButtonScheme extends Colors {
  background: string;
  borderStyle: 'solid' | 'dashed';
  _pressable: Colors & { underlayColor: string };
  _disabled: Colors & { background: string };
}

type Look = [background: string, border: string, label: string];
type Builder = (theme: AppTheme, color: ButtonColor) => ButtonScheme;

const scheme = (resting: Look, pressed: Look, disabled: Look, borderStyle: 'solid' | 'dashed' = 'solid') => ({
  background: resting[0],
  borderColor: resting[1],
  color: resting[2],
  borderStyle,
  _pressable: { underlayColor: pressed[0], borderColor: pressed[1], color: pressed[2] },
  _disabled: { background: disabled[0], borderColor: disabled[1], color: disabled[2] },
});

const NONE = 'transparent';
const GHOST_LABEL = '#BCBCBC';

const disabledSolid = ({ colors }: AppTheme): Look => [
  colors.backgroundGray,
  colors.backgroundGray,
  colors.textSecondary,
];
const disabledLight = ({ colors }: AppTheme): Look => [colors.singletons.white, colors.inputBorder, colors.inputBorder];

const createSolidButton: Builder = (theme, color) => {
  const { [color]: x, singletons } = theme.colors;
  return scheme([x.base, x.base, singletons.white], [x[90], x[90], singletons.white], disabledSolid(theme));
};

const createSolidInverseButton: Builder = (theme, color) => {
  const { [color]: x, primary, singletons } = theme.colors;
  return scheme([x.base, x.base, primary.base], [primary.base, primary.base, singletons.white], disabledSolid(theme));
};

const createSolidLightButton: Builder = (theme, color) => {
  const { [color]: x, primary, singletons } = theme.colors;
  const { white } = singletons;
  return scheme([white, white, x.base], [primary.base, white, white], disabledSolid(theme));
};

const createSolidLightTransparentButton: Builder = (theme, color) => {
  const { white } = theme.colors.singletons;
  return scheme([white, white, theme.colors[color].base], [NONE, white, white], disabledSolid(theme));
};

const createSolidGreyButton: Builder = (theme, color) => {
  const { [color]: x, primary, singletons, inputBorder } = theme.colors;
  const { white } = singletons;
  return scheme([white, inputBorder, primary.base], [white, x.base, x.base], disabledLight(theme));
};

const createSolidDarkButton: Builder = (theme, color) => {
  const { [color]: x, primary, singletons, inputBorder } = theme.colors;
  return scheme(
    [singletons.white, singletons.black, x.base],
    [inputBorder, primary.base, x.base],
    disabledLight(theme),
  );
};

const createGhostButton: Builder = (theme) =>
  scheme([NONE, NONE, GHOST_LABEL], [NONE, NONE, theme.colors.singletons.white], disabledLight(theme));

const createGhostTransparentButton: Builder = (theme, color) => {
  const { [color]: x, textSecondary } = theme.colors;
  return scheme([x.base, x.base, textSecondary], [x[60], x[60], x.base], disabledLight(theme));
};

const createDashedButton: Builder = (theme, color) => {
  const x = theme.colors[color];
  // Both brands' second colour is so pale that nobody could read it on white.
  const ink = color === 'secondary' ? x[70] : x.base;
  return scheme([NONE, ink, ink], [NONE, x[50], ink], disabledLight(theme), 'dashed');
};

const createLightButton: Builder = (theme) => {
  const { primary, singletons } = theme.colors;
  const { white } = singletons;
  return scheme([NONE, white, white], [white, white, primary.base], [primary.base, white, primary.base]);
};

const BUILDERS = {
  solid: createSolidButton,
  solidInverse: createSolidInverseButton,
  solidLight: createSolidLightButton,
  solidLightTransparent: createSolidLightTransparentButton,
  solidGrey: createSolidGreyButton,
  solidDark: createSolidDarkButton,
  ghost: createGhostButton,
  ghostTransparent: createGhostTransparentButton,
  dashed: createDashedButton,
  light: createLightButton,
};

export type ButtonVariant = keyof typeof BUILDERS;

const keysOf = <Key extends string>(record: Record<Key, unknown>) =>
  Object.fromEntries(Object.keys(record).map((key) => [key, key])) as { [Name in Key]: Name };

export const buttonVariant = keysOf(BUILDERS);
export const buttonColor = keysOf<ButtonColor>({ primary: 0, secondary: 0, tertiary: 0 });

type Schemes = Record<ButtonVariant, Record<ButtonColor, ButtonScheme>>;
const built = new WeakMap<AppTheme, Schemes>();

/** The looks of all buttons in one theme, made once for each. */
export function buttonColorSchemes(theme: AppTheme): Schemes {
  const known = built.get(theme);
  if (known) return known;
  const schemes = Object.fromEntries(
    Object.entries(BUILDERS).map(([variant, build]) => [
      variant,
      { primary: build(theme, 'primary'), secondary: build(theme, 'secondary'), tertiary: build(theme, 'tertiary') },
    ]),
  ) as Schemes;
  built.set(theme, schemes);
  return schemes;
}
