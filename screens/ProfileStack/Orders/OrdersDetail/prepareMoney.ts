import type { MoneyDataFragment } from 'core-api';
import { formatCurrency } from 'core-utils';

/** Nothing for what costs nothing. */
export function prepareMoney(money?: MoneyDataFragment | null, negative = false) {
  if (!money?.amount || !money.currency) return undefined;
  return `${negative ? '- ' : ''}${formatCurrency(money.amount, money.currency)}`;
}
