import { formatCurrency } from './currency';
import { setDateLocale } from './date';

afterEach(() => setDateLocale('en'));

it.each([
  ['cs', 2490, 'CZK', '2 490 Kč'],
  ['de', 1089.9, 'EUR', '1.089,90 €'],
  ['at', 45, 'EUR', '€ 45'],
  ['en-uk', 45.5, 'GBP', '£45.50'],
  ['en', -0.001, 'EUR', '€0'],
  ['en', 0.1 + 0.2, 'EUR', '€0.30'],
])('writes a price in the language %s', (language, amount, currency, text) => {
  setDateLocale(language);
  expect(formatCurrency(amount, currency).replace(/\s/g, ' ')).toBe(text);
});

it('never fails on an incomplete price', () => {
  expect(formatCurrency(undefined, undefined)).toBe('');
  expect(formatCurrency(null, 'EUR')).toBe('');
  expect(formatCurrency(Number.NaN, 'EUR')).toBe('');
  expect(formatCurrency(12.5, null)).toBe('12.50');
  expect(formatCurrency(12, 'coins')).toBe('12 coins');
});
