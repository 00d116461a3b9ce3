import { Device } from 'core-theme';

export const PRODUCT_CARD_IMAGE_HEIGHT = 174;

export const CARD_WIDTH = Device.widthPercentage(40);
export const CARD_GAP = 10;

/** The square picture and four lines of text below it. */
export const CARD_HEIGHT = CARD_WIDTH + 74;
