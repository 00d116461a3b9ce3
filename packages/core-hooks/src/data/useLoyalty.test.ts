import { getStanding } from './useLoyalty';

const money = (amount: number) => ({ amount, currency: 'CZK' });
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

it.each([
  ['no record of the customer', undefined, money(1000), { score: null, percentage: null, missing: null }],
  ['no membership', {}, money(1000), { score: 0, percentage: 0, missing: 1000, isVIP: false, countOfDays: null }],
  ['half the way', { loyalty: { score: money(500) } }, money(1000), { percentage: 0.5, missing: 500, currency: 'CZK' }],
  ['a club without a threshold', { loyalty: { score: money(500) } }, money(0), { percentage: null, missing: -500 }],
  [
    'VIP until tonight',
    { loyalty: { status: 'VIP', vipExpiration: inDays(0.2) } },
    money(1000),
    { isVIP: true, countOfDays: 0, daysProgress: null },
  ],
  [
    'VIP until three days ago',
    { loyalty: { status: 'VIP', vipExpiration: inDays(-3.5) } },
    money(1000),
    { countOfDays: -3, daysProgress: -3 / 365 },
  ],
])('standing in the club: %s', (_title, viewer, vipThresholdScore, expected) => {
  expect(getStanding(viewer, { vipThresholdScore })).toMatchObject(expected);
});
