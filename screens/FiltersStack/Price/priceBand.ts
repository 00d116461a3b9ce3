import { isProductFilter, type ProductFilterItemDataFragment } from 'core-api';
import type { FilterValue } from 'core-stores';

import type { OpenFilter } from '../useOpenFilter';

export interface PriceBand {
  /** What the shop calls the two bounds. */
  names: { min: string; max: string };
  /** The lowest and the highest price of the listing. */
  range: [low: number, high: number];
  /** The band that is in force. */
  chosen: { min: string; max: string };
  currency?: string | null;
}

/** A typed amount as a plain number: "1 299,90" as "1299.9". Nothing for what is none. */
export function readAmount(text: string) {
  const digits = text.replace(/[^\d.,]/g, '');
  // Of two kinds of marks the last one parts the decimals, and so does a single one before one or two digits.
  const [, whole = digits, decimals = ''] = /^(.*)[.,](\d{1,2})$/.exec(digits) ?? [];
  const plain = whole.replace(/[.,]/g, '');
  if (!plain && !decimals) return null;
  return Number(`${plain || 0}.${decimals || 0}`);
}

/** The listing's limits come first, the upper one before the lower; a band that is in force follows them. */
export function readPriceBand(filter: OpenFilter, stored: FilterValue[]): PriceBand | undefined {
  if (!isProductFilter(filter)) return undefined;
  const [upper, lower] = (filter.items ?? []) as ProductFilterItemDataFragment[];
  if (!upper?.name || !upper.value || !lower?.name || !lower.value) return undefined;
  const [low, high] = [Number(lower.value), Number(upper.value)];
  const find = (bound: string) => stored.find(({ name }) => name === bound)?.value;
  const [min, max] = stored.length === 2 ? [find(lower.name), find(upper.name)] : [];
  return {
    names: { min: lower.name, max: upper.name },
    range: low === high ? [low - 1, high + 1] : [low, high],
    chosen:
      min && max
        ? { min: Number(min) >= low ? min : lower.value, max: Number(max) <= high ? max : upper.value }
        : { min: lower.value, max: upper.value },
    currency: upper.price?.currency,
  };
}

const STEPS = [1, 5, 10, 50, 100, 500, 1000];

/** Round prices, about a hundred of them. */
const findStep = ([low, high]: PriceBand['range']) => STEPS.find((step) => (high - low) / step <= 120) ?? 5000;

/** Most products are cheap ones: half of the slider's length serves the lowest quarter of the prices. */
export function toPrice(place: number, range: PriceBand['range']) {
  const [low, high] = range;
  if (place <= 0) return low;
  if (place >= 1) return high;
  const step = findStep(range);
  return Math.min(high, Math.max(low, Math.round((low + (high - low) * place * place) / step) * step));
}

export const toPlace = (price: number, [low, high]: PriceBand['range']) =>
  Math.sqrt(Math.min(1, Math.max(0, (price - low) / (high - low))));
