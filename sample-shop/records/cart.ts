/*
 * Builds the cart's record from a stored cart: its lines, the chosen delivery and payment,
 * vouchers, gifts and the tax breakdown. cartRecord works out the totals once and hands the same
 * object to the helpers, so the vouchers, thresholds, gifts and net amounts all rest on the same
 * sums. The pricing rules and the choice of carriers and payments come from the cart modules; the
 * code here puts their results into shape, through money for the shop's currency and moneyInCrowns
 * for the Czk fields.
 */
import type {
  CartDataFragment,
  CartEcommerceDataFragment,
  CartProductDataFragment,
  GiftDataFragment,
  GiftThresholdDataFragment,
  VoucherDataFragment,
} from 'core-api';

import { countryOf, findCarrier, findPayment, maxStepOf, warningsOf } from '../cart/offer';
import { hasFreeShipping, hasGift, type Reduction, sumIn, type Totals, totalsOf, withoutTax } from '../cart/totals';
import type { Context } from '../context';
import { findProduct } from '../data/catalogue';
import { colours } from '../data/colours';
import { FREE_SHIPPING_EUROS, GIFT } from '../data/delivery';
import { findPickupPoint } from '../data/pickupPoints';
import { roundAmount } from '../data/shops';
import { text, textIn } from '../data/text';
import { findVoucher } from '../data/vouchers';
import type { Cart, CartLine } from '../world/carts';
import { findVariant, piecesLeft } from '../world/stock';
import { addressRecord } from './customer';
import { carrierRecord, countryRecord, paymentRecord } from './delivery';
import { money, moneyInCrowns } from './money';
import { coverOf, productRecord } from './product';

const IN_STOCK = text('In stock', 'Skladem', 'Auf Lager', 'Na sklade');
/**
 * Serves twice in lineRecord: as the note of a delayed line and as its stock text while pieces are
 * left.
 */
const LATER = text(
  'Comes from our supplier, a few days later',
  'Posíláme od dodavatele, o pár dní později',
  'Kommt vom Lieferanten, ein paar Tage später',
  'Posielame od dodávateľa, o pár dní neskôr',
);
const NO_RETURN = text(
  'Printed for you: it can’t be returned',
  'Potisk na přání: nelze vrátit',
  'Für dich bedruckt: keine Rückgabe',
  'Potlač na želanie: nedá sa vrátiť',
);
const NAMES = {
  size: text('size', 'velikost', 'Größe', 'veľkosť'),
  colour: text('colour', 'barva', 'Farbe', 'farba'),
  print: text('print', 'potisk', 'Aufdruck', 'potlač'),
};

/** A line of the cart or of an order; nothing for a size that the shop no longer knows. */
export function lineRecord(context: Context, line: CartLine): CartProductDataFragment[] {
  // The result is a list of one or none, so that callers can flatMap over the lines and a line
  // whose variant isn't found simply drops out.
  const found = findVariant(line.variantId);
  if (!found) return [];
  const { product, variant } = found;
  const { say, shop, world } = context;
  const { customization } = line;
  const size = variant.sizes[0]?.value ?? '';
  const colour = textIn(shop.language, colours[product.colourway.colour]);
  // One note at most, and the print wins: a line that is both printed and delayed says that it
  // can't be returned, while the delay still shows in stockInfo. With no pieces left the stock
  // text is null, though the type is still filled in.
  const note = customization ? NO_RETURN : variant.isDelayed ? LATER : undefined;
  return [
    {
      image: coverOf(context, product),
      quantity: line.quantity,
      customizationSessionId: customization?.sessionId ?? null,
      attributes: [
        { name: say(NAMES.size), value: size },
        { name: say(NAMES.colour), value: colour },
        ...(customization ? [{ name: say(NAMES.print), value: `${customization.name} ${customization.number}` }] : []),
      ],
      notes: note ? [{ content: say(note) }] : [],
      variant: { id: variant.id, code: variant.ean, color: colour, colorway: product.colourway.name, size },
      stockInfo: {
        text: piecesLeft(world, variant) > 0 ? say(variant.isDelayed ? LATER : IN_STOCK) : null,
        type: variant.isDelayed ? 'STOCK_EXTERNAL' : 'STOCK_INTERNAL',
      },
      product: productRecord(context, product) as CartProductDataFragment['product'],
    },
  ];
}

/**
 * The amount comes from the reduction that the totals worked out, not from the voucher's own
 * definition, so the voucher shows what it really takes off this cart. A reduction whose code
 * findVoucher doesn't know is left out.
 */
export const voucherRecords = ({ shop, say }: Context, reductions: Reduction[]): VoucherDataFragment[] =>
  reductions.flatMap(({ code, amount }) => {
    const voucher = findVoucher(code);
    if (!voucher) return [];
    const { name, description, type } = voucher;
    return [{ code, type, name: say(name), description: say(description), priceMoney: money(amount, shop) }];
  });

/**
 * A gift whose product can't be found keeps its place in the list and only loses its picture.
 */
const giftPicture = (context: Context) => {
  const product = findProduct(GIFT.productId);
  return product ? coverOf(context, product) : null;
};

/**
 * Asks the same hasFreeShipping and hasGift as thresholdRecords, with the same totals. A gift is
 * therefore listed exactly when its threshold counts as reached; keep both on the same tests, or
 * the cart would contradict itself.
 */
export const giftRecords = (context: Context, totals: Totals): GiftDataFragment[] => [
  ...(hasFreeShipping(context, totals.goods)
    ? [{ id: 'free-shipping', name: context.say(FREE), image: null, type: 'FREE_SHIPPING' }]
    : []),
  ...(hasGift(context, totals)
    ? [{ id: GIFT.id, name: context.say(GIFT.name), image: giftPicture(context), type: 'PRODUCT' }]
    : []),
];

