/*
 * Holds the colours of the lumisse brand and builds its two themes. The base colours are the seed
 * of the palette, which comes back in here as an argument and is joined with the fixed colours.
 * The dark theme is the light one with two surface colours replaced.
 */
import type { BaseColors, Palette } from '../palette';
import { themeCommon } from './common';
import type { AppTheme, BrandThemes, FixedColors } from './types';

export const lumisseColors: BaseColors = { primary: '#0E5542', secondary: '#DBF8F1', tertiary: '#FFFFFF' };

/**
 * These don't derive from the palette: a new primary colour in `lumisseColors` leaves
 * `textPrimary` or `bottomTab.active` as they are, so they have to be changed by hand.
 */
const colors: FixedColors = {
  background: '#FFFFFF',
  backgroundDark: '#2F2F2F',
  backgroundGray: '#F2F2F2',
  backgroundLight: '#F1F1F1',
  backgroundXGray: '#c5ece2',
  backgroundXLight: '#ECECEC',
  bottomTab: { active: '#0E5542', inactive: '#C8C8C8' },
  divider: { dark: '#0E5542', light: '#F8F8F8', xDark: '#2F2F2F' },
  grayBorder: '#8B8B8B',
  grayLightBorder: '#e3e3e3',
  inputBackgroundDisable: '#F1F1F1',
  inputBorder: '#C8C8C8',
  inputBorderDisable: '#8B8B8B',
  inputTextDisable: '#8B8B8B',
  pressable: { light: '#F1F1F1', ripple: '#F8F8F8' },
  singletons: { black: '#000000', green: '#074B1A', vipGreen: '#0e5542', white: '#FFFFFF' },
  skeleton: { background: '#F2F2F2', backgroundDark: '#e3e3e3', backgroundLight: '#F8F8F8' },
  status: { error: '#CE4768', success: '#84DC86', warning: '#E9987E' },
  surface: { dark: '#141414', darkX: '#84dc86', light: '#FFFFFF', lightX: '#dbf8f1' },
  textBody: '#4D4D4D',
  textPrimary: '#0E5542',
  textSecondary: '#8B8B8B',
  textTertiary: '#0e5542',
};

const themeLight = (palette: Palette): AppTheme => ({
  colors: { ...themeCommon(palette), ...colors },
  dark: false,
  statusBarColor: 'dark',
});

/**
 * `dark` and `statusBarColor` stay as in the light theme, so what follows those two fields sees no
 * difference between the modes.
 */
const themeDark = (palette: Palette): AppTheme => {
  const light = themeLight(palette);
  // Copies the group before changing it, because `light.colors.surface` is the very object in
  // `colors` that the light theme uses too. `dark` goes from #141414 to #0E5542 and `lightX` from
  // #dbf8f1 to #F8F8F8, while `darkX` and `light` carry over.
  const surface = { ...light.colors.surface, dark: '#0E5542', lightX: '#F8F8F8' };
  return { ...light, colors: { ...light.colors, surface } };
};

export const lumisseThemes = (palette: Palette): BrandThemes => ({
  light: themeLight(palette),
  dark: themeDark(palette),
});
