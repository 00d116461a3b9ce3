import { Device } from 'core-theme';

/** Phones with Google's map draw its own mark at the lower edge, which the sheet has to cover. */
export const MAP_VIEW_HEIGHT = Device.heightPercentage(Device.isApple ? 65 : 70);
export const BOTTOM_SHEET_SNAP_POINTS = [Device.heightPercentage(40), Device.heightPercentage(60)];
/** Milliseconds that the map takes to get somewhere. */
export const MOVE = 350;
