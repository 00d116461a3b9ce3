import { toSafeName } from './toSafeName';

test.each([
  ['invoice-12.pdf', 'invoice-12.pdf'],
  ['film.mp4?size=1/2', 'film.mp4'],
  ['../../stores/user', 'stores-user'],
  ['..', 'file'],
  ['', 'file'],
  [`${'a'.repeat(300)}.mp4`, `${'a'.repeat(60)}.mp4`],
])('a server’s file name stays in its folder: %s', (name, expected) => {
  expect(toSafeName(name)).toBe(expected);
});
