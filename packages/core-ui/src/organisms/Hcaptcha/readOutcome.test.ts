import { readOutcome } from './readOutcome';

it.each([
  ['open', true, undefined],
  ['P1_token', true, 'P1_token'],
  ['P1_token', false, 'error'],
  ['challenge-closed', false, 'cancel'],
  ['expired', false, 'expired'],
  ['network-error', false, 'error'],
])('reads "%s" (success: %s) as %s', (text, isSuccess, outcome) => {
  expect(readOutcome(text, isSuccess)).toBe(outcome);
});
