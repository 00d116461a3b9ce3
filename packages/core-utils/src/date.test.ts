import { dayjs, setDateLocale } from './date';

afterAll(() => setDateLocale('en'));

test.each([
  ['en', '24/12/2030'],
  ['en-us', '12/24/2030'],
  ['cs-CZ', '24.12.2030'],
  ['at', '24.12.2030'],
  ['se', '2030-12-24'],
  ['el', '24/12/2030'],
  ['xx', '24/12/2030'],
])('short dates in "%s"', (language, expected) => {
  setDateLocale(language);
  expect(dayjs('2030-12-24').format('L')).toBe(expected);
});
