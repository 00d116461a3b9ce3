import { Device, spacing } from 'core-theme';
import { SUBHEADING_HEIGHT } from 'core-ui';

/** The picture is a square across the window. */
export const PRODUCT_IMAGE_HEIGHT = Device.window.width;

/** The badges stand above the outfit row, which closes the picture. */
export const BADGES_BOTTOM = spacing.s80 + SUBHEADING_HEIGHT;

/** How far the picture follows a page that is pulled down, to stay at its place. */
export const FIXED_TOP_RANGE = [-PRODUCT_IMAGE_HEIGHT, 0] as const;
