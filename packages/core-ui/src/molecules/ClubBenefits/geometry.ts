/*
 * Sizes of the benefit cards and their slides, as percentages of the device.
 */
import { Device } from 'core-theme';

export const ITEM_WIDTH = Device.widthPercentage(45);
export const ITEM_HEIGHT = Device.heightPercentage(25);
export const SLIDE_HEIGHT = Device.heightPercentage(40);
