import { dayjs } from './date';
import { formatForeignerDate } from './formatForeignerDate';

test.each([
  ['DD.MM.YYYY', '05.03.2024'],
  ['TT.MM.JJJJ', '05.03.2024'],
  ['JJ/MM/AAAA', '05/03/2024'],
  ['NN.HH.ÉÉÉÉ', '05.03.2024'],
  ['DD.MM.ÅÅÅÅÅ', '05.03.2024'],
  ['ДД.ММ.РРРР', '05.03.2024'],
  ['ΔΔ.ΜΜ.ΧΧΧΧΧ', '05.03.2024'],
])('a date in the pattern %s', (pattern, expected) => {
  expect(dayjs('2024-03-05').format(formatForeignerDate(pattern))).toBe(expected);
});
