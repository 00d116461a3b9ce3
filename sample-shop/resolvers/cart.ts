/*
 * Answers the app's requests on the cart and the checkout: lines, print, vouchers, services,
 * country, carrier and payment. Each change checks the request first, throws a translated refusal
 * if it can't be met, and otherwise edits the cart object from the context in place. Cart edits
 * then answer with `cartAnswer`, checkout choices with `checkoutAnswer`. Gift wrapping and print
 * exclude each other, so both the adding of a print and the adding of the service check for the
 * other.
 */
import { randomUUID } from 'node:crypto';
import type {
  ChangeCarrierInput,
  ChangeCountryInput,
  ChangePaymentInput,
  CustomizationFieldInput,
  UpdateProductQuantityInput,
  VoucherInput,
} from 'core-api';

import { findCarrier, findPayment, isCollected, keepOffered } from '../cart/offer';
import { isEnoughFor, reducible, totalsOf } from '../cart/totals';
import type { Context } from '../context';
import { GIFT_WRAPPING, services } from '../data/delivery';
import { findPickupPoint } from '../data/pickupPoints';
import { findShop } from '../data/shops';
import { text } from '../data/text';
import { findVoucher, type SampleVoucher } from '../data/vouchers';
import { refuse } from '../errors';
import { cartRecord } from '../records/cart';
import { countryName } from '../records/country';
import { checkoutRecord } from '../records/delivery';
import { shopRecord } from '../records/shop';
import { addLines, type Cart, type CartLine, cartOf, hasPrint } from '../world/carts';
import { findVariant, piecesLeft } from '../world/stock';
import type { Resolvers } from './index';

const EMPTY = text('Your cart is empty', 'Váš košík je prázdný', 'Dein Warenkorb ist leer', 'Váš košík je prázdny');
const GONE = text(
  'This size is no longer on sale',
  'Tato velikost už není v prodeji',
  'Diese Größe gibt es nicht mehr',
  'Táto veľkosť už nie je v predaji',
);
const SOLD_OUT = text('Sold out', 'Vyprodáno', 'Ausverkauft', 'Vypredané');
const NOT_OFFERED = text(
  'This choice isn’t offered for your cart',
  'Tuto volbu pro váš košík nenabízíme',
  'Diese Wahl gibt es für deinen Warenkorb nicht',
  'Túto voľbu pre váš košík neponúkame',
);
const BUSY = text('All our riders are on the road. Please choose another way.');
const NO_WRAPPING = text(
  'Printed pieces can’t be wrapped as a gift',
  'Potištěné kusy neumíme zabalit jako dárek',
  'Bedruckte Teile können wir nicht als Geschenk verpacken',
  'Potlačené kusy nevieme zabaliť ako darček',
);
const NO_PRINT = text('We can’t print anything on this product');
const PRINT = text(
  'Use up to 12 letters and a number from 0 to 99',
  'Použijte nejvýš 12 písmen a číslo od 0 do 99',
  'Höchstens 12 Buchstaben und eine Zahl von 0 bis 99',
  'Použite najviac 12 písmen a číslo od 0 do 99',
);

const onlyLeft = (left: number) =>
  text(`Only ${left} left`, `Zbývá jen ${left} ks`, `Nur noch ${left} da`, `Zostáva len ${left} ks`);

/** The cart, with a refusal of its own for an empty one. */
export function filledCart(context: Context) {
  const cart = cartOf(context);
  if (cart.lines.length === 0) throw refuse(context.say(EMPTY), 'EMPTY_CART');
  return cart;
}

/**
 * Goes through `filledCart` again after a change. Taking out the last line is therefore carried
 * out, yet answered with the EMPTY_CART refusal.
 */
const cartAnswer = (context: Context) => ({ cart: cartRecord(context, filledCart(context)), fbEventId: randomUUID() });

/**
 * Unlike `cartAnswer` it accepts an empty cart and gives null in its place, so `changeCountry`
 * works before anything is bought.
 */
