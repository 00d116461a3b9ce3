/*
 * Resolvers for the checkout steps, all of which work on the shopper's cart in the context. An
 * address change fills in the contact and may be refused until its phone is confirmed; the code
 * for that is kept by phone number in `context.world.phones`, written by `sendCode` and used up by
 * `verifyCode`. `fastCheckout` fills the gaps in a cart from the last order. `createOrder` turns a
 * complete cart into an order and empties the cart, and `recreateCart` goes the other way for an
 * order still waiting for payment.
 */
import { randomInt } from 'node:crypto';
import type {
  FullAddressInput,
  OrderSearchInput,
  PartialAddressInput,
  PickupPointDetailInput,
  PickupPointSearchInput,
} from 'core-api';

import {
  countryOf,
  findCarrier,
  findPayment,
  isCollected,
  maxStepOf,
  needsCode,
  savedAddresses,
  warningsOf,
} from '../cart/offer';
import type { Context } from '../context';
import { type PaymentRoad, payments } from '../data/delivery';
import { findPickupPoint, networks, pickupPointsAround } from '../data/pickupPoints';
import { text } from '../data/text';
import { refuse } from '../errors';
import { contactForm, takeFullAddress, takePartialAddress } from '../forms/contact';
import { ecommerceRecord } from '../records/customer';
import { checkoutRecord } from '../records/delivery';
import { link } from '../records/link';
import { thankYouRecord } from '../records/order';
import { MINUTE } from '../time';
import { addLines, type Cart, cartOf, emptyCart } from '../world/carts';
import { cancelOrder, findOrder, keptLines, ordersOf, placeOrder, stateOf } from '../world/orders';
import { signedIn } from './account';
import { checkoutAnswer, filledCart } from './cart';
import type { Resolvers } from './index';
import { NO_ORDER } from './orders';

const CONFIRM_PHONE = text(
  'Please confirm your phone number',
  'Potvrďte prosím své telefonní číslo',
  'Bitte bestätige deine Telefonnummer',
  'Potvrďte prosím svoje telefónne číslo',
);
const TOO_OFTEN = text(
  'You have used all attempts for today',
  'Pro dnešek jste vyčerpali všechny pokusy',
  'Für heute sind alle Versuche aufgebraucht',
  'Na dnes ste vyčerpali všetky pokusy',
);
const WRONG_CODE = text('This code is wrong', 'Kód nesouhlasí', 'Der Code stimmt nicht', 'Kód nesedí');
const INCOMPLETE = text(
  'Something is still missing in your order',
  'V objednávce ještě něco chybí',
  'In deiner Bestellung fehlt noch etwas',
  'V objednávke ešte niečo chýba',
);
const UNDER_WAY = text(
  'This order is on its way already',
  'Tato objednávka už je na cestě',
  'Diese Bestellung ist schon unterwegs',
  'Táto objednávka už je na ceste',
);

/**
 * `take` writes the form into the cart before the phone is looked at, so a refusal here does not
 * undo the change. The client can tell this refusal from others by its code
 * NOT_VERIFIED_PHONE_NUMBER.
 */
function changeAddress(context: Context, take: (cart: Cart) => void) {
  const cart = filledCart(context);
  take(cart);
  // The address stays in the cart, since nothing sends it again once the phone is confirmed.
  if (cart.contact && needsCode(context, cart.contact.phone))
    throw refuse(context.say(CONFIRM_PHONE), 'NOT_VERIFIED_PHONE_NUMBER');
  return { ...checkoutAnswer(context, cart), paymentUrl: null, viewerEcommerce: ecommerceRecord(context) };
}

/**
 * Limits two things for one phone number: how many codes are sent, and how many wrong entries a
 * single code survives.
 */
const MOST_CODES = 5;
const CODE_RESTS = MINUTE / 2;

