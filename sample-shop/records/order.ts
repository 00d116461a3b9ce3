/*
 * Builds what the API tells about placed orders: the row in a list of orders, the detail screen,
 * and the data of the thank-you page with its transaction figures. Row and detail ask
 * `orderTotals` for their sums, whereas the thank-you data reads the totals stored on the order.
 * All of them take states from `stateOf` or `historyOf`, and join order lines to products through
 * the variant id.
 */
import type {
  OrderDataFragment,
  OrderDetailDataFragment,
  OrderListItemDataFragment,
  OrderStateDataFragment,
  TransactionDataDataFragment,
} from 'core-api';

import type { Context } from '../context';
import { CASHBACK_PERCENT } from '../data/club';
import { carriers, payments } from '../data/delivery';
import { stateTitles } from '../data/orders';
import { findPickupPoint } from '../data/pickupPoints';
import { roundAmount } from '../data/shops';
import { houseNames, storeOf } from '../data/stores';
import { text } from '../data/text';
import {
  historyOf,
  isActive,
  isCancelable,
  isExtendable,
  keptLines,
  type Order,
  orderTotals,
  stateOf,
} from '../world/orders';
import { findVariant } from '../world/stock';
import { ecommerceTotals, giftRecords, lineRecord, voucherRecords } from './cart';
import { addressRecord, ecommerceRecord } from './customer';
import { carrierRecord, countryRecord, paymentRecord, serviceRecords } from './delivery';
import { productLink, shopUrl } from './link';
import { money, moneyInCrowns } from './money';
import { coverOf, productRecord } from './product';

const isoTime = (time: number) => new Date(time).toISOString();

/**
 * The caller decides on `active`: a state shown alone passes true, while a history marks the entry
 * that is the current state.
 */
const stateRecord = ({ say }: Context, { type, at }: Order['states'][number], active: boolean) => {
  const record: OrderStateDataFragment = {
    type,
    title: say(stateTitles[type]),
    active,
    occurredAt: isoTime(at),
    category: null,
    group: null,
    subgroup: null,
  };
  return record;
};

/**
 * Looks through the whole history and not just at the current state, so a tracking link stays
 * after the parcel moves on, as long as the history keeps the entry.
 */
const hasType = (order: Order, type: string) => historyOf(order).some((state) => state.type === type);

/**
 * Null for a pickup order whatever its state, and for other orders until the history holds
 * BEING_DELIVERED.
 */
const trackingLink = (context: Context, order: Order) =>
  !order.pickup && hasType(order, 'BEING_DELIVERED') ? shopUrl(context, `page/parcel?number=${order.id}`) : null;

const productsOf = ({ lines }: Pick<Order, 'lines'>) =>
  lines.flatMap((line) => {
    // A line whose variant isn't found is left out, so the result can be shorter than the order's
    // lines. The line goes along as the same object, not a copy, because the detail record
    // compares lines by identity.
    const found = findVariant(line.variantId);
    return found ? [{ ...found, line }] : [];
  });

export const orderItemRecord = (context: Context, order: Order): OrderListItemDataFragment => ({
  id: order.id,
  createdAt: isoTime(order.createdAt),
  trackingLink: trackingLink(context, order),
  totalPrice: money(orderTotals(context, order).total, context.shop),
  state: stateRecord(context, stateOf(order), true),
  products: productsOf(order).map(({ product }) =>
    productLink(context, product, product.fullName, coverOf(context, product)),
  ),
  pickupAtStore: order.pickup !== null,
  readyForPickupAtStore: order.pickup?.isReady ?? false,
});

/**
 * Gives undefined for an id that isn't in the table; the records then carry null for the carrier.
 * The payment below works the same way.
 */
const carrierOf = ({ carrierId }: Order) => carriers.find(({ id }) => id === carrierId);
const paymentOf = ({ paymentId }: Order) => payments.find(({ id }) => id === paymentId);

