/*
 * Runs the website's checkout as three numbered form pages: delivery and payment, personal
 * details, summary. A plain request draws the step from the cart; a posted form is first taken
 * into the cart, or turned into an order at the last step, and leads on to another page. The cart
 * is the state shared between steps, so nothing is carried along in the forms. Refused input draws
 * the same step again with a message above it.
 */
import { GraphQLError } from 'graphql';

import {
  countryOf,
  findCarrier,
  findPayment,
  isCollected,
  offeredCarriers,
  offeredPayments,
  savedAddresses,
} from '../cart/offer';
import { carrierPrice, paymentPrice, totalsOf } from '../cart/totals';
import type { Context } from '../context';
import { payments } from '../data/delivery';
import { pickupPointsAround } from '../data/pickupPoints';
import { townOf } from '../data/stores';
import { type Text, text } from '../data/text';
import { takeFullAddress, takePartialAddress } from '../forms/contact';
import { labels } from '../forms/labels';
import { shopUrl } from '../records/link';
import { createOrder } from '../resolvers/checkout';
import { cartOf } from '../world/carts';
import { findVariant } from '../world/stock';
import { html, type Markup, page, price } from './html';

const CONTINUE = text('Continue', 'Pokračovat', 'Weiter', 'Pokračovať');
const DELIVERY = text('Delivery and payment', 'Doprava a platba', 'Versand und Zahlung', 'Doprava a platba');
const ADDRESS = text('Your details', 'Vaše údaje', 'Deine Daten', 'Vaše údaje');
const SUMMARY = text('Summary', 'Souhrn', 'Übersicht', 'Súhrn');
const ORDER = text('Order and pay', 'Objednat a zaplatit', 'Zahlungspflichtig bestellen', 'Objednať a zaplatiť');
const TOTAL = text('Total', 'Celkem', 'Summe', 'Spolu');
const FREE = text('Free', 'Zdarma', 'Gratis', 'Zadarmo');
const EMPTY = text('Your cart is empty', 'Váš košík je prázdný', 'Dein Warenkorb ist leer', 'Váš košík je prázdny');

/**
 * Holds either a page to show or an address to go to. A number that is no step yields no Answer at
 * all.
 */
export interface Answer {
  body?: string;
  /** Leads on to this page. */
  location?: string;
}

type Values = URLSearchParams;

const STEPS: Record<
  string,
  {
    title: Text;
    /**
     * Gets the posted values only when the step is drawn again after a mistake.
     */
    draw: (context: Context, values?: Values) => Markup;
    /**
     * Changes the cart or places the order, and returns the path of the next page without the
     * shop's prefix, which answerCheckout adds.
     */
    take: (context: Context, values: Values) => string;
  }
> = {
  '2': { title: DELIVERY, draw: drawOffer, take: takeOffer },
  '3': { title: ADDRESS, draw: drawAddress, take: takeAddress },
  '4': { title: SUMMARY, draw: drawSummary, take: order },
};

const fee = (context: Context, amount: number) => (amount === 0 ? context.say(FREE) : price(context, amount));

const choice = (name: string, id: string, title: string, amount: string, isChosen: boolean) =>
  html`<label class="choice"><input type="radio" name="${name}" value="${id}" required ${isChosen && html`checked`}>${title}<b>${amount}</b></label>`;

function drawOffer(context: Context) {
  const cart = cartOf(context);
  // The price of a carrier is worked out from the sum of the goods, so the totals are needed
  // before the list can be drawn.
  const { goods } = totalsOf(context, cart);
  const { shop, say } = context;
  return html`${offeredCarriers(context, cart).map(({ id, name }) =>
    choice('carrier', id, say(name), fee(context, carrierPrice(context, id, goods)), id === cart.carrierId),
  )}<h2></h2>${offeredPayments(context, cart).map(({ id, title }) =>
    choice('payment', id, say(title), fee(context, paymentPrice(shop, id)), id === cart.paymentId),
  )}`;
}

function takeOffer(context: Context, values: Values) {
  const cart = cartOf(context);
  const carrier = findCarrier(context, cart, values.get('carrier'));
  // An unknown or busy carrier clears the choice, which sends the customer back to this step at
  // the end.
  cart.carrierId = carrier && !carrier.isBusy ? carrier.id : null;
  // The website takes the nearest point; the app has a map.
  const [nearest] = carrier?.network ? pickupPointsAround(context.shop, townOf(context.shop), [carrier.network]) : [];
  // Written for every carrier, so that a point chosen earlier does not outlive a switch to a
  // carrier without a network.
  cart.pickupPointId = nearest?.id ?? null;
  // Looked up after the carrier is stored, because the search is given the cart and should see the
  // new choice.
  cart.paymentId = findPayment(context, cart, values.get('payment'))?.id ?? null;
  return cart.carrierId && cart.paymentId ? 'order/3' : 'order/2';
}

