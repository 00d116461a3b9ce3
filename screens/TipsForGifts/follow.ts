import type { ServerLink } from 'core-hooks';

/** From a link of the page to what a press on it does. */
export type Follow = (link?: ServerLink | null) => () => void;
