import type { ProductFilterCollectionDataFragment } from 'core-api';

import { createSizeCategories, createSizeTabs } from './sizes';

const collection = (name: string, type: string, typeName: string, ...values: string[]) =>
  ({
    name,
    type,
    typeName,
    items: values.map((value) => ({ id: { name, type, value } })),
  }) as unknown as ProductFilterCollectionDataFragment;

const shoes = [
  collection('EU', 'footwear', 'Shoes', '44', '36-37', 'One size', '40 2/3', '38'),
  collection('US', 'footwear', 'Shoes'),
];

it('orders sizes by their numbers, one tab for each system that has any', () => {
  const [eu, ...others] = createSizeTabs(shoes);
  expect(eu?.sizes.map(({ value }) => value)).toEqual(['36-37', '38', '40 2/3', '44', 'One size']);
  expect(others).toEqual([]);
});

it('names each kind of sizes once', () => {
  const kinds = createSizeCategories([...shoes, collection('Clothes', 'clothing', 'Clothing', 'M')]);
  expect(kinds).toEqual([
    { sizeType: 'footwear', typeName: 'Shoes' },
    { sizeType: 'clothing', typeName: 'Clothing' },
  ]);
});
