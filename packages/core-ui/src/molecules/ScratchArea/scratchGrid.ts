const COLUMNS = 16;
const ROWS = 10;

/** Counts how much of an area a round brush has been over, by small cells. Runs on the display side. */
export function scratch(
  cells: boolean[],
  x: number,
  y: number,
  size: { width: number; height: number },
  radius: number,
) {
  'worklet';
  const next = cells.length > 0 ? cells : new Array<boolean>(COLUMNS * ROWS).fill(false);
  for (let row = 0; row < ROWS; row += 1) {
    for (let column = 0; column < COLUMNS; column += 1) {
      const dx = ((column + 0.5) * size.width) / COLUMNS - x;
      const dy = ((row + 0.5) * size.height) / ROWS - y;
      if (dx * dx + dy * dy <= radius * radius) next[row * COLUMNS + column] = true;
    }
  }
  return next;
}

export function getShare(cells: boolean[]) {
  'worklet';
  return cells.filter(Boolean).length / (COLUMNS * ROWS);
}
