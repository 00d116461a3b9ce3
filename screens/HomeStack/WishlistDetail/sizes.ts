import { spacing } from 'core-theme';

/** Of one cell of the grid. */
export const CARD_HEIGHT = 246;
export const HERO_TITLE_HEIGHT = spacing.s84;
export const HERO_TITLE_DIVIDER_HEIGHT = spacing.s16;
