/*
 * Flattens the nested prices of the API into the loose fields that ProductCard and ProductCardLine
 * take as props. Nothing is calculated or defaulted: a price that is missing leaves its fields
 * undefined.
 */
import type { ProductPriceDataFragment } from 'core-api';

/** What a card shows of a product's prices. */
export interface CardPrices {
  price?: number | null;
  currency?: string | null;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
  salePercentage?: number | null;
  doubleDiscountPriceAmount?: number | null;
  doubleDiscountPriceCurrency?: string | null;
}

type Prices = Pick<ProductPriceDataFragment, 'price' | 'retailPrice' | 'sale' | 'doubleDiscountPrice'>;

/**
 * Gives an object even for null, so the result can be spread without a check. ProductCardRow calls
 * its price amount, so there that field has to be passed by name.
 */
export const toCardPrices = (prices: Prices | null | undefined): CardPrices => ({
  price: prices?.price?.amount,
  currency: prices?.price?.currency,
  retailPriceAmount: prices?.retailPrice?.amount,
  retailPriceCurrency: prices?.retailPrice?.currency,
  salePercentage: prices?.sale?.percentage,
  doubleDiscountPriceAmount: prices?.doubleDiscountPrice?.amount,
  doubleDiscountPriceCurrency: prices?.doubleDiscountPrice?.currency,
});
