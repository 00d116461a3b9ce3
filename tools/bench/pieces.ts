/** Selectors that several measures wait for. */
export const HOME = '[data-testid="carousel-0-ID"]';
export const OPEN_HOME = `#root:not(:has([data-testid="splash-ID"])) ${HOME}`;

export const CARD = '[data-testid="listing-item-0-ID"]';
/** A list of products, and its first card. */
export const LISTING = {
  path: '/category/6100/Home',
  card: 'listing-item-0-ID',
  open: `#root:not(:has([data-testid="splash-ID"])) ${CARD}`,
};
