/*
 * Maps a customer and their order statistics to the user properties of analytics. The two sources
 * are independent, so either may be missing and its properties become null. The club is the
 * exception and always has a value.
 */
import {
  type CustomerDataFragment,
  type CustomerEcommerceDataFragment,
  ExternalLoginService,
  LoyaltyStatus,
} from 'core-api';
import { STANDARD, VIP } from 'core-services';

/**
 * Numbers are sent as text: 0 becomes '0' and 10.5 becomes '10.5', so a customer with no orders
 * differs from an unknown count.
 */
const toText = (value: number | null | undefined) => value?.toString() ?? null;

export function customerToUserProperties(
  customer?: CustomerDataFragment | null,
  ecommerce?: CustomerEcommerceDataFragment | null,
) {
  // Only the first address is used, and an empty list leaves the address properties null.
  const address = customer?.addresses?.[0];
  // Any status but VIP counts as standard, even when there is no customer.
  return {
    user_address_city: address?.city ?? null,
    user_address_country_iso: address?.country?.isoCode ?? null,
    user_address_state: address?.state?.name ?? null,
    user_address_zip: address?.postcode ?? null,
    user_age: toText(customer?.age),
    user_created: customer?.registered ?? null,
    user_club: customer?.loyalty?.status === LoyaltyStatus.Vip ? VIP : STANDARD,
    user_gender: customer?.gender ?? null,
    user_gender_pref_app: customer?.gender ?? null,
    user_id: customer?.id ?? null,
    user_last_order: ecommerce?.lastOrder ?? null,
    user_last_order_site: ecommerce?.lastOrderSite ?? null,
    user_orders: toText(ecommerce?.orders),
    user_orders_successful: toText(ecommerce?.ordersSuccessful),
    user_revenue_czk: toText(ecommerce?.revenueCzk),
    user_revenue_local: toText(ecommerce?.revenue),
    user_revenues_ly_czk: toText(ecommerce?.revenueLastYearCzk),
    user_type: ecommerce?.customerType ?? null,
  };
}

/** How analytics names a social account that signs in. */
export const loginMethodMapper = {
  [ExternalLoginService.Facebook]: 'Facebook',
  [ExternalLoginService.Google]: 'Google',
  [ExternalLoginService.Apple]: 'Apple',
} as const;
