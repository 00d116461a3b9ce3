export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Size = Pick<Frame, 'width' | 'height'>;

const GAP = 4;
const EDGE = 8;

/** Below the button, in its middle; above it when there is no room below; never over the window's edges. */
export function placeMenu(button: Frame, menu: Size, window: Size, insets: { top: number; bottom: number }) {
  const middle = button.x + (button.width - menu.width) / 2;
  const below = button.y + button.height + GAP;
  const fitsBelow = below + menu.height <= window.height - insets.bottom - EDGE;
  return {
    left: Math.max(EDGE, Math.min(middle, window.width - menu.width - EDGE)),
    top: fitsBelow ? below : Math.max(insets.top + EDGE, button.y - menu.height - GAP),
  };
}
