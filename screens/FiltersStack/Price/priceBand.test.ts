import type { OpenFilter } from '../useOpenFilter';
import { readAmount, readPriceBand, toPlace, toPrice } from './priceBand';

const bound = (name: string, value: string) => ({ name, value, price: { amount: 1, currency: 'EUR' } });
const filter = (low: string, high: string) =>
  ({
    name: 'Price',
    type: 'price',
    items: [bound('max_price', high), bound('min_price', low)],
    collections: null,
  }) as unknown as OpenFilter;
const stored = (min: string, max: string) => [
  { name: 'min_price', value: min },
  { name: 'max_price', value: max },
];

it.each([
  ['1 299,90', 1299.9],
  ['1.299,90', 1299.9],
  ['1,299.90', 1299.9],
  ['1.299', 1299],
  ['80', 80],
  ['€ 12.5', 12.5],
  ['cheap', null],
  ['', null],
])('reads "%s"', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

it('begins with the band in force, within the limits of the listing', () => {
  expect(readPriceBand(filter('80', '300'), stored('100', '200'))?.chosen).toEqual({ min: '100', max: '200' });
  expect(readPriceBand(filter('80', '300'), stored('50', '900'))?.chosen).toEqual({ min: '80', max: '300' });
  expect(readPriceBand(filter('80', '300'), [])).toMatchObject({ range: [80, 300], chosen: { min: '80', max: '300' } });
  expect(readPriceBand(filter('120', '120'), [])?.range).toEqual([119, 121]);
  expect(readPriceBand(filter('', '120'), [])).toBeUndefined();
});

it('moves along the slider in round steps, and back to the same place', () => {
  const range: [number, number] = [12, 612];
  expect([0, 0.5, 1].map((place) => toPrice(place, range))).toEqual([12, 160, 612]);
  expect(toPrice(toPlace(160, range), range)).toBe(160);
});
