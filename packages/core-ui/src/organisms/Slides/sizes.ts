import { SLIDE_HEIGHT } from 'core-hooks';
import { Device } from 'core-theme';

export { ASPECT_RATIO, SLIDE_HEIGHT } from 'core-hooks';

export const SLIDE_WIDTH = Device.window.width;

/** Apple's phones let a list be pulled down past its top: the pictures reach that far above their slides. */
export const IMAGE_OFFSET = Device.isApple ? 100 : 0;

export const MEDIA_HEIGHT = SLIDE_HEIGHT + IMAGE_OFFSET;
