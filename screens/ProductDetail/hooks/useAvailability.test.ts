import type { ProductVariantDataFragment } from 'core-api';

import { findOnlySize } from './useAvailability';

const both = [
  { name: 'EU', value: '42' },
  { name: 'UK', value: '8' },
];
const variant = (id: string, online: number, sizes = both): ProductVariantDataFragment => ({
  id,
  sizeId: '7',
  quantity: { online },
  sizes,
});

it.each([
  ['the only one in stock, with its system', [variant('1', 0), variant('2', 3)], { id: '2', name: 'EU 42' }],
  ['a size of one system without it', [variant('1', 1, [{ name: 'EU', value: 'OS' }])], { id: '1', name: 'OS' }],
  ['none of two', [variant('1', 1), variant('2', 3)], undefined],
  ['none that is sold out', [variant('1', 0)], undefined],
  ['none without a name', [variant('1', 2, [])], undefined],
])('chooses %s', (_, variants, size) => {
  const chosen = findOnlySize({ products: { availability: { variants } } });
  expect(chosen).toEqual(size && expect.objectContaining(size));
});
