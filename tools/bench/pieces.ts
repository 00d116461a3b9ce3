/** Selectors that several measures wait for. */
export const HOME = '[data-testid="carousel-0-ID"]';
export const OPEN_HOME = `#root:not(:has([data-testid="splash-ID"])) ${HOME}`;
