import { PixelRatio } from 'react-native';

import { createApiUrl } from './apiUrl';
import { safeParse, safeStringify } from './json';
import { deduplicateArrayOfObject, splitArray } from './lists';
import { pickImageByPixelRatio } from './picture';
import { concatOptionStrings } from './text';
import { removeNullValues } from './values';

it.each([
  [3, 'L'],
  [2, 'L'],
  [1.5, 'M'],
  [1, 'S'],
])('picks the picture for a pixel density of %d', (density, address) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  expect(pickImageByPixelRatio({ small: 'S', medium: 'M', large: 'L' })).toBe(address);
  expect(pickImageByPixelRatio({ medium: 'M', large: null })).toBe('M');
  expect(pickImageByPixelRatio({ small: '' })).toBeUndefined();
  expect(pickImageByPixelRatio(null)).toBeUndefined();
});

it('reads and writes JSON without failing', () => {
  expect(safeParse('{"a":[1]}')).toEqual({ a: [1] });
  expect([safeParse('{"a"'), safeParse(''), safeParse(null), safeParse('null')]).toEqual(Array(4).fill(undefined));
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(safeStringify(circle)).toBeUndefined();
});

it('arranges lists and records', () => {
  expect(splitArray([1, 2, 3], 2)).toEqual([[1, 2], [3]]);
  expect(splitArray([], 2)).toEqual([]);
  expect(deduplicateArrayOfObject([{ id: 'a', n: 1 }, { id: 'b' }, { id: 'a', n: 2 }])).toEqual([
    { id: 'a', n: 1 },
    { id: 'b' },
  ]);
  expect(removeNullValues({ a: null, b: undefined, c: '', d: 0, e: false })).toEqual({ c: '', d: 0, e: false });
  expect(concatOptionStrings('Court Low', null)).toBe('Court Low');
});

it.each(['https://www.shop.example/at/', 'https://www.shop.example/at'])('finds the endpoint of %s', (address) => {
  expect(createApiUrl(address)).toBe('https://www.shop.example/at/graphql/');
});
