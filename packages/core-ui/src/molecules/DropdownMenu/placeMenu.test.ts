/*
 * Checks the place of a menu of 180 by 150 for three positions of a button in a phone's window.
 */
import { placeMenu } from './placeMenu';

const window = { width: 390, height: 844 };
const insets = { top: 50, bottom: 34 };
const menu = { width: 180, height: 150 };
const buttonAt = (x: number, y: number) => ({ x, y, width: 40, height: 40 });

// Middle: 175 + (40 - 180) / 2 = 105. Right: 275 is held to 390 - 180 - 8 = 202. Low: 744 + 150
// passes 844 - 34 - 8 = 802, so the top becomes 700 - 150 - 4 = 546.
it.each([
  ['in the middle', buttonAt(175, 100), { left: 105, top: 144 }],
  ['at the right edge', buttonAt(345, 100), { left: 202, top: 144 }],
  ['at the lower edge', buttonAt(0, 700), { left: 8, top: 546 }],
])('a menu keeps to the window: button %s', (_, button, place) => {
  expect(placeMenu(button, menu, window, insets)).toEqual(place);
});
