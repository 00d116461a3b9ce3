/*
 * Describes products, lines, carts and choices as loosely as the mappers need them. Almost every
 * field may be absent, null or undefined, so the mappers read with optional chaining and pick
 * their own fallback. Data from different queries fits without a cast if the fields it has agree
 * in type. The price of this is that the compiler stays silent when a query stops delivering a
 * field.
 */
import type { VoucherDataFragment } from 'core-api';

/** The fields that the receivers want. The shop's server leaves out some of them, and any can be missing. */
type Maybe<Value> = Value | null | undefined;

export type Money = Maybe<{ amount?: Maybe<number>; currency?: Maybe<string> }>;

export type LoggedProduct = {
  id?: Maybe<string>;
  name?: Maybe<string>;
  fullName?: Maybe<string>;
  sku?: Maybe<string>;
  mobileAppOnly?: Maybe<boolean>;
  manufacturer?: Maybe<{ name?: Maybe<string> }>;
  categories?: Maybe<Array<{ name?: Maybe<string> }>>;
  /**
   * Ordered from the top category down, as mappers pick levels by position.
   */
  hierarchy?: Maybe<Array<{ id?: Maybe<string>; name?: Maybe<string>; nameEnglish?: Maybe<string> }>>;
  productBadges?: Maybe<Array<{ value?: Maybe<string> }>>;
  stockInfo?: StockInfo;
  price?: Maybe<{
    price?: Money;
    priceCzk?: Money;
    unitPrice?: Money;
    unitPriceWithoutTax?: Money;
    /**
     * The items use only whether it is there, not the amount.
     */
    doubleDiscountPrice?: Money;
    /**
     * In the fixtures the same sale is a percentage of 20 and a rate of 0.2.
     */
    sale?: Maybe<{ percentage?: Maybe<number>; discountRate?: Maybe<number>; discountWithoutTaxCzk?: Money }>;
  }>;
};

export type LoggedLine = {
  quantity?: Maybe<number>;
  variant?: Maybe<{ size?: Maybe<string>; color?: Maybe<string> }>;
  stockInfo?: StockInfo;
  product?: Maybe<LoggedProduct>;
};

export type LoggedCart = {
  id?: Maybe<string>;
  totalPrice?: Money;
  items?: Maybe<LoggedLine[]>;
  /**
   * Null and an empty list are reported differently.
   */
  vouchers?: Maybe<VoucherDataFragment[]>;
  selectedPayment?: PaymentChoice;
  selectedCarrier?: CarrierChoice;
  ecommerce?: Maybe<{
    discountRate?: Maybe<number>;
    discountWithoutTax?: Money;
    productsPriceWithoutTax?: Money;
    shippingPriceWithoutTax?: Money;
    tax?: Money;
  }>;
};

export type StockInfo = Maybe<{ type?: Maybe<string> }>;
export type PaymentChoice = Maybe<{ id?: Maybe<string>; type?: Maybe<string> }>;
export type CarrierChoice = Maybe<{ id?: Maybe<string>; name?: Maybe<string> }>;
export type DetailAttributes = Maybe<{ color?: Maybe<{ name?: Maybe<string> }> }>;
