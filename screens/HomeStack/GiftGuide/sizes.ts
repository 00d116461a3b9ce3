import { Device } from 'core-theme';

const ASPECT_RATIO = 4 / 3;

export const HEADER_HEIGHT = Device.widthPercentage(100) / ASPECT_RATIO;
export const HEADER_TITLE_HEIGHT = 100;
/** How far the page has been scrolled when the hero's texts are gone and the bar is there. */
export const FADE = HEADER_HEIGHT - HEADER_TITLE_HEIGHT - 36;