function sendCode(context: Context) {
  const { phones, outbox } = context.world;
  const phone = filledCart(context).contact?.phone;
  if (!phone) throw refuse(context.say(INCOMPLETE));
  // The count includes the code about to be sent. After five codes it comes to 6, which is refused
  // before anything is stored, so the fifth code stays valid.
  const sent = (phones.codes.get(phone)?.sent ?? 0) + 1;
  if (sent > MOST_CODES) throw refuse(context.say(TOO_OFTEN), 'PHONE_VERIFICATION_ATTEMPTS_EXCEEDED');
  // Padding keeps the leading zeros: a drawn 42 becomes "000042". `verifyCode` compares strings,
  // so the length matters.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  // A new code replaces the one before it and starts with no failed entries, while the number of
  // codes sent is carried on.
  phones.codes.set(phone, { code, sent, failed: 0 });
  outbox.unshift({ to: phone, code });
  return { resend: new Date(Date.now() + CODE_RESTS).toISOString() };
}

function verifyCode(context: Context, typed: string) {
  const { phones } = context.world;
  const phone = cartOf(context).contact?.phone ?? '';
  const sent = phones.codes.get(phone);
  // After five wrong entries even the right code is refused, and the shopper has to ask for a new
  // one. A phone without an entry fails in the same way, with the same message.
  const isRight = sent && sent.failed < MOST_CODES && sent.code === typed;
  if (!isRight) {
    if (sent) sent.failed += 1;
    throw refuse(context.say(WRONG_CODE));
  }
  phones.confirmed.add(phone);
  // The entry goes once it has served, so the same code cannot be entered a second time.
  phones.codes.delete(phone);
  return true;
}

/** Takes delivery, payment and addresses from the last order, as far as the shop still offers them. */
function fastCheckout(context: Context) {
  const customer = signedIn(context);
  const cart = filledCart(context);
  // A guest with a mistyped e-mail would have the next parcel sent home.
  const last = ordersOf(context).find((order) => order.customer);
  // Country, carrier and payment are filled in this order, since each lookup is handed the cart as
  // the steps before have left it. What the shopper has already chosen stays, because `??=` writes
  // to empty fields alone.
  cart.country ??= last?.country ?? null;
  // The pickup point is replaced together with the carrier, as it belongs to the way of delivery
  // of that order. A carrier that is still found keeps its pickup point.
  if (!findCarrier(context, cart, cart.carrierId)) {
    cart.carrierId = last?.carrierId ?? null;
    cart.pickupPointId = last?.pickupPointId ?? null;
  }
  cart.paymentId ??= findPayment(context, cart, last?.paymentId)?.id ?? null;
  // The last delivery address is reused if country, carrier and pickup point all match. An order
  // sent to a pickup point must not lend its address to a home delivery. Without a last order the
  // first comparison already fails.
  const isSameWay =
    last?.country === countryOf(context, cart) &&
    last.carrierId === cart.carrierId &&
    last.pickupPointId === cart.pickupPointId;
  // For an order that is collected no saved address is offered, so the delivery address may stay
  // null.
  const home = isCollected(context, cart) ? undefined : savedAddresses(context, cart)[0];
  cart.deliveryAddress ??= isSameWay ? last.deliveryAddress : (home ?? null);
  cart.billingAddress ??= last?.billingAddress ?? null;
  // The phone of the delivery address goes before the one of the account. With neither, the
  // contact stays empty and `createOrder` will refuse the cart.
  const phone = cart.deliveryAddress?.phone ?? customer.phone;
  if (phone) cart.contact ??= { email: customer.email, phone, note: null };
  return checkoutAnswer(context, cart);
}

/**
 * Also narrows the type, so that `placeOrder` receives a cart whose contact is known to be there.
 */
const isReady = (context: Context, cart: Cart): cart is Cart & { contact: NonNullable<Cart['contact']> } =>
  cart.contact !== null && maxStepOf(context, cart) === 4;

/** The others are paid on the shop's payment page. */
const IN_APP: PaymentRoad[] = ['ADYEN', 'KLARNA', 'PAYPAL'];

/**
 * Everything that can refuse comes before `placeOrder`, so a refused cart is left as it was. The
 * first warning is shown ahead of the general message about something missing, as it is more
 * precise.
 */
