import { Hsluv } from 'hsluv';

export interface BaseColors {
  primary: string;
  secondary: string;
  tertiary: string;
}

/** How light each step looks to the eye, from 0 (black) to 100 (white). */
const LIGHTNESS = { 10: 97, 20: 92, 30: 84, 40: 75, 50: 66, 60: 57, 70: 46, 80: 34, 90: 20, 100: 10 };

type Step = keyof typeof LIGHTNESS | 'base';
export type Scale = Record<Step, string>;
export type Palette = Record<keyof BaseColors, Scale>;

function createScale(base: string): Scale {
  const color = new Hsluv();
  color.hex = base;
  color.hexToHsluv();
  const steps = Object.entries(LIGHTNESS).map(([step, lightness]) => {
    color.hsluv_l = lightness;
    color.hsluvToHex();
    return [step, color.hex.toUpperCase()];
  });
  return { ...Object.fromEntries(steps), base };
}

/** Steps of a scale keep the hue and saturation of their base colour and differ in lightness alone. */
export const createHsluvColorPalette = ({ primary, secondary, tertiary }: BaseColors): Palette => ({
  primary: createScale(primary),
  secondary: createScale(secondary),
  tertiary: createScale(tertiary),
});
