import { spacing } from 'core-theme';

/** Of one cell of the grid: a square picture with the name and the price below it. */
export const getCardHeight = (windowWidth: number) => windowWidth / 2 + 51;
export const HERO_TITLE_HEIGHT = spacing.s84;
export const HERO_TITLE_DIVIDER_HEIGHT = spacing.s16;
