/*
 * Turns a brand into its light and dark themes: its base colours grow into a palette, from which
 * the brand's own function builds both.
 */
import type { Brand } from 'core-config';
import { createHsluvColorPalette } from '../palette';
import { lumisseColors, lumisseThemes } from './lumisse';
import { trovanaColors, trovanaThemes } from './trovana';
import type { BrandThemes } from './types';

const BRANDS = {
  trovana: { colors: trovanaColors, createThemes: trovanaThemes },
  lumisse: { colors: lumisseColors, createThemes: lumisseThemes },
};

/**
 * Each call builds new theme objects, so code that compares themes by identity must keep the
 * result.
 */
export function generate(app: Brand): BrandThemes {
  const { colors, createThemes } = BRANDS[app];
  return createThemes(createHsluvColorPalette(colors));
}
