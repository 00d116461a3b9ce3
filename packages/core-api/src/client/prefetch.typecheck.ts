import { useCartQuery, useRaffleQuery } from '../contract/generated';
import { prefetch } from './prefetch';

/** Never runs: the type check fails when one of these slips would compile. */
export function makeSlips() {
  prefetch(useCartQuery, undefined, { retry: false });
  // @ts-expect-error An operation that needs variables
  prefetch(useRaffleQuery);
  // @ts-expect-error A misspelt variable
  prefetch(useRaffleQuery, { raffleId: '1' });
}
