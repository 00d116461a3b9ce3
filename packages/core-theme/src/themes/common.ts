import type { Palette, Scale } from '../palette';

const STEPS = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 'base'] as const;

const pickSteps = (scale: Scale) => Object.fromEntries(STEPS.map((step) => [step, scale[step]])) as Scale;

/** What the themes of both brands share: the three scales with exactly their eleven steps. */
export const themeCommon = ({ primary, secondary, tertiary }: Palette): Palette => ({
  primary: pickSteps(primary),
  secondary: pickSteps(secondary),
  tertiary: pickSteps(tertiary),
});
