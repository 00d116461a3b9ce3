import { followStrip } from './followStrip';

/** Moves a strip of five outfits and gives the outfit in the large picture after each step that changed it. */
function move(...positions: number[]) {
  let step = { selected: 0, last: 0 };
  let ticks = 0;
  const selected = positions.flatMap((position) => {
    const next = followStrip(step, position, 5);
    if (!next) return [];
    step = next;
    if (next.hasTick) ticks += 1;
    return next.selected;
  });
  return { selected, ticks };
}

it.each([
  ['there and back', [0.2, 0.6, 1, 0.4], [1, 0], 2],
  ['forwards over the end', [3, 4, 4.6, 5.2, 6], [3, 4, 0, 0, 1], 4],
  ['backwards over the start', [-0.2, -0.6, -1, -2], [0, 4, 3], 2],
  ['round and round', [5, 7, 11, -9], [2, 1], 2],
])('ticks once for each outfit %s', (_, positions, selected, ticks) => {
  expect(move(...positions)).toEqual({ selected, ticks });
});