export function orderDetailRecord(context: Context, order: Order): OrderDetailDataFragment {
  const { shop, say } = context;
  const totals = orderTotals(context, order);
  const [carrier, payment] = [carrierOf(order), paymentOf(order)];
  const { pickup } = order;
  // The lines below are looked up here by identity, so `keptLines` has to return the order's own
  // line objects. A copied line would show as removed, with its full quantity refunded.
  const kept = keptLines(order);
  // An order is paid in full or not at all, so `paid` is the total or 0. Shipping adds the fee of
  // the payment to that of the delivery: 79 and 30 show as 109. In the history a state is active
  // if it is the very object that `stateOf` returns, so equal content in another object wouldn't
  // do.
  return {
    id: order.id,
    createdAt: isoTime(order.createdAt),
    trackingLink: trackingLink(context, order),
    prices: {
      total: money(totals.total, shop),
      paid: money(order.isPaid ? totals.total : 0, shop),
      discounts: money(totals.discount, shop),
      products: money(totals.products, shop),
      shipping: money(totals.delivery + totals.payment, shop),
    },
    carrierName: carrier ? say(carrier.name) : null,
    paymentName: payment ? say(payment.title) : null,
    state: stateRecord(context, stateOf(order), true),
    stateHistory: historyOf(order).map((state) => stateRecord(context, state, state === stateOf(order))),
    deliveryAddress: order.deliveryAddress && addressRecord(context, order.deliveryAddress),
    billingAddress: order.billingAddress && addressRecord(context, order.billingAddress),
    products: productsOf(order).map(({ product, variant, line }) => ({
      id: product.id,
      name: product.fullName,
      ean: variant.ean,
      quantity: line.quantity,
      quantityRefunded: kept.includes(line) ? 0 : line.quantity,
      attributes: [variant.sizes[0]?.value, product.colourway.name].filter(Boolean).join(', '),
      price: productRecord(context, product).price?.price ?? null,
      link: productLink(context, product, product.fullName, coverOf(context, product)),
      removedFromOrder: !kept.includes(line),
    })),
    additionalServices: serviceRecords(context, order.services).filter(({ inCart }) => inCart),
    pickupInfo: pickup && {
      // The store keeps nothing any more that was fetched or cancelled.
      reservedUntil: isActive(order) ? isoTime(pickup.reservedUntil) : null,
      pickupTimeExtended: pickup.isExtended,
    },
    invoiceUrl: order.isPaid ? shopUrl(context, `invoice/${order.id}/${order.secureKey}.pdf`) : null,
    cancelable: isCancelable(order),
    extendable: isExtendable(order),
    pickupAtStore: pickup !== null,
    readyForPickupAtStore: pickup?.isReady ?? false,
  };
}

/**
 * The shop's own message, which comes last in the messages of an order.
 */
const THANKS = text(
  'Thank you! We are packing it with care.',
  'Děkujeme! Pečlivě ji balíme.',
  'Danke! Wir packen sie mit Sorgfalt.',
  'Ďakujeme! Starostlivo ju balíme.',
);

function orderRecord(context: Context, order: Order): OrderDataFragment {
  const { shop, house, say } = context;
  // An order without a country of its own counts as one to the shop's country, both in the country
  // record and for the carrier.
  const country = order.country ?? shop.isoCode;
  const [carrier, payment] = [carrierOf(order), paymentOf(order)];
  const { totals, contact } = order;
  // The delivery address stands in for a missing billing address here, which the detail record
  // doesn't do. With neither set, the record has null.
  const billing = order.billingAddress ?? order.deliveryAddress;
  // The customer's note comes before the thanks, and both bear the time of the order; without a
  // note there is just the thanks. The carrier's price is the delivery fee stored in the totals.
  // An order that isn't for pickup has its tracking number at once, but its tracking address only
  // when delivery has begun.
  return {
    id: order.id,
    createdAt: isoTime(order.createdAt),
    products: productsOf(order).map(({ product }) => productRecord(context, product)),
    items: order.lines.flatMap((line) => lineRecord(context, line)),
    totalPrice: money(totals.total, shop),
    totalPriceCzk: moneyInCrowns(totals.total, shop),
    country: countryRecord(context, country),
    carrier: carrier ? carrierRecord(context, carrier, totals.delivery, country) : null,
    payment: payment ? paymentRecord(context, payment) : null,
    pickupPoint: order.pickupPointId ? (findPickupPoint(shop, order.pickupPointId) ?? null) : null,
    deliveryAddress: order.deliveryAddress && addressRecord(context, order.deliveryAddress),
    billingAddress: billing && addressRecord(context, billing),
    vouchers: voucherRecords(context, totals.reductions),
    additionalServices: serviceRecords(context, order.services).filter(({ inCart }) => inCart),
    gifts: giftRecords(context, totals),
    messages: [
      ...(contact.note
        ? [
            {
              createdAt: isoTime(order.createdAt),
              text: contact.note,
              authorName: contact.email,
              customersMessage: true,
            },
          ]
        : []),
      {
        createdAt: isoTime(order.createdAt),
        text: say(THANKS),
        authorName: houseNames[house],
        customersMessage: false,
      },
    ],
    states: historyOf(order).map((state) => stateRecord(context, state, state === stateOf(order))),
    trackingNumber: order.pickup ? null : order.id,
    trackingUrl: trackingLink(context, order),
    onlyDigitalVouchers: productsOf(order).every(({ product }) => product.isVoucher),
  };
}

