import type { Context } from '../context';
import { carriers, payments } from '../data/delivery';
import { text } from '../data/text';
import { addressesOf } from '../world/addresses';
import type { Cart } from '../world/carts';
import { findVariant, piecesLeft } from '../world/stock';

export const countryOf = ({ shop }: Context, { country }: Cart) => country ?? shop.isoCode;

export function offeredCarriers(context: Context, cart: Cart) {
  const isHere = countryOf(context, cart) === context.shop.isoCode;
  return carriers.filter(({ isLocal, shops }) => (isHere || !isLocal) && (!shops || shops.includes(context.shop.code)));
}

export function offeredPayments(context: Context, cart: Cart) {
  const isHere = countryOf(context, cart) === context.shop.isoCode;
  return payments.filter(
    ({ road, shops }) => (isHere || road !== 'CASH') && (!shops || shops.includes(context.shop.code)),
  );
}

/** A carrier is named by its id, or by the network of the pickup point that was chosen. */
export const findCarrier = (context: Context, cart: Cart, idOrNetwork: string | null | undefined) =>
  offeredCarriers(context, cart).find(({ id, network = id }) => idOrNetwork === id || idOrNetwork === network);

export const findPayment = (context: Context, cart: Cart, id: string | null | undefined) =>
  offeredPayments(context, cart).find((payment) => payment.id === id);

/** To a store or a pickup point, the shop only needs to know who comes. */
export function isCollected(context: Context, cart: Cart) {
  const carrier = findCarrier(context, cart, cart.carrierId);
  return Boolean(carrier?.isStore || carrier?.network);
}

/** The customer's addresses that the cart can be sent to. */
export const savedAddresses = (context: Context, cart: Cart) =>
  addressesOf(context).filter(({ countryIsoCode }) => countryIsoCode === countryOf(context, cart));

/** Drops choices that the cart's country doesn't offer. */
export function keepOffered(context: Context, cart: Cart) {
  if (!findCarrier(context, cart, cart.carrierId)) {
    cart.carrierId = null;
    cart.pickupPointId = null;
  }
  if (!findPayment(context, cart, cart.paymentId)) cart.paymentId = null;
}

/** Numbers that end in three zeros stand for phones that have not been confirmed by a code yet. */
export const needsCode = ({ world }: Context, phone: string) =>
  phone.endsWith('000') && !world.phones.confirmed.has(phone);

/** The furthest step of the checkout that the cart has all data for: 1 cart, 2 delivery and payment, 3 address, 4 summary. */
export function maxStepOf(context: Context, cart: Cart) {
  if (cart.lines.length === 0) return 1;
  const carrier = findCarrier(context, cart, cart.carrierId);
  const needsPoint = carrier?.network && !cart.pickupPointId;
  if (!carrier || needsPoint || !findPayment(context, cart, cart.paymentId)) return 2;
  return cart.contact && cart.deliveryAddress && !needsCode(context, cart.contact.phone) ? 4 : 3;
}

/** Pieces that somebody else has bought in the meantime. Such a cart can't be ordered. */
export function warningsOf(context: Context, cart: Cart) {
  const wanted = new Map<string, number>();
  for (const { variantId, quantity } of cart.lines) wanted.set(variantId, (wanted.get(variantId) ?? 0) + quantity);
  return [...wanted].flatMap(([variantId, quantity]) => {
    const found = findVariant(variantId);
    const left = found ? piecesLeft(context.world, found.variant) : 0;
    if (!found || left >= quantity) return [];
    const { fullName } = found.product;
    const message =
      left === 0
        ? text(
            `${fullName} has just sold out`,
            `${fullName} se právě vyprodal`,
            `${fullName} ist gerade ausverkauft`,
            `${fullName} sa práve vypredal`,
          )
        : text(
            `${fullName}: only ${left} left`,
            `${fullName}: zbývá jen ${left} ks`,
            `${fullName}: nur noch ${left} da`,
            `${fullName}: zostáva len ${left} ks`,
          );
    return [{ message: context.say(message) }];
  });
}
