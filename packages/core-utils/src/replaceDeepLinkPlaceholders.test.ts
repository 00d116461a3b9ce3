import { replaceDeepLinkPlaceholders } from './replaceDeepLinkPlaceholders';

test.each([
  [
    'shopping/product/detail/:productId/:stack',
    { productId: 123, stack: 'Shopping' },
    'shopping/product/detail/123/Shopping',
  ],
  [
    'filter/:title/:stack/:brandId?/:categoryId?',
    { title: 'Size', stack: 'Home', categoryId: 0 },
    'filter/Size/Home/0',
  ],
  ['release/detail/:releaseId', {}, 'release/detail/:releaseId'],
  [null, { productId: 1 }, null],
])('%s with %j', (pattern, params, expected) => {
  expect(replaceDeepLinkPlaceholders(pattern, params)).toBe(expected);
});
