/*
 * Checks the scratched share from nothing to everything, and that going over the same spot again
 * adds nothing.
 */
import { getShare, scratch } from './scratchGrid';

it('knows how much has been scratched, however often the finger comes by', () => {
  const size = { width: 320, height: 200 };
  expect(getShare([])).toBe(0);
  let cells = scratch([], 160, 100, size, 25);
  const once = getShare(cells);
  expect(once).toBeGreaterThan(0);
  cells = scratch(cells, 160, 100, size, 25);
  expect(getShare(cells)).toBe(once);
  // With steps of 20, no cell's middle is further than about 14.2 from a touch, well within the
  // radius of 25.
  for (let y = 0; y <= 200; y += 20) for (let x = 0; x <= 320; x += 20) cells = scratch(cells, x, y, size, 25);
  expect(getShare(cells)).toBe(1);
});
