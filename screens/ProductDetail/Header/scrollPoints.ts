import { Device } from 'core-theme';
import { SUBHEADING_HEIGHT } from 'core-ui';

import { PRODUCT_IMAGE_HEIGHT } from '../sizes';

/** The scroll offset at which the picture has gone below the bar. */
const COLLAPSED = PRODUCT_IMAGE_HEIGHT + SUBHEADING_HEIGHT - Device.topNavigationHeight;

/** The bar turns white over the second half of the picture. */
export const SURFACE_POINTS = { offsets: [0, PRODUCT_IMAGE_HEIGHT / 2, COLLAPSED], opacities: [0, 0, 1] };

/** Then the product's name slides down into it. */
export const TITLE_POINTS = {
  offsets: [0, COLLAPSED, COLLAPSED + 30, COLLAPSED + 45],
  opacities: [0, 0, 0, 1],
  shifts: [-50, -40, -20, 0],
};
