import { ListItemRoundness } from 'core-ui';

export interface Place {
  isFirst: boolean;
  isLast: boolean;
}

/** The outer corners of a section are round. */
export function cornersOf({ isFirst, isLast }: Place) {
  if (isFirst) return ListItemRoundness.TOP;
  return isLast ? ListItemRoundness.BOTTOM : ListItemRoundness.NONE;
}