/**
 * Most net amounts come ready from `ecommerceTotals`. The gross shipping and the tax on products
 * are worked out here, each in the shop's currency and in crowns.
 */
function transactionRecord(
  context: Context,
  { totals, customer, deliveryAddress }: Order,
): TransactionDataDataFragment {
  const { shop, house } = context;
  const net = ecommerceTotals(context, totals);
  // Tax is what remains of the gross amount after the net: 1210 with a net of 1000 gives 210,
  // rounded for the shop. A missing net amount counts as 0.
  const taxOf = (gross: number, amount: number | null | undefined) => roundAmount(gross - (amount ?? 0), shop);
  // The gross side includes services, so the net amount has to cover them too, or their price
  // would count as tax.
  const productsTax = taxOf(totals.products + totals.services, net.productsPriceWithoutTax?.amount);
  const shipping = totals.delivery + totals.payment;
  return {
    storeName: `${house}-${shop.code}`,
    customerName: deliveryAddress ? `${deliveryAddress.firstName} ${deliveryAddress.lastName}` : null,
    customerType: customer ? 'MEMBER_BUYER' : 'BUYER',
    guest: !customer,
    productsPriceWithoutTax: net.productsPriceWithoutTax,
    productsPriceWithoutTaxCzk: net.productsPriceWithoutTaxCzk,
    productsTax: money(productsTax, shop),
    productsTaxCzk: moneyInCrowns(productsTax, shop),
    shippingPrice: money(shipping, shop),
    shippingPriceCzk: moneyInCrowns(shipping, shop),
    shippingPriceWithoutTax: net.shippingPriceWithoutTax,
    shippingPriceWithoutTaxCzk: net.shippingPriceWithoutTaxCzk,
    discountWithoutTax: net.discountWithoutTax,
    discountWithoutTaxCzk: net.discountWithoutTaxCzk,
    discountTax: net.discountTax,
    discountTaxCzk: net.discountTaxCzk,
    discountRate: net.discountRate,
    tax: net.tax,
    taxCzk: net.taxCzk,
    customerOriginId: customer?.id ?? null,
    shopTransactionData: {
      originId: shop.id,
      defaultCountryIsoCode: shop.isoCode,
      defaultLanguage: shop.language,
    },
  };
}

/**
 * The ecommerce data is built from the context and not from the order, so both have to belong to
 * the same customer. Only club members get a reward, a share of the goods total: at 5 percent,
 * goods for 1200 give 60. Guests get null for both.
 */
export const thankYouRecord = (context: Context, order: Order) => ({
  email: order.contact.email,
  registered: order.customer !== null,
  fbEventId: `purchase-${order.id}`,
  customerEcommerce: order.customer && ecommerceRecord(context),
  rewardVoucher: order.customer?.club ? money((order.totals.goods * CASHBACK_PERCENT) / 100, context.shop) : null,
  transactionData: transactionRecord(context, order),
  order: orderRecord(context, order),
});

/**
 * The order only decides whether there is a store; which one follows from the context's shop and
 * house.
 */
export const orderStore = ({ shop, house }: Context, { pickup }: Order) => (pickup ? storeOf(shop, house) : null);
