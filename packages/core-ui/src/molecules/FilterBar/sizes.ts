export const BAR_HEIGHT = 50;

/** Room of the button at the bar's start, with its label and without. */
export const HEADER_CONTAINER_EXPANDED = 110;
export const HEADER_CONTAINER_FOLDED = 56;
export const HEADER_TEXT_WIDTH_EXPANDED = 60;
