import { randomBytes } from 'node:crypto';

import { type Context, guestKey, shopperKey } from '../context';
import { findProduct, samples } from '../data/catalogue';
import { GIFT_WRAPPING } from '../data/delivery';
import type { Address } from './addresses';

export interface CartLine {
  variantId: string;
  quantity: number;
  /** The same size printed with two names makes two lines. */
  customization: { sessionId: number; name: string; number: string } | null;
}

export interface Contact {
  email: string;
  phone: string;
  note: string | null;
  /** With which a parcel locker knows who comes. */
  customerNumber?: string;
  /** "true" or "false" by the consent's version, as the form holds them. */
  consents?: Record<string, string>;
}

export interface Cart {
  id: string;
  /** Whoever has it may copy the cart into another country shop. */
  token: string;
  lines: CartLine[];
  vouchers: string[];
  services: string[];
  country: string | null;
  carrierId: string | null;
  pickupPointId: string | null;
  paymentId: string | null;
  contact: Contact | null;
  deliveryAddress: Address | null;
  billingAddress: Address | null;
}

export const newToken = () => randomBytes(24).toString('base64url');

function createCart({ world }: Context): Cart {
  return {
    id: world.nextId(),
    token: newToken(),
    lines: [],
    vouchers: [],
    services: [],
    country: null,
    carrierId: null,
    pickupPointId: null,
    paymentId: null,
    contact: null,
    deliveryAddress: null,
    billingAddress: null,
  };
}

/** What the sample customers find in their carts when they first come, in any country shop. */
function fillSampleCart({ customer }: Context, cart: Cart) {
  const size = (productId: string, index: number) => findProduct(productId)?.variants[index]?.id ?? '';
  if (customer?.email === 'cart@example.com') {
    const shirt = size(samples.customizable, 2);
    cart.lines = [
      { variantId: shirt, quantity: 1, customization: null },
      { variantId: shirt, quantity: 1, customization: { sessionId: 501, name: 'KOSIK', number: '7' } },
      { variantId: size(samples.onSale, 3), quantity: 2, customization: null },
    ];
    cart.vouchers = ['WELCOME10', 'GIFT20'];
    cart.services = ['31'];
  }
  if (customer?.email === 'warning@example.com')
    cart.lines = [{ variantId: size(samples.lastPieces, 1), quantity: 3, customization: null }];
}

/** The shopper's cart in this country shop. */
export function cartOf(context: Context): Cart {
  const key = shopperKey(context);
  let cart = context.world.carts.get(key);
  if (!cart) {
    cart = createCart(context);
    fillSampleCart(context, cart);
    context.world.carts.set(key, cart);
  }
  return cart;
}

export function emptyCart(context: Context) {
  context.world.carts.set(shopperKey(context), createCart(context));
}

const isSameLine = (one: CartLine, other: CartLine) =>
  one.variantId === other.variantId && one.customization?.sessionId === other.customization?.sessionId;

export const hasPrint = ({ lines }: Cart) => lines.some(({ customization }) => customization);

/** Printed pieces can't be wrapped: where one comes into a wrapped cart, the wrapping goes. */
export function addLines(cart: Cart, lines: CartLine[]) {
  for (const line of lines) {
    const known = cart.lines.find((candidate) => isSameLine(candidate, line));
    if (known) known.quantity += line.quantity;
    else cart.lines.push({ ...line });
  }
  if (hasPrint(cart)) cart.services = cart.services.filter((id) => id !== GIFT_WRAPPING);
}

/** What a guest has put into the cart comes along at sign-in. */
export function takeGuestCart(context: Context) {
  const { carts } = context.world;
  const key = guestKey(context.shop, context.guestId);
  const guest = carts.get(key);
  if (!guest || guest.lines.length === 0) return;
  const cart = cartOf(context);
  cart.services = [...new Set([...cart.services, ...guest.services])];
  addLines(cart, guest.lines);
  cart.vouchers = [...new Set([...cart.vouchers, ...guest.vouchers])];
  cart.country = guest.country ?? cart.country;
  cart.carrierId = guest.carrierId ?? cart.carrierId;
  cart.pickupPointId = guest.pickupPointId ?? cart.pickupPointId;
  cart.paymentId = guest.paymentId ?? cart.paymentId;
  carts.delete(key);
}
