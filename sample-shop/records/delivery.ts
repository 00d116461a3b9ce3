/*
 * Builds the records for the delivery and payment step: countries, carriers, payments and extra
 * services, each with its price in the shop's currency. checkoutRecord gathers everything on offer
 * for a cart, while the cart's own record reuses the single builders for what has been chosen.
 * What is offered and what it costs is decided in the cart modules.
 */
import type {
  AdditionalServiceDataFragment,
  CarrierDataFragment,
  CheckoutDataFragment,
  CountryDataFragment,
  PaymentDataFragment,
} from 'core-api';

import { countryOf, offeredCarriers, offeredPayments } from '../cart/offer';
import { carrierPrice, paymentPrice, servicePrice, totalsOf } from '../cart/totals';
import type { Context } from '../context';
import { type SampleCarrier, type SamplePayment, services } from '../data/delivery';
import { storeOf } from '../data/stores';
import { text } from '../data/text';
import { DAY } from '../time';
import type { Cart } from '../world/carts';
import { countryName } from './country';
import { money } from './money';

const ARRIVES = text('Arrives', 'Doručení', 'Kommt', 'Doručenie');
const CUSTOMS = text('plus customs duty', 'plus clo', 'zuzüglich Zoll', 'plus clo');

/**
 * On a Thursday, 3 days lead to Sunday, which moves on to Monday. The Sunday test and the
 * formatter both use the runtime's local time zone, so they agree on which day it is; changing one
 * alone could announce a Sunday.
 */
function arrival({ shop, say }: Context, days: number) {
  const date = new Date(Date.now() + days * DAY);
  // Nobody delivers on Sundays.
  if (date.getDay() === 0) date.setDate(date.getDate() + 1);
  // Plain "en" writes American dates.
  const locale = shop.language === 'en' && shop.code !== 'en-us' ? 'en-GB' : shop.language;
  // Leaves out the year, as the parts listed here are the only ones written.
  const day = new Intl.DateTimeFormat(locale, { weekday: 'long', day: 'numeric', month: 'numeric' });
  return `${say(ARRIVES)} ${day.format(date)}`;
}

/**
 * A country that the shop doesn't deliver to still gets a record, with its name but without
 * customs fees or their message.
 */
export function countryRecord({ shop, say }: Context, isoCode: string): CountryDataFragment {
  const country = shop.deliveryCountries.find((candidate) => candidate.isoCode === isoCode);
  const name = countryName(shop, isoCode);
  return {
    isoCode,
    name,
    customFees: country?.customFees ?? false,
    customFeesMessage: country?.customFees
      ? say(
          text(
            `${name}: the customs office may ask you for a fee when the parcel arrives.`,
            `${name}: celní úřad může při doručení chtít poplatek.`,
            `${name}: Der Zoll kann bei der Zustellung eine Gebühr verlangen.`,
            `${name}: colný úrad môže pri doručení žiadať poplatok.`,
          ),
        )
      : null,
  };
}

/**
 * The price is an argument because the callers differ: the cart passes the delivery price from its
 * totals, the checkout a price worked out for each carrier. The country matters only for taxInfo,
 * which follows the same customFees flag as the country's own record.
 */
export function carrierRecord(context: Context, carrier: SampleCarrier, price: number, country: string) {
  const { origin, shop, house, say } = context;
  const record: CarrierDataFragment = {
    id: carrier.id,
    name: say(carrier.name),
    icon: carrier.icon && `${origin}/img/icon/${carrier.icon}.svg`,
    priceMoney: money(price, shop),
    deliveryDate: arrival(context, carrier.days),
    pickupPointCarrier: carrier.network ?? null,
    store: carrier.isStore ? storeOf(shop, house) : null,
    taxInfo: countryRecord(context, country).customFees ? say(CUSTOMS) : null,
  };
  return record;
}

/**
 * Unlike a carrier's, a payment's price depends on nothing but the shop and the payment's id, so
 * it is looked up here.
 */
export const paymentRecord = ({ origin, shop, say }: Context, payment: SamplePayment): PaymentDataFragment => ({
  id: payment.id,
  title: say(payment.title),
  description: say(payment.description),
  icon: `${origin}/img/icon/${payment.icon}.svg`,
  type: payment.type,
  priceMoney: money(paymentPrice(shop, payment.id), shop),
  paymentDetails: null,
});

/**
 * Lists every service, chosen or not; the ids in chosen only set inCart.
 */
export const serviceRecords = ({ shop, say }: Context, chosen: string[]): AdditionalServiceDataFragment[] =>
  services.map(({ id, type, name, description }) => ({
    id,
    type: { id: type.toLowerCase(), name: type },
    name: say(name),
    description: say(description),
    price: money(servicePrice(shop, id), shop),
    inCart: chosen.includes(id),
  }));

export function checkoutRecord(context: Context, cart: Cart): CheckoutDataFragment {
  // Carrier prices depend on the value of the goods, so it is worked out once and shared by all
  // the carriers.
  const { goods } = totalsOf(context, cart);
  const country = countryOf(context, cart);
  return {
    carriers: offeredCarriers(context, cart).map((carrier) =>
      carrierRecord(context, carrier, carrierPrice(context, carrier.id, goods), country),
    ),
    payments: offeredPayments(context, cart).map((payment) => paymentRecord(context, payment)),
    countries: context.shop.deliveryCountries.map(({ isoCode }) => countryRecord(context, isoCode)),
    additionalServices: serviceRecords(context, cart.services),
  };
}
