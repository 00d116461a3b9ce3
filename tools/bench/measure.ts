import type { Visit } from './visit';

/** The stretches of a shopper's way, in their order. */
export const ROAD = ['start', 'home', 'listing', 'product', 'cart', 'checkout'] as const;

/** One figure of the table. A file in `measures` whose default export is one is all that a new figure needs. */
export interface Measure {
  name: string;
  at: (typeof ROAD)[number];
  unit: 'ms' | '%';
  /** Takes it once, or several times, in a page of its own, as somebody who uses the app every day. */
  take: (visit: Visit) => Promise<number | number[]>;
  /** The same in an app of one bare screen and one bare list, built with the same packages: nothing gets below it. */
  takeBare?: (visit: Visit) => Promise<number | number[]>;
  /** The most that it should come to. */
  aim?: (bare: number) => number;
}
