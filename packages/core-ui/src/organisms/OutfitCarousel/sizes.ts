import { Device } from 'core-theme';

export const PAGE_WIDTH = Device.window.width;
/** Of one thumbnail, and of one step of the strip. */
export const ITEM_SIZE = PAGE_WIDTH / 5;
export const CENTER = PAGE_WIDTH / 2 - ITEM_SIZE / 2;
export const ASPECT_RATIO_ITEM = 0.5;
export const ITEM_HEIGHT = ITEM_SIZE / ASPECT_RATIO_ITEM;
