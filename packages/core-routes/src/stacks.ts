/** Where a sign-in that interrupted an action leads afterwards. */
export enum AuthRedirectType {
  STOCK_ALERT = 0,
  SAVE_MY_SIZES = 1,
  SAVE_MY_BRANDS = 2,
  HOME = 3,
}

/** The tab stack, or the part of it, that a screen was opened in. Travels with screens as their `stack` parameter. */
export const STACK_NAMES = [
  'Home',
  'HomeSearch',
  'Shopping',
  'ShoppingSearch',
  'Cart',
  'WishlistList',
  'Profile',
  'Outfits',
] as const;

export type StackName = (typeof STACK_NAMES)[number];

export const isStackName = (value: unknown): value is StackName => STACK_NAMES.includes(value as StackName);
