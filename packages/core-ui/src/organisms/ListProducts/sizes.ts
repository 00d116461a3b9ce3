import { Device, spacing } from 'core-theme';

export const SPACING_HORIZONTAL = spacing.s16;
export const SPACING_BOTTOM = spacing.s36;
export const SPACING_MIDDLE = spacing.s8;

/** Half of the screen, with the margin at its edge. */
export const HALF_WIDTH = Device.widthPercentage(50);

/** About that of a row, until it is drawn. */
export const ROW_HEIGHT = 246;
