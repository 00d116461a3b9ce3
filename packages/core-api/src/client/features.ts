import type { Feature } from '../contract/generated';

/** What the app can tell a shop that it is able to show. */
export const MobileAppFeature = {
  NEW_CART: 'NEW_CART',
  UA_SHOPS: 'UA_SHOPS',
  ALL_MENU: 'ALL_MENU',
  NEW_PAYMENT_FLOW: 'NEW_PAYMENT_FLOW',
  MY_ORDERS: 'MY_ORDERS',
  GIFT_GUIDE: 'GIFT_GUIDE',
  CART_WARNINGS: 'CART_WARNINGS',
  FIRST_EXPANSION: 'FIRST_EXPANSION',
  SECOND_EXPANSION: 'SECOND_EXPANSION',
  THIRD_EXPANSION: 'THIRD_EXPANSION',
  CART_GIFTS: 'CART_GIFTS',
  LOYALTY_SCREENS: 'LOYALTY_SCREENS',
  REGISTRATION_REQUIRED: 'REGISTRATION_REQUIRED',
} as const;
export type MobileAppFeature = keyof typeof MobileAppFeature;

/** What this version announces with every request. */
export const features: MobileAppFeature[] = [
  MobileAppFeature.UA_SHOPS,
  MobileAppFeature.NEW_PAYMENT_FLOW,
  MobileAppFeature.NEW_CART,
  MobileAppFeature.MY_ORDERS,
  MobileAppFeature.GIFT_GUIDE,
  MobileAppFeature.ALL_MENU,
  MobileAppFeature.CART_WARNINGS,
  MobileAppFeature.FIRST_EXPANSION,
  MobileAppFeature.SECOND_EXPANSION,
  MobileAppFeature.CART_GIFTS,
  MobileAppFeature.LOYALTY_SCREENS,
  MobileAppFeature.REGISTRATION_REQUIRED,
];

/** Whether the shop has switched these features on, by its `activeFeatures`. Off until they are loaded. */
export const hasActiveFeature = (required: Feature[], active: string[] | null | undefined) =>
  required.every((feature) => active?.includes(feature));
