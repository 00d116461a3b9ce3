import type { MoneyDataFragment } from 'core-api';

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
