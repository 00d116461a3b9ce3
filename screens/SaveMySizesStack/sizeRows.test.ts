/*
 * Checks how rows are ordered and counted and which groups of sizes are dropped, against one small
 * catalogue.
 */
import { createSizeGroups, createSizeRows } from './sizeRows';

/**
 * Socks have no title and so never become a row; UK has no values and the hats' group no name, so
 * neither becomes a group.
 */
const catalogue = [
  {
    id: 'footwear',
    title: 'Shoes',
    groups: [
      { name: 'EU', values: ['42', '43'] },
      { name: 'UK', values: [] },
    ],
  },
  { id: 'hats', title: 'Hats', groups: [{ name: null, values: ['M'] }] },
  { id: 'socks', title: null },
];
const size = (type: string, value: string) => ({ name: 'EU', type, value });

it('puts the kinds with saved sizes first and counts what is chosen', () => {
  const names = (...parts: Parameters<typeof createSizeRows>) =>
    createSizeRows(...parts).map((row) => ('id' in row ? `${row.id} ${row.count}` : row.type));
  expect(names(catalogue, [], [])).toEqual(['title', 'footwear 0', 'hats 0']);
  // Hats are saved but no longer chosen: they lead with a count of 0, while footwear has 2 and
  // still stands below.
  expect(names(catalogue, [size('hats', 'M')], [size('footwear', '42'), size('footwear', '43')])).toEqual([
    'title',
    'hats 0',
    'others',
    'footwear 2',
  ]);
});

it('leaves out systems without a name or sizes', () => {
  expect(createSizeGroups(catalogue, 'footwear')).toEqual([
    { name: 'EU', sizes: [size('footwear', '42'), size('footwear', '43')] },
  ]);
  expect(createSizeGroups(catalogue, 'hats')).toEqual([]);
  expect(createSizeGroups(catalogue, 'unknown')).toEqual([]);
});
