import { dayjs } from './date';

/** How a currency is written where no amount is formatted, such as behind a price range. */
export const currencyMapper: Record<string, string | undefined> = {
  CZK: 'Kč',
  DKK: 'kr.',
  EUR: '€',
  GBP: '£',
  HUF: 'Ft',
  NOK: 'kr',
  PLN: 'zł',
  RON: 'lei',
  SEK: 'kr',
  UAH: '₴',
  USD: '$',
};

const formats = new Map<string, Intl.NumberFormat>();

/** Making a format takes a phone longer than drawing the price, and a listing needs hundreds. */
function getFormat(locale: string, currency: string | null | undefined, digits: number) {
  const key = `${locale} ${currency} ${digits}`;
  const known = formats.get(key);
  if (known) return known;
  const format = new Intl.NumberFormat(locale, {
    ...(currency ? { style: 'currency', currency } : {}),
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  formats.set(key, format);
  return format;
}

/**
 * A price in the app's language: "2 490 Kč", "89,90 €", "£45". Whole amounts go without decimals. Without an amount,
 * as while data is loading, the text is empty.
 */
export function formatCurrency(amount: number | null | undefined, currency: string | null | undefined) {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '';
  // Sums of prices come with tiny remainders, and must not turn into "-0".
  const rounded = Math.round(amount * 100) / 100 || 0;
  const digits = Number.isInteger(rounded) ? 0 : 2;
  try {
    return getFormat(dayjs.locale(), currency, digits).format(rounded);
  } catch {
    return `${rounded.toFixed(digits)} ${currency}`;
  }
}
