import type { MoneyDataFragment } from 'core-api';

import type { Context } from '../context';
import { type CountryShop, findShop, roundAmount } from '../data/shops';

const CZECH = findShop('cs');

export const money = (amount: number, shop: CountryShop): MoneyDataFragment => ({
  amount: roundAmount(amount, shop),
  currency: shop.currency.code,
});

/** The same amount for reports, which compare all countries in Czech crowns. */
export function moneyInCrowns(amount: number, shop: CountryShop): MoneyDataFragment {
  if (!CZECH) throw new Error('The Czech shop is missing');
  return money((amount / shop.currency.perEuro) * CZECH.currency.perEuro, CZECH);
}

/** The amount as the country writes it, such as "1 290 Kč". */
export const formatAmount = ({ shop }: Context, amount: number) =>
  new Intl.NumberFormat(shop.language, {
    style: 'currency',
    currency: shop.currency.code,
    minimumFractionDigits: Number.isInteger(amount) ? 0 : 2,
  }).format(amount);