export const checkoutAnswer = (context: Context, cart = cartOf(context)) => ({
  cart: cart.lines.length > 0 ? cartRecord(context, cart) : null,
  checkout: checkoutRecord(context, cart),
});

/**
 * Gives null for a plain product, or the print for a new line. The fields come as a list of names
 * and values; one that is missing counts as empty.
 */
function readCustomization(context: Context, cart: Cart, variantId: string, fields: CustomizationFieldInput[]) {
  if (fields.length === 0) return null;
  // A variant that isn't found is refused here as well, as not printable.
  if (!findVariant(variantId)?.product.isCustomizable) throw refuse(context.say(NO_PRINT));
  if (cart.services.includes(GIFT_WRAPPING)) throw refuse(context.say(NO_WRAPPING));
  const typed = (name: string) => fields.find((field) => field.name === name)?.value.trim() ?? '';
  const [name, number] = [typed('name'), typed('number')];
  // The name may hold up to 12 letters of any alphabet, spaces, dots, apostrophes and hyphens; the
  // number has at most two digits. One of the two may be empty, but not both: `Novák` with no
  // number passes, while `100` as the number is refused.
  if (!/^[\p{L} .'-]{0,12}$/u.test(name) || !/^\d{0,2}$/.test(number) || !(name || number))
    throw refuse(context.say(PRINT));
  // The session id tells printed lines of the same size apart; `changeQuantity` looks for it.
  return { sessionId: Number(context.world.nextId()), name, number };
}

/** Refuses more pieces than there are, over all lines of a size. */
function checkStock(context: Context, cart: Cart, variantId: string, more: number) {
  const found = findVariant(variantId);
  if (!found) throw refuse(context.say(GONE));
  const left = piecesLeft(context.world, found.variant);
  // The sum starts at `more` and takes in plain and printed lines alike. With lines of 2 and 1 and
  // one piece more, 4 are wanted, so a stock of 3 refuses.
  const wanted = cart.lines
    .filter((line) => line.variantId === variantId)
    .reduce((sum, { quantity }) => sum + quantity, more);
  if (wanted > left) throw refuse(context.say(left === 0 ? SOLD_OUT : onlyLeft(left)));
}

function changeQuantity(context: Context, { variant, quantity, customizationSessionId }: UpdateProductQuantityInput) {
  const cart = filledCart(context);
  // A size can stand on several lines, so the print's session id must match too. A missing or
  // empty id means the line without a print.
  const isMeant = (line: CartLine) =>
    line.variantId === variant && (line.customization?.sessionId ?? null) === (customizationSessionId || null);
  const line = cart.lines.find(isMeant);
  if (!line) throw refuse(context.say(GONE));
  // Only growth is checked, and only by the difference: going from 2 to 5 asks for 3 more, as
  // `checkStock` counts the 2 itself. Lowering a quantity works even when the stock has run short.
  if (quantity > line.quantity) checkStock(context, cart, variant, quantity - line.quantity);
  // Zero or less takes the line out. The comparison is by object, so other lines of the same size
  // stay.
  if (quantity > 0) line.quantity = quantity;
  else cart.lines = cart.lines.filter((candidate) => candidate !== line);
  return cartAnswer(context);
}

const VOUCHERS = {
  unknown: text('We don’t know this code', 'Tento kód neznáme', 'Diesen Code kennen wir nicht', 'Tento kód nepoznáme'),
  expired: text(
    'This code has expired',
    'Platnost kódu vypršela',
    'Dieser Code ist abgelaufen',
    'Platnosť kódu vypršala',
  ),
  used: text(
    'This code is in use already',
    'Tento kód už používáte',
    'Dieser Code gilt schon',
    'Tento kód už používate',
  ),
  members: text(
    'Sign in to use this code',
    'Pro tento kód se přihlaste',
    'Melde dich für diesen Code an',
    'Pre tento kód sa prihláste',
  ),
  small: text(
    'Your cart is too small for this code',
    'Na tento kód je košík příliš malý',
    'Für diesen Code ist der Warenkorb zu klein',
    'Na tento kód je košík príliš malý',
  ),
  nothing: text(
    'Nothing in your cart takes this code',
    'Na nic v košíku se tento kód nevztahuje',
    'Der Code gilt für nichts im Warenkorb',
    'Na nič v košíku sa tento kód nevzťahuje',
  ),
};

/**
 * Returns the first objection that applies, or undefined if the code may be used. The order
 * decides the message: a guest with a small cart is asked to sign in before hearing about the
 * amount. A code already in the cart is reported last.
 */
function objectionTo(context: Context, cart: Cart, voucher: SampleVoucher | undefined) {
  if (!voucher) return VOUCHERS.unknown;
  if (voucher.hasExpired) return VOUCHERS.expired;
  if (voucher.isForMembers && !context.customer) return VOUCHERS.members;
  // Measured against the products' total alone, not the whole sum to pay.
  if (!isEnoughFor(context, voucher, totalsOf(context, cart).products)) return VOUCHERS.small;
  if (reducible(context, cart.lines, voucher) === 0) return VOUCHERS.nothing;
  return cart.vouchers.includes(voucher.code) ? VOUCHERS.used : undefined;
}

function addVoucher(context: Context, code: string) {
  const cart = filledCart(context);
  const voucher = findVoucher(code);
  const objection = objectionTo(context, cart, voucher);
  // The message is also tied to the field `code`, so that the form can show it at the input.
  if (objection) {
    const message = context.say(objection);
    throw refuse(message, 'VOUCHER_REFUSED', [{ name: 'code', message }]);
  }
  // An unknown code was refused above; the test is here for the type checker. The voucher's own
  // spelling is stored, not what was typed.
  if (voucher) cart.vouchers.push(voucher.code);
  return cartAnswer(context);
}

/** A country with a shop of its own: the app offers to move there and to take the cart along. */
function changeCountry(context: Context, isoCode: string) {
  const cart = cartOf(context);
  const { shop: here } = context;
  const country = here.deliveryCountries.find((candidate) => candidate.isoCode === isoCode);
  if (!country) throw refuse(context.say(NOT_OFFERED));
  const shop = country.shop ? findShop(country.shop) : undefined;
  // The redirect travels as an error, and the cart keeps its country. The cart's id and token go
  // along because `cloneCart` needs both to find the cart from the other shop.
  if (shop)
    throw refuse(countryName(here, isoCode), 'SHOP_REDIRECT', undefined, {
      cart: { id: cart.id, token: cart.token },
      redirect: { shopId: shopRecord(context, shop), title: shop.countryName },
    });
  // Choosing the same country again keeps the addresses; only a real change clears them.
  if (cart.country !== isoCode) {
    cart.country = isoCode;
    cart.deliveryAddress = null;
    cart.billingAddress = null;
  }
  // Comes after the new country is set, so that the carrier and payment are judged by it.
  keepOffered(context, cart);
  return checkoutAnswer(context);
}

/**
 * Without a wanted carrier the choice is cleared. A pickup point must belong to the network of the
 * chosen carrier, and all refusals come before the cart is touched.
 */
function changeCarrier(context: Context, { carrier: wanted, pickupPoint }: ChangeCarrierInput) {
  const cart = filledCart(context);
  const carrier = findCarrier(context, cart, wanted);
  const isKnown = !pickupPoint || findPickupPoint(context.shop, pickupPoint)?.pickupPointCarrier === carrier?.network;
  if ((wanted && !carrier) || !isKnown) throw refuse(context.say(NOT_OFFERED));
  if (carrier?.isBusy) throw refuse(context.say(BUSY));
  // Must be read before the carrier changes below, as the later test compares the old way of
  // delivery with the new one.
  const wasCollected = isCollected(context, cart);
  cart.carrierId = carrier?.id ?? null;
  cart.pickupPointId = pickupPoint ?? null;
  // The address of a pickup point is of no use at another one, nor at the door.
  if (carrier && (wasCollected || isCollected(context, cart))) cart.deliveryAddress = null;
  return checkoutAnswer(context);
}

function cloneCart(context: Context, id: string, token: string) {
  // Both id and token must match, so knowing the id alone doesn't open somebody's cart.
  const source = [...context.world.carts.values()].find((cart) => cart.id === id && cart.token === token);
  if (!source) return { result: 'FAILED' };
  const cart = cartOf(context);
  // Lines are taken whole or not at all: a line of 3 is left behind when only 2 pieces remain. The
  // source cart isn't changed.
  const lines = source.lines.filter(({ variantId, quantity }) => {
    const variant = findVariant(variantId)?.variant;
    return variant && piecesLeft(context.world, variant) >= quantity;
  });
  // When the source is already the current cart, adding its lines would double them.
  if (cart !== source) addLines(cart, lines);
  // Tested before the comparison below, where an empty source would count 0 of 0 lines as ALL.
  if (lines.length === 0) return { result: 'NOTHING' };
  return { result: lines.length === source.lines.length ? 'ALL' : 'PARTIAL' };
}

function changeService(context: Context, id: string, isWanted: boolean) {
  const cart = filledCart(context);
  if (!services.some((service) => service.id === id)) throw refuse(context.say(NOT_OFFERED));
  if (isWanted && id === GIFT_WRAPPING && hasPrint(cart)) throw refuse(context.say(NO_WRAPPING));
  // Takes the service out before adding it, so asking twice leaves it in the cart once. Removing
  // one that isn't there changes nothing.
  cart.services = cart.services.filter((service) => service !== id);
  if (isWanted) cart.services.push(id);
  return checkoutAnswer(context);
}

export const cart: Resolvers = {
  Query: { cart: (_, __, context) => cartAnswer(context).cart },
  Mutation: { CartOps: () => ({}) },
  CartOps: {
    addProduct: (_, input: { variant: string; customizationFields?: CustomizationFieldInput[] | null }, context) => {
      const cart = cartOf(context);
      const customization = readCustomization(context, cart, input.variant, input.customizationFields ?? []);
      // Runs after the print has been read and before the line is added, so a refusal of either
      // kind leaves the cart as it was.
      checkStock(context, cart, input.variant, 1);
      addLines(cart, [{ variantId: input.variant, quantity: 1, customization }]);
      return cartAnswer(context);
    },
    updateProductQuantity: (_, { input }: { input: UpdateProductQuantityInput }, context) =>
      changeQuantity(context, input),
    addVoucher: (_, { input }: { input: VoucherInput }, context) => addVoucher(context, input.code),
    removeVoucher: (_, { input }: { input: VoucherInput }, context) => {
      const cart = filledCart(context);
      // The typed code is put in capitals before it is compared, so `abc` takes out `ABC`. A code
      // that isn't in the cart is passed over.
      cart.vouchers = cart.vouchers.filter((code) => code !== input.code.toUpperCase());
      return cartAnswer(context);
    },
    addAdditionalService: (_, { additionalService }: { additionalService: string }, context) =>
      changeService(context, additionalService, true),
    removeAdditionalService: (_, { additionalService }: { additionalService: string }, context) =>
      changeService(context, additionalService, false),
    changeCountry: (_, { input }: { input: ChangeCountryInput }, context) => changeCountry(context, input.country),
    changeCarrier: (_, { input }: { input: ChangeCarrierInput }, context) => changeCarrier(context, input),
    changePayment: (_, { input }: { input: ChangePaymentInput }, context) => {
      const cart = filledCart(context);
      const payment = findPayment(context, cart, input.payment);
      // An empty choice clears the payment; only one that is named but not offered is refused.
      if (input.payment && !payment) throw refuse(context.say(NOT_OFFERED));
      cart.paymentId = payment?.id ?? null;
      return checkoutAnswer(context);
    },
    clone: (_, { id, token }: { id: string; token: string }, context) => cloneCart(context, id, token),
  },
};
