import { type CountryShop, findShop, roundAmount, shelfPrice } from './shops';
import type { Product } from './types';

export interface Price {
  currency: string;
  /** What the shopper pays, with tax. */
  price: number;
  /** Before the sale; the same as `price` without one. */
  retailPrice: number;
  salePercent: number;
  tax: number;
  priceWithoutTax: number;
  discountWithoutTax: number;
  /** After the product's public voucher, null without one. */
  voucherPrice: number | null;
}

export function priceIn(shop: CountryShop, { euros, salePercent, voucher }: Product): Price {
  const withoutTax = (amount: number) => roundAmount(amount / (1 + shop.tax), shop);
  const retailPrice = shelfPrice(euros, shop);
  const price = roundAmount((retailPrice * (100 - salePercent)) / 100, shop);
  const priceWithoutTax = withoutTax(price);
  return {
    currency: shop.currency.code,
    price,
    retailPrice,
    salePercent,
    tax: roundAmount(price - priceWithoutTax, shop),
    priceWithoutTax,
    discountWithoutTax: withoutTax(retailPrice - price),
    voucherPrice: voucher && roundAmount((price * (100 - voucher.percent)) / 100, shop),
  };
}

const CZECH = findShop('cs');

/** Reports compare all countries in Czech crowns. */
export function priceInCrowns(product: Product): Price {
  if (!CZECH) throw new Error('The Czech shop is missing');
  return priceIn(CZECH, product);
}
