import type { ProductVariantDataFragment } from 'core-api';
import { Logger } from 'core-utils';

import { groupVariants } from './useSizes';

const variant = (id: string, online: number | null, more?: Partial<ProductVariantDataFragment>) => ({
  id,
  sizeId: `size-${id}`,
  quantity: { online },
  sizes: [
    { name: 'EU', value: `4${id}` },
    { name: 'UK', value: id },
  ],
  ...more,
});

const report = jest.spyOn(Logger.sentry, 'captureMessage').mockImplementation();
beforeEach(() => report.mockClear());

it('tells how each size is in stock, and counts variants, not rows', () => {
  const variants = [0, 1, 4, 5, null].map((online, index) => variant(String(index), online));
  const { groups, countAvailableSizes } = groupVariants(variants);
  expect([...groups.keys()]).toEqual(['EU', 'UK']);
  expect(groups.get('UK')?.map(({ type }) => type)).toEqual([
    'unavailable-online',
    'last-availability',
    'last-availability',
    'available',
    'unavailable-online',
  ]);
  expect(countAvailableSizes).toBe(3);
});

it('lists for a stock alert only what is out of stock, all of it to choose from', () => {
  const { groups, countAvailableSizes } = groupVariants([variant('1', 3), variant('2', 0)], 'unavailable');
  expect(groups.get('EU')).toEqual([expect.objectContaining({ id: '2', type: 'available', count: 0 })]);
  expect(countAvailableSizes).toBe(1);
});

it.each([
  ['an id', { id: null }],
  ['a size', { sizeId: null }],
  ['a list of sizes', { sizes: null }],
  ['a size with a value', { sizes: [{ name: 'EU', value: null }] }],
])('leaves out and reports a variant without %s', (_, more) => {
  const { groups, countAvailableSizes } = groupVariants([variant('1', 9, more), variant('2', 9)]);
  expect(groups.get('EU')?.map(({ id }) => id)).toEqual(['2']);
  expect(countAvailableSizes).toBe(1);
  expect(report).toHaveBeenCalledTimes(1);
});
