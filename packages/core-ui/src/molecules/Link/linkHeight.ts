export const LINK_HEIGHT = 50;