export function createOrder(context: Context) {
  const cart = filledCart(context);
  const [warning] = warningsOf(context, cart);
  if (warning) throw refuse(warning.message);
  if (!isReady(context, cart)) throw refuse(context.say(INCOMPLETE));
  // Read while the cart still holds its payment. It decides below whether the link gets a
  // deeplink: KLARNA does, a road outside `IN_APP` does not.
  const road = payments.find(({ id }) => id === cart.paymentId)?.road;
  const { id, secureKey } = placeOrder(context, cart);
  // Must follow `placeOrder`, which takes its contents from the cart.
  emptyCart(context);
  return {
    orderId: id,
    secureKey,
    paymentLink: link(context, {
      path: `order/payment/${id}/${secureKey}`,
      title: id,
      deeplink: road && IN_APP.includes(road) ? `cart/order/payments/${id}` : undefined,
    }),
  };
}

/** The shopper gave up paying: the order is cancelled, and what was in it is in the cart again. */
function recreateCart(context: Context, orderId: string, secureKey: string) {
  const order = findOrder(context, orderId, secureKey);
  if (!order) throw refuse(context.say(NO_ORDER));
  if (stateOf(order).type !== 'WAITING_FOR_PAYMENT') throw refuse(context.say(UNDER_WAY));
  // The lines are collected before the order is cancelled, and `removedAt` is dropped because it
  // describes the line in the order and not in the new cart.
  const lines = keptLines(order).map(({ removedAt: _, ...line }) => line);
  cancelOrder(context, order);
  const cart = cartOf(context);
  const { vouchers, services, country, carrierId, pickupPointId, paymentId } = order;
  const { contact, deliveryAddress, billingAddress } = order;
  // The order's choices overwrite those in the cart, whereas its lines are handed to `addLines`
  // below.
  Object.assign(cart, { vouchers, services, country, carrierId, pickupPointId, paymentId });
  Object.assign(cart, { contact, deliveryAddress, billingAddress });
  addLines(cart, lines);
  return checkoutAnswer(context, cart);
}

export const checkout: Resolvers = {
  Query: {
    checkout: (_, __, context) => checkoutRecord(context, cartOf(context)),
    thankYou: (_, { input }: { input: OrderSearchInput }, context) => {
      const order = findOrder(context, input.orderId, input.secureKey);
      if (!order) throw refuse(context.say(NO_ORDER));
      return thankYouRecord(context, order);
    },
  },
  Checkout: {
    contactForm: (_, __, context) => contactForm(context, cartOf(context)),
    pickupPoint: (_, { input }: { input: PickupPointDetailInput }, { shop }) =>
      input.id ? findPickupPoint(shop, input.id) : null,
    // Without coordinates there is nothing to search around, so the answer is empty. Without a
    // choice of carriers all networks are searched.
    pickupPoints: (_, { input }: { input: PickupPointSearchInput }, { shop }) =>
      input.coordinates
        ? pickupPointsAround(shop, input.coordinates, input.pickupPointCarriers ?? networks.map(({ code }) => code))
        : [],
  },
  CartOps: {
    changeFullAddress: (_, { input }: { input: FullAddressInput }, context) =>
      changeAddress(context, (cart) => takeFullAddress(context, cart, input)),
    changePartialAddress: (_, { input }: { input: PartialAddressInput }, context) =>
      changeAddress(context, (cart) => takePartialAddress(context, cart, input)),
    // An empty object is enough here, since the fields of `PhoneVerification` take what they need
    // from the context.
    phoneVerification: () => ({}),
    fastCheckout: (_, __, context) => fastCheckout(context),
    createOrder: (_, __, context) => createOrder(context),
    recreateFromOrder: (_, { orderId, secureKey }: { orderId: string; secureKey: string }, context) =>
      recreateCart(context, orderId, secureKey),
  },
  PhoneVerification: {
    sendCode: (_, __, context) => sendCode(context),
    verify: (_, { code }: { code: string }, context) => verifyCode(context, code),
  },
};
