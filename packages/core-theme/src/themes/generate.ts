import type { Brand } from 'core-config';
import { createHsluvColorPalette } from '../palette';
import { lumisseColors, lumisseThemes } from './lumisse';
import { trovanaColors, trovanaThemes } from './trovana';
import type { BrandThemes } from './types';

const BASE_COLORS = { trovana: trovanaColors, lumisse: lumisseColors };

export function generate(app: Brand): BrandThemes {
  const palette = createHsluvColorPalette(BASE_COLORS[app]);
  return app === 'trovana' ? trovanaThemes(palette) : lumisseThemes(palette);
}
