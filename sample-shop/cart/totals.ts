import type { Context } from '../context';
import { carriers, FREE_SHIPPING_EUROS, GIFT, payments, services } from '../data/delivery';
import { priceIn } from '../data/prices';
import { type CountryShop, roundAmount, shelfPrice } from '../data/shops';
import { findVoucher, type SampleVoucher } from '../data/vouchers';
import type { Cart } from '../world/carts';
import { findVariant } from '../world/stock';

export interface Reduction {
  code: string;
  amount: number;
}

/** All that an order costs, with tax, in the country shop's currency. */
export interface Totals {
  products: number;
  services: number;
  reductions: Reduction[];
  discount: number;
  /** What decides about free shipping and gifts. */
  goods: number;
  delivery: number;
  payment: number;
  total: number;
}

/** Part of a `Totals` again, as accounting wants it: the parts without tax and the tax always add up to the total. */
export function withoutTax(shop: CountryShop, { products, services: extras, delivery, payment, ...totals }: Totals) {
  const net = (amount: number) => roundAmount(amount / (1 + shop.tax), shop);
  const parts = { products: net(products + extras), shipping: net(delivery + payment), discount: net(totals.discount) };
  return { ...parts, tax: roundAmount(totals.total - parts.products - parts.shipping + parts.discount, shop) };
}

const feeIn = (shop: CountryShop, euros: number) => (euros === 0 ? 0 : shelfPrice(euros, shop));

/** A round sum, such as 60 euros or 1 500 crowns. */
export const sumIn = (shop: CountryShop, euros: number) => roundAmount(euros * shop.currency.perEuro, shop);

export const servicePrice = (shop: CountryShop, id: string) =>
  feeIn(shop, services.find((service) => service.id === id)?.euros ?? 0);

export const paymentPrice = (shop: CountryShop, id: string | null) =>
  feeIn(shop, payments.find((payment) => payment.id === id)?.euros ?? 0);

export const isVip = ({ customer }: Pick<Context, 'customer'>) =>
  Date.parse(customer?.club?.vipUntil ?? '') > Date.now();

/** VIP members always have it. */
export const hasFreeShipping = (context: Context, goods: number) =>
  isVip(context) || goods >= sumIn(context.shop, FREE_SHIPPING_EUROS);

export function carrierPrice(context: Context, id: string | null, goods: number) {
  const { shop } = context;
  const carrier = carriers.find((candidate) => candidate.id === id);
  if (!carrier) return 0;
  return carrier.canBeFree && hasFreeShipping(context, goods) ? 0 : feeIn(shop, carrier.euros);
}

type Lines = Cart['lines'];

function linePrices({ shop }: Context, lines: Lines) {
  return lines.flatMap(({ variantId, quantity }) => {
    const found = findVariant(variantId);
    return found ? [{ product: found.product, amount: priceIn(shop, found.product).price * quantity }] : [];
  });
}

/** What a voucher could be taken off: for a product's own code, only the products that are advertised with it. */
export const reducible = (context: Context, lines: Lines, voucher: SampleVoucher) =>
  linePrices(context, lines)
    .filter(({ product }) => !voucher.isForMarkedProducts || product.voucher?.code === voucher.code)
    .reduce((sum, { amount }) => sum + amount, 0);

export const isEnoughFor = ({ shop }: Context, { fromEuros = 0 }: SampleVoucher, products: number) =>
  products >= sumIn(shop, fromEuros);

/** A voucher rests while the cart is too small for it, or holds nothing that it is for. */
function reduce(context: Context, { lines, vouchers }: Cart, products: number) {
  const { shop } = context;
  const reductions: Reduction[] = [];
  let left = products;
  // Shares come first: a voucher's sum is worth the same whatever else is taken off.
  const found = vouchers
    .flatMap((code) => findVoucher(code) ?? [])
    .filter((voucher) => isEnoughFor(context, voucher, products) && reducible(context, lines, voucher) > 0)
    .sort((one) => (one.type === 'COUPON' ? -1 : 1));
  for (const voucher of found) {
    const full = voucher.percent
      ? (reducible(context, lines, voucher) * voucher.percent) / 100
      : sumIn(shop, voucher.euros ?? 0);
    const amount = roundAmount(Math.min(left, full), shop);
    left -= amount;
    reductions.push({ code: voucher.code, amount });
  }
  return reductions;
}

export function totalsOf(context: Context, cart: Cart): Totals {
  const { shop } = context;
  const sum = (amounts: number[]) =>
    roundAmount(
      amounts.reduce((total, amount) => total + amount, 0),
      shop,
    );
  const products = sum(linePrices(context, cart.lines).map(({ amount }) => amount));
  const reductions = reduce(context, cart, products);
  const discount = sum(reductions.map(({ amount }) => amount));
  const goods = sum([products, -discount]);
  const extras = sum(cart.services.map((id) => servicePrice(shop, id)));
  const delivery = carrierPrice(context, cart.carrierId, goods);
  const payment = paymentPrice(shop, cart.paymentId);
  return {
    products,
    services: extras,
    reductions,
    discount,
    goods,
    delivery,
    payment,
    total: sum([goods, extras, delivery, payment]),
  };
}

export const hasGift = ({ shop }: Context, { goods }: Totals) => goods >= sumIn(shop, GIFT.fromEuros);
