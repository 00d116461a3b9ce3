/*
 * Turns a cart or a confirmed order into the parameters of cart, checkout and purchase events.
 * Lines become items through lineToItem, while vouchers and the choices of payment and carrier are
 * spread in as optional keys. A missing figure is reported as null, but a missing choice has no
 * key. Several exported names share one function, so a change to it reaches all those events.
 */
import type { ThankYouQuery, VoucherDataFragment } from 'core-api';
import { useUserStore } from 'core-stores';

import { lineToItem } from './items';
import type { CarrierChoice, LoggedCart, LoggedLine, PaymentChoice } from './records';
import { joinVouchers } from './vouchers';

/**
 * Without a voucher list both keys are absent; with an empty list both are there and null. Code
 * and name are joined separately, so a voucher without a code can still show up in sale.
 */
const getCouponAndSale = (vouchers: VoucherDataFragment[] | null | undefined) =>
  vouchers ? { coupon: joinVouchers(vouchers, 'code'), sale: joinVouchers(vouchers, 'name') } : {};

/** A choice that is not made yet is not reported at all. */
const toChoices = (payment: PaymentChoice, carrier: CarrierChoice) => ({
  ...(payment?.type && { payment_type: payment.type }),
  ...(carrier?.name && { shipping_type: carrier.name }),
  ...(carrier?.id && { shipping_id: carrier.id }),
  ...(payment?.id && { payment_id: payment.id }),
});

/**
 * The currency is that of the cart's total, not of the line, so it is known even when no line is
 * given.
 */
const addCartToAddToCartParams = (cart: LoggedCart | null | undefined, line: LoggedLine | null | undefined) => ({
  cart_id: cart?.id ?? null,
  currency: cart?.totalPrice?.currency ?? null,
  items: line ? [lineToItem(line)] : null,
});

/**
 * The value is the price of the products without tax, not the total of the cart: the test cart
 * totals 201 but reports 160. The site is read from the store at the time of the call.
 */
export function cartToOrderParams(cart: LoggedCart | null | undefined) {
  const figures = cart?.ecommerce;
  return {
    affiliation: useUserStore.getState().site ?? null,
    cart_id: cart?.id ?? null,
    currency: cart?.totalPrice?.currency ?? null,
    discount: figures?.discountWithoutTax?.amount ?? null,
    discount_rate: figures?.discountRate ?? null,
    items: cart?.items?.map(lineToItem) ?? null,
    shipping: figures?.shippingPriceWithoutTax?.amount ?? null,
    tax: figures?.tax?.amount ?? null,
    value: figures?.productsPriceWithoutTax?.amount ?? null,
    ...getCouponAndSale(cart?.vouchers),
    ...toChoices(cart?.selectedPayment, cart?.selectedCarrier),
  };
}

/**
 * Unlike the cart, an order keeps its figures in transactionData, apart from the order itself, so
 * either can be missing while the other is still reported. The tax is that of the products alone.
 */
export function thanYouToPurchaseParams(answer: ThankYouQuery | null | undefined) {
  const order = answer?.thankYou?.order;
  const figures = answer?.thankYou?.transactionData;
  const address = order?.deliveryAddress;
  return {
    affiliation: useUserStore.getState().site ?? null,
    currency: figures?.productsPriceWithoutTax?.currency ?? null,
    discount: figures?.discountWithoutTax?.amount ?? null,
    discount_rate: figures?.discountRate ?? null,
    items: order?.items?.map(lineToItem) ?? null,
    shipping: figures?.shippingPriceWithoutTax?.amount ?? null,
    shipping_address_city: address?.city ?? null,
    shipping_address_country_code: address?.country?.isoCode ?? null,
    shipping_address_zip: address?.postcode ?? null,
    tax: figures?.productsTax?.amount ?? null,
    transaction_id: order?.id ?? null,
    value: figures?.productsPriceWithoutTax?.amount ?? null,
    ...getCouponAndSale(order?.vouchers),
    ...toChoices(order?.payment, order?.carrier),
  };
}

/** One name an event, so that each can change without the others. */
export {
  addCartToAddToCartParams,
  addCartToAddToCartParams as removeCartToRemoveFromCartParams,
  cartToOrderParams as cartToAddCustomerInfoParams,
  cartToOrderParams as cartToAddPaymentInfoParams,
  cartToOrderParams as cartToAddShippingInfoParams,
  cartToOrderParams as cartToBeginCheckoutParams,
  cartToOrderParams as cartToCheckoutOverviewParams,
  cartToOrderParams as cartToViewCartParams,
};
