/*
 * Holds the colours of the trovana brand and builds its themes. The base colours seed the palette,
 * and the themes join the scales made from it with the fixed colours below. Light and dark look
 * the same here.
 */
import type { BaseColors, Palette } from '../palette';
import { themeCommon } from './common';
import type { AppTheme, BrandThemes, FixedColors } from './types';

export const trovanaColors: BaseColors = { primary: '#141414', secondary: '#D5D5D5', tertiary: '#FFFFFF' };

/**
 * Written out by hand and not taken from the palette, so a change to `trovanaColors` doesn't reach
 * them.
 */
const colors: FixedColors = {
  background: '#FFFFFF',
  backgroundDark: '#2F2F2F',
  backgroundGray: '#F2F2F2',
  backgroundLight: '#F8F8F8',
  backgroundXGray: '#2F2F2F',
  backgroundXLight: '#ECECEC',
  bottomTab: { active: '#141414', inactive: '#C8C8C8' },
  divider: { dark: '#141414', light: '#E6E6E6', xDark: '#2F2F2F' },
  grayBorder: '#909090',
  grayLightBorder: '#e3e3e3',
  inputBackgroundDisable: '#F2F2F2',
  inputBorder: '#C8C8C8',
  inputBorderDisable: '#AAAAAA',
  inputTextDisable: '#8B8B8B',
  pressable: { light: '#F8F8F8', ripple: '#F8F8F8' },
  singletons: { black: '#000000', green: '#074B1A', vipGreen: '#12AD76', white: '#FFFFFF' },
  skeleton: { background: '#F2F2F2', backgroundDark: '#F2F2F2', backgroundLight: '#F8F8F8' },
  status: { error: '#FA3232', success: '#14BE82', warning: '#FF8200' },
  surface: { dark: '#141414', darkX: '#141414', light: '#FFFFFF', lightX: '#F8F8F8' },
  textBody: '#5A5A5A',
  textPrimary: '#141414',
  textSecondary: '#AAAAAA',
  textTertiary: '#c8c8c8',
};

/**
 * The spread copies only the outer level: groups such as `surface` are the same objects in both
 * themes, and a write to one would show in the other.
 */
const themeLight = (palette: Palette): AppTheme => ({
  colors: { ...themeCommon(palette), ...colors },
  dark: false,
  statusBarColor: 'dark',
});

/**
 * The same function under a second name. `trovanaThemes` calls it twice, so the two themes are
 * equal in content but are separate objects. A dark look needs a function of its own here, as
 * lumisse has.
 */
const themeDark = themeLight;

export const trovanaThemes = (palette: Palette): BrandThemes => ({
  light: themeLight(palette),
  dark: themeDark(palette),
});
