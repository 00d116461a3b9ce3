/*
 * Describes the customer in the context: the account with its addresses, club standing and lists,
 * and separately a summary of the orders. Both records are null under the same condition, a guest
 * or a hidden account, so neither gives away what the other holds back. Addresses go through
 * addressRecord, which the cart uses too, and the club's euro amounts go through fromEuros.
 */
import type { AddressDataFragment, CustomerDataFragment, CustomerEcommerceDataFragment } from 'core-api';

import type { Context } from '../context';
import { CLUB_VOUCHER } from '../data/club';
import { DAY } from '../time';
import type { Customer } from '../world/accounts';
import { type Address, addressesOf } from '../world/addresses';
import { ordersOf, stateOf } from '../world/orders';
import { countryName } from './country';
import { listRecords } from './list';
import { money, moneyInCrowns } from './money';

/**
 * Both ids carry the same value. A state has no name of its own here, so its code is used as the
 * name as well; an address without a state gets null.
 */
export const addressRecord = ({ shop }: Context, address: Address): AddressDataFragment => ({
  id: address.id,
  originId: address.id,
  alias: address.alias,
  company: address.company ?? null,
  firstName: address.firstName,
  lastName: address.lastName,
  street: address.street,
  streetNumber: address.streetNumber,
  city: address.city,
  postcode: address.postcode,
  phone: address.phone,
  note: null,
  country: {
    isoCode: address.countryIsoCode,
    name: countryName(shop, address.countryIsoCode),
    customFees: false,
  },
  state: address.stateIsoCode ? { isoCode: address.stateIsoCode, name: address.stateIsoCode } : null,
});

/**
 * Converts at the shop's rate before money sees the amount: 20 euros at 25 per euro become 500.
 */
export const fromEuros = ({ shop }: Context, euros: number) => money(euros * shop.currency.perEuro, shop);

/**
 * Customers outside the club get null rather than an empty score. Any vipUntil makes the status
 * VIP; the date isn't compared with today.
 */
function loyaltyRecord(context: Context, { club }: Customer): CustomerDataFragment['loyalty'] {
  if (!club) return null;
  return {
    score: fromEuros(context, club.spentEuros),
    status: club.vipUntil ? 'VIP' : 'REGISTERED',
    vipExpiration: club.vipUntil,
  };
}

/**
 * A quarter day on top of 365 spreads the leap days evenly. It is measured in milliseconds, like
 * the clock it is compared with.
 */
const YEAR = 365.25 * DAY;
/**
 * Rounds down, so 30.9 years count as 30.
 */
const yearsSince = (day: string) => Math.floor((Date.now() - Date.parse(day)) / YEAR);

/** Null for a guest, and for an account that the shop doesn't show. */
export function customerRecord(context: Context): CustomerDataFragment | null {
  const { customer, origin } = context;
  if (!customer || customer.isHidden) return null;
  return {
    id: customer.id,
    email: customer.email,
    firstName: customer.firstName ?? null,
    lastName: customer.lastName ?? null,
    nickName: customer.firstName ?? null,
    phone: customer.phone ?? null,
    gender: customer.gender ?? null,
    age: customer.birthdate ? yearsSince(customer.birthdate) : null,
    picture: customer.firstName ? `${origin}/img/icon/face.svg` : null,
    registered: customer.registeredAt,
    addresses: addressesOf(context).map((address) => addressRecord(context, address)),
    sizes: customer.sizes,
    brands: customer.brands,
    externalLogins: customer.externalLogins.map(({ type }) => ({ type })),
    loyalty: loyaltyRecord(context, customer),
    loyaltyVouchers: customer.club
      ? [
          {
            code: CLUB_VOUCHER.code,
            minimalPrice: fromEuros(context, CLUB_VOUCHER.fromEuros),
            reductionAmount: fromEuros(context, CLUB_VOUCHER.euros),
          },
        ]
      : [],
    customerLists: listRecords(context),
  };
}

/** What the customer has bought in this country shop. */
export function ecommerceRecord(context: Context): CustomerEcommerceDataFragment | null {
  const { customer, shop, house } = context;
  if (!customer || customer.isHidden) return null;
  // Cancelled orders go before anything is counted. A customer whose orders were all cancelled has
  // no last order and stays a MEMBER, not a MEMBER_BUYER.
  const orders = ordersOf(context).filter((order) => stateOf(order).type !== 'CANCELED');
  // Sums the totals of orders made strictly after the given time in milliseconds; reduce starts at
  // 0, so no orders give 0.
  const revenueSince = (time: number) =>
    orders.filter(({ createdAt }) => createdAt > time).reduce((sum, { totals }) => sum + totals.total, 0);
  // Time 0 is the start of 1970, which takes in the whole order history.
  const [revenue, lastYear] = [revenueSince(0), revenueSince(Date.now() - YEAR)];
  // Takes the first order for the latest, so this depends on ordersOf listing the newest first.
  const [last] = orders;
  const [address] = addressesOf(context);
  return {
    revenue: money(revenue, shop).amount,
    revenueCzk: moneyInCrowns(revenue, shop).amount,
    revenueLastYear: money(lastYear, shop).amount,
    revenueLastYearCzk: moneyInCrowns(lastYear, shop).amount,
    orders: orders.length,
    ordersSuccessful: orders.filter((order) => ['DELIVERED', 'PICKED_UP'].includes(stateOf(order).type)).length,
    lastOrder: last ? new Date(last.createdAt).toISOString() : null,
    lastOrderSite: last ? `${house}-${shop.code}` : null,
    activeVouchers: customer.club ? 1 : 0,
    customerType: last ? 'MEMBER_BUYER' : 'MEMBER',
    address: address ? addressRecord(context, address) : null,
  };
}
