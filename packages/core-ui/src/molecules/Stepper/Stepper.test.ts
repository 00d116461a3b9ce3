/*
 * Checks the pure functions behind the stepper: fill, width and order of the segments.
 */
import { getPercentage, getShare, getTurns } from './steps';

const entry = (amountFrom: number, amountLeft: number) => ({ amountFrom, amountLeft, icon: 'car' as const });

it('fills one segment after the other', () => {
  expect(getPercentage(entry(50, 20))).toBe(60);
  // The former segment still lacks 20, so this one has to wait.
  expect(getPercentage(entry(100, 70), entry(50, 20))).toBe(0);
  // The way from 50 to 100 is 50 long, and 25 of it is left.
  expect(getPercentage(entry(100, 25), entry(50, 0))).toBe(50);
  // Equal thresholds and one of 0 leave no way to measure.
  expect(getPercentage(entry(50, 0), entry(50, 0))).toBe(100);
  expect(getPercentage(entry(0, 0))).toBe(100);
});

it('shares the row, and empties from its end', () => {
  expect([50, 100].map((amount) => getShare(amount, 100))).toEqual([1.5, 1]);
  expect(getTurns([entry(50, 0), entry(100, 10)], [entry(50, 0), entry(100, 30)])).toEqual([0, 1]);
  // Both amounts left have grown, from 0 to 5 and from 30 to 55, so the last segment moves first.
  expect(getTurns([entry(50, 5), entry(100, 55)], [entry(50, 0), entry(100, 30)])).toEqual([1, 0]);
});