/**
 * Declared after giftRecords, which is fine because that function reads it when called, after the
 * module has loaded.
 */
const FREE = text('Free shipping', 'Doprava zdarma', 'Kostenloser Versand', 'Doprava zadarmo');

/**
 * Returns both thresholds whether reached or not, each with its two wordings, so the choice
 * between textApplied and textNotApplied is left to whoever reads the record.
 */
function thresholdRecords(context: Context, totals: Totals): GiftThresholdDataFragment[] {
  const { shop, say } = context;
  const { goods } = totals;
  // With a threshold of 100 in the shop's currency and goods for 70, amountLeft is 30. Once
  // reached it is set to 0, as goods for 130 would otherwise give -30.
  const threshold = (euros: number, isReached: boolean) => {
    const from = sumIn(shop, euros);
    return { amountFrom: money(from, shop), amountLeft: money(isReached ? 0 : from - goods, shop) };
  };
  return [
    {
      id: 'free-shipping',
      type: 'FREE_SHIPPING',
      ...threshold(FREE_SHIPPING_EUROS, hasFreeShipping(context, goods)),
      textApplied: say(text('Shipping is on us', 'Dopravu platíme my', 'Den Versand zahlen wir', 'Dopravu platíme my')),
      textNotApplied: say(
        text('To free shipping', 'Do dopravy zdarma', 'Bis zum kostenlosen Versand', 'Do dopravy zadarmo'),
      ),
    },
    {
      id: GIFT.id,
      type: 'PRODUCT',
      ...threshold(GIFT.fromEuros, hasGift(context, totals)),
      textApplied: say(
        text(
          'A pair of socks comes with it',
          'K tomu dostanete ponožky',
          'Ein Paar Socken liegt bei',
          'K tomu dostanete ponožky',
        ),
      ),
      textNotApplied: say(
        text('To a free pair of socks', 'Do ponožek zdarma', 'Bis zu einem Paar Socken gratis', 'Do ponožiek zadarmo'),
      ),
    },
  ];
}

/**
 * Splits the totals into net amounts and tax, each in the shop's currency and in crowns. The
 * discount rate is a whole percentage of the products' price, both taken from the totals before
 * withoutTax: 30 off 200 gives 15. Without products the rate is 0, which avoids dividing by zero.
 */
export function ecommerceTotals({ shop }: Context, totals: Totals): CartEcommerceDataFragment {
  const net = withoutTax(shop, totals);
  // The tax share of the discount is what withoutTax removed from it: 121 less 100 leaves 21.
  // Rounding it here gives the amount in the shop's currency and the one in crowns the same
  // starting figure.
  const discountTax = roundAmount(totals.discount - net.discount, shop);
  return {
    totalPriceCzk: moneyInCrowns(totals.total, shop),
    productsPriceWithoutTax: money(net.products, shop),
    productsPriceWithoutTaxCzk: moneyInCrowns(net.products, shop),
    shippingPriceWithoutTax: money(net.shipping, shop),
    shippingPriceWithoutTaxCzk: moneyInCrowns(net.shipping, shop),
    discountWithoutTax: money(net.discount, shop),
    discountWithoutTaxCzk: moneyInCrowns(net.discount, shop),
    discountTax: money(discountTax, shop),
    discountTaxCzk: moneyInCrowns(discountTax, shop),
    discountRate: totals.products > 0 ? Math.round((100 * totals.discount) / totals.products) : 0,
    tax: money(net.tax, shop),
    taxCzk: moneyInCrowns(net.tax, shop),
  };
}

/**
 * The country counts as selected once the cart has one, or when the shop delivers to a single
 * country and there is nothing to choose. Otherwise selectedCountry is null, yet the carrier's
 * record still gets its country from countryOf. productCount adds up quantities, not lines: 2
 * shirts and 1 pair of shoes make 3.
 */
export function cartRecord(context: Context, cart: Cart): CartDataFragment {
  const { shop, customer } = context;
  const totals = totalsOf(context, cart);
  // The stored ids are looked up against the cart, not just by id. A lookup that finds nothing
  // gives null in the record, as if no choice had been made.
  const carrier = findCarrier(context, cart, cart.carrierId);
  const payment = findPayment(context, cart, cart.paymentId);
  // Also stands in for the billing address when the cart has none of its own.
  const delivery = cart.deliveryAddress && addressRecord(context, cart.deliveryAddress);
  return {
    id: cart.id,
    productCount: cart.lines.reduce((sum, { quantity }) => sum + quantity, 0),
    note: cart.contact?.note ?? null,
    totalPrice: money(totals.total, shop),
    items: cart.lines.flatMap((line) => lineRecord(context, line)),
    containsRiskyProducts: false,
    selectedCountry:
      cart.country || shop.deliveryCountries.length === 1 ? countryRecord(context, countryOf(context, cart)) : null,
    selectedCarrier: carrier ? carrierRecord(context, carrier, totals.delivery, countryOf(context, cart)) : null,
    selectedPickupPoint: cart.pickupPointId ? (findPickupPoint(shop, cart.pickupPointId) ?? null) : null,
    selectedPayment: payment ? paymentRecord(context, payment) : null,
    selectedDeliveryAddress: delivery,
    selectedBillingAddress: cart.billingAddress ? addressRecord(context, cart.billingAddress) : delivery,
    vouchers: voucherRecords(context, totals.reductions),
    voucherErrorMessage: null,
    customerType: customer ? 'MEMBER' : 'ANONYMOUS',
    ecommerce: ecommerceTotals(context, totals),
    giftThresholds: thresholdRecords(context, totals),
    gifts: giftRecords(context, totals),
    maxStep: maxStepOf(context, cart),
    warnings: warningsOf(context, cart),
  };
}