/**
 * The order matters: the first four are all that is asked for when the order is collected, and
 * drawAddress cuts the list there.
 */
const FIELDS = ['firstName', 'lastName', 'email', 'phone', 'street', 'streetNumber', 'city', 'postcode'] as const;

/** With what was typed before, when something in it was wrong. */
function drawAddress(context: Context, values?: Values) {
  const { customer, shop, say } = context;
  const cart = cartOf(context);
  const address = cart.deliveryAddress ?? savedAddresses(context, cart)[0];
  // The contact in the cart wins over the saved address and the account. With no phone known, the
  // field starts with the country's dial code.
  const known: Partial<Record<(typeof FIELDS)[number], string>> = {
    ...address,
    email: cart.contact?.email ?? customer?.email,
    phone: cart.contact?.phone ?? address?.phone ?? shop.dialCode,
  };
  const fields = isCollected(context, cart) ? FIELDS.slice(0, 4) : FIELDS;
  return html`${fields.map(
    (name) =>
      html`<label class="field">${say(labels[name])}<input name="${name}" value="${values?.get(name) ?? known[name]}" required></label>`,
  )}`;
}

function takeAddress(context: Context, values: Values) {
  const cart = cartOf(context);
  // A field missing from the form becomes an empty string, so that the functions below receive
  // text for each name. This is the case for the address fields of a collected order, which were
  // not drawn.
  const typed = Object.fromEntries(FIELDS.map((name) => [name, values.get(name) ?? '']));
  const { firstName, lastName, email, phone, street, streetNumber, city, postcode } = typed;
  if (isCollected(context, cart)) takePartialAddress(context, cart, { firstName, lastName, email, phone });
  else
    takeFullAddress(context, cart, {
      email,
      deliveryAddress: {
        firstName,
        lastName,
        phone,
        location: { street, streetNumber, city, postcode, countryIsoCode: countryOf(context, cart) },
      },
    });
  return 'order/4';
}

function drawSummary(context: Context) {
  const cart = cartOf(context);
  // A line whose variant can no longer be found gets no row.
  return html`${cart.lines.flatMap(({ variantId, quantity }) => {
    const found = findVariant(variantId);
    return found ? [html`<div class="row"><span>${found.product.fullName}</span><span>${quantity}×</span></div>`] : [];
  })}<div class="row"><b>${context.say(TOTAL)}</b><b>${price(context, totalsOf(context, cart).total)}</b></div>`;
}

function order(context: Context) {
  // Read before createOrder runs, so the next page does not depend on what that call leaves in the
  // cart. Cash goes straight to the thank-you page, other payments to the payment page.
  const isCash = payments.some(({ id, road }) => id === cartOf(context).paymentId && road === 'CASH');
  const { orderId, secureKey } = createOrder(context);
  return isCash ? thankYouPath(orderId, secureKey) : `order/payment/${orderId}/${secureKey}`;
}

export const thankYouPath = (orderId: string, secureKey: string) =>
  `thank-you?${new URLSearchParams({ orderId, secureKey })}`;

/** The website's own checkout, for country shops whose orders the app leaves to it. */
export function answerCheckout(context: Context, number: string, values: Values | undefined): Answer | undefined {
  // A plain lookup would also find inherited names such as "constructor"; hasOwn lets only the
  // three steps through.
  const step = Object.hasOwn(STEPS, number) ? STEPS[number] : undefined;
  if (!step) return undefined;
  const { say } = context;
  // Checked before anything is taken, so a form posted with an empty cart changes nothing and
  // places no order.
  if (cartOf(context).lines.length === 0) return { body: page(context, say(EMPTY), html``) };
  let mistake: string | undefined;
  try {
    if (values) return { location: shopUrl(context, step.take(context, values)) };
  } catch (error) {
    // Only a GraphQLError is meant for the customer and becomes the message on the page. Anything
    // else is passed on to the caller.
    if (!(error instanceof GraphQLError)) throw error;
    mistake = error.message;
  }
  const button = say(number === '4' ? ORDER : CONTINUE);
  // Drawn after the attempt to take the values, so it shows the cart as that attempt left it.
  const form = html`${mistake && html`<p class="error">${mistake}</p>`}<form method="post">${step.draw(context, values)}<button>${button}</button></form>`;
  return { body: page(context, say(step.title), form) };
}
