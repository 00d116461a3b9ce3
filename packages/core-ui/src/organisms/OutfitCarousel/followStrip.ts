import { wrapPlace } from 'core-utils';

export interface Step {
  /** The outfit in the large picture. */
  selected: number;
  /** The place that was reported last. It reaches the number of outfits where the strip begins again. */
  last: number;
}

/** What a move of the strip to `progress` (in thumbnails) changes: nothing, or the next step with or without a tick. */
export function followStrip(
  { last }: Step,
  progress: number,
  count: number,
): (Step & { hasTick: boolean }) | undefined {
  const place = Math.round(wrapPlace(progress, count));
  if (place === last) return;
  if (place === count) return { selected: 0, last: count, hasTick: true };
  // From the wrap to the first or last thumbnail it is the same step.
  return { selected: place, last: place, hasTick: last !== count };
}
