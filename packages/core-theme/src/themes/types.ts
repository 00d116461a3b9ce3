/*
 * Describes what a brand has to supply for its themes. Each brand file fills in the fixed colours,
 * joins them with the palette's scales into a theme, and returns one theme for each mode.
 */
import type { Palette } from '../palette';

export interface FixedColors {
  background: string;
  backgroundDark: string;
  backgroundGray: string;
  backgroundLight: string;
  backgroundXGray: string;
  backgroundXLight: string;
  bottomTab: Record<'active' | 'inactive', string>;
  divider: Record<'dark' | 'light' | 'xDark', string>;
  grayBorder: string;
  grayLightBorder: string;
  inputBackgroundDisable: string;
  inputBorder: string;
  inputBorderDisable: string;
  inputTextDisable: string;
  pressable: Record<'light' | 'ripple', string>;
  singletons: Record<'black' | 'green' | 'vipGreen' | 'white', string>;
  skeleton: Record<'background' | 'backgroundDark' | 'backgroundLight', string>;
  status: Record<'error' | 'success' | 'warning', string>;
  /**
   * The keys name a role and promise no brightness: lumisse's `darkX` is the light green #84dc86.
   */
  surface: Record<'dark' | 'darkX' | 'light' | 'lightX', string>;
  textBody: string;
  textPrimary: string;
  textSecondary: string;
  textTertiary: string;
}

export interface AppTheme {
  /**
   * Scales and fixed colours lie side by side in one object, so a fixed colour must not take the
   * name of a scale: it would replace it when the two are spread together.
   */
  colors: Palette & FixedColors;
  /** Maps and platform dialogs follow this. No theme is a dark one so far. */
  dark: boolean;
  /** The maps' own style, where a brand has one. */
  map?: { featureType?: string; elementType?: string; stylers: object[] }[];
  statusBarColor: 'light' | 'dark';
}

/**
 * Both modes are required, even of a brand that looks the same in each.
 */
export type BrandThemes = Record<'light' | 'dark', AppTheme>;
