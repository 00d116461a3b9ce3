/*
 * Turns a row's place in its group into border-radius styles, by looking up objects that are built
 * once when the module loads.
 */
import { radii } from 'core-theme';

/** Which of a row's corners are round. */
export enum ListItemRoundness {
  NONE = 0,
  TOP = 1,
  BOTTOM = 2,
  ALL = 3,
}

const top = { borderTopLeftRadius: radii.rb8, borderTopRightRadius: radii.rb8 };
const bottom = { borderBottomLeftRadius: radii.rb8, borderBottomRightRadius: radii.rb8 };

const corners = {
  [ListItemRoundness.NONE]: {},
  [ListItemRoundness.TOP]: top,
  [ListItemRoundness.BOTTOM]: bottom,
  [ListItemRoundness.ALL]: { ...top, ...bottom },
};

/**
 * A missing roundness counts as `NONE` and gives an empty style. The objects are shared between
 * rows, so callers must not change them.
 */
export const getBorderRadius = (roundness = ListItemRoundness.NONE) => corners[roundness];
