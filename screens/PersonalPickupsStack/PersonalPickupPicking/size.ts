import { Device } from 'core-theme';

/** Of the countdown's wheel. */
export const SIZE = Device.widthPercentage(60);
