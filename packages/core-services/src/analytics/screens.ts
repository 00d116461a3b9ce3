import { config, type RouteName, Routes } from 'core-routes';

import { findValueByKey } from './findValueByKey';

export const ANALYTICS_SCREEN_TYPE = {
  brand: 'brand',
  brands: 'brands',
  cart: 'cart',
  category: 'category',
  change_shop: 'change_shop',
  checkout: 'checkout',
  confirm: 'confirm',
  contact: 'contact',
  customer_lists: 'customer_lists',
  customer_lists_detail: 'customer_lists_detail',
  customer_lists_selection: 'customer_lists_selection',
  gallery: 'gallery',
  gift_guide: 'gift_guide',
  homepage: 'homepage',
  navigation: 'navigation',
  notification: 'notification',
  onboarding: 'onboarding',
  onboarding_countries: 'onboarding_countries',
  onboarding_retry: 'onboarding_retry',
  other: 'other',
  outfit_detail: 'outfit_detail',
  outfit_listing: 'outfit_listing',
  product: 'product',
  product_gallery: 'product_gallery',
  purchase: 'purchase',
  releases_detail: 'releases_detail',
  releases_listing: 'releases_listing',
  releases_registration: 'releases_registration',
  releases_select_size: 'releases_select_size',
  releases_shipping_address: 'releases_shipping_address',
  releases_thankyou: 'releases_thankyou',
  scratch_card: 'scratch_card',
  search: 'search',
  search_result: 'search_result',
  section: 'section',
  size_tables: 'size_tables',
  user: 'user',
  user_profile: 'user_profile',
  web_view: 'web_view',
} as const;

type ScreenType = keyof typeof ANALYTICS_SCREEN_TYPE;

const ROUTES_OF_TYPE: Partial<Record<ScreenType, RouteName[]>> = {
  homepage: [Routes.TROVANA, Routes.HOME],
  navigation: [Routes.SHOPPING, Routes.SHOPPING_NAVIGATION],
  category: [Routes.SHOPPING_LISTING_CATEGORY, Routes.TROVANA_LISTING_CATEGORY],
  brand: [Routes.SHOPPING_LISTING_BRAND, Routes.TROVANA_LISTING_BRAND],
  brands: [Routes.TROVANA_MANUFACTURERS],
  product: [
    Routes.SHOPPING_PRODUCT_DETAIL,
    Routes.CART_PRODUCT_DETAIL,
    Routes.WISHLIST_LIST_PRODUCT_DETAIL,
    Routes.TROVANA_PRODUCT_DETAIL,
  ],
  product_gallery: [Routes.GALLERY],
  size_tables: [Routes.SIZE_GUIDE],
  search: [Routes.SHOPPING_SEARCH, Routes.TROVANA_SEARCH],
  search_result: [Routes.SHOPPING_SEARCH_RESULT, Routes.TROVANA_SEARCH_RESULT],
  cart: [Routes.MY_CART, Routes.MY_CART_DETAIL],
  checkout: [
    Routes.CART_ORDER,
    Routes.CART_ORDER_DELIVERY_AND_PAYMENT,
    Routes.CART_ORDER_PICKUP_POINTS,
    Routes.CART_ORDER_SHIPPING_INFORMATION,
    Routes.CART_ORDER_PAYMENTS,
    Routes.SHIPPING_AND_PAYMENT,
    Routes.DELIVERY_DATA,
  ],
  confirm: [Routes.CART_ORDER_SUMMARY, Routes.CART_YOUR_ORDER, Routes.ORDER_SUMMARY],
  purchase: [Routes.CART_ORDER_THANK_YOU, Routes.THANK_YOU, Routes.CART_COUNTRY_SELECT],
  customer_lists: [Routes.WISHLIST, Routes.WISHLIST_LIST],
  customer_lists_detail: [Routes.WISHLIST_LIST_DETAIL],
  user_profile: [Routes.PROFILE],
  user: [Routes.ACCOUNT],
  change_shop: [Routes.CHANGE_SHOP],
  onboarding: [Routes.WELCOME, Routes.NOTIFICATIONS],
  onboarding_countries: [Routes.WELCOME_COUNTRIES],
  onboarding_retry: [Routes.NOTIFICATIONS_REMINDER],
  gift_guide: [Routes.TROVANA_GIFT_GUIDE],
  outfit_detail: [
    Routes.TROVANA_OUTFIT_DETAIL,
    Routes.SHOPPING_OUTFIT_DETAIL,
    Routes.WISHLIST_OUTFIT_DETAIL,
    Routes.CART_OUTFIT_DETAIL,
  ],
  outfit_listing: [Routes.TROVANA_LISTING_OUTFITS],
  scratch_card: [Routes.CHRISTMAS_SCRATCH_CARD],
  releases_listing: [Routes.RELEASES],
  releases_detail: [Routes.RELEASE_DETAIL],
  releases_registration: [Routes.RELEASE_REGISTRATION],
  releases_select_size: [Routes.RELEASE_SELECT_SIZE],
  releases_shipping_address: [Routes.RELEASE_SHIPPING_ADDRESS],
  releases_thankyou: [Routes.RELEASE_REGISTRATION_SUCCESS],
  web_view: [Routes.WEB],
  other: [
    Routes.ENTRANCE,
    Routes.BOTTOM_TAB,
    Routes.WEB_CART,
    Routes.TROVANA_INSPIRATION,
    Routes.TROVANA_WISHLIST_DETAIL,
    Routes.FILTER,
    Routes.FILTER_PRODUCTS,
    Routes.FILTER_COLLECTIONS,
    Routes.FILTER_PRICE,
    Routes.FILTER_ITEMS,
    Routes.FILTER_SIZE,
    Routes.FILTER_SIZE_FOOTWEAR,
    Routes.FILTER_SIZE_CATEGORIES,
    Routes.FILTER_SORT_BY,
    Routes.AUTH,
    Routes.PROFILE_CREATED,
    Routes.PROFILE_VERIFIED,
  ],
};

/** The link path of a screen; a navigator has none of its own. */
function findScreenUrl(route: RouteName) {
  const entry = findValueByKey(config, route);
  if (typeof entry === 'string') return entry;
  if (typeof entry !== 'object' || entry === null || !('path' in entry)) return null;
  return typeof entry.path === 'string' ? entry.path : null;
}

/** What analytics calls the screen of each route. Screens that are not reported by a type of their own have no row. */
export const analyticsScreensMap: Partial<Record<string, { screenType: ScreenType; screenUrl: string | null }>> =
  Object.fromEntries(
    (Object.keys(ROUTES_OF_TYPE) as ScreenType[]).flatMap((screenType) =>
      (ROUTES_OF_TYPE[screenType] ?? []).map((route) => [route, { screenType, screenUrl: findScreenUrl(route) }]),
    ),
  );

export const promotionNames = {
  giftGuide: 'gift guide',
  homepageBestSellers: 'homepage / best sellers',
  homepageBrands: 'homepage / brands',
  homepageDiscountedForYou: 'homepage / discounted for you',
  homepageFirstBanners: 'homepage / first banners',
  homepageFirstCarousel: 'homepage / first carousel',
  homepageGiftGuide: 'homepage / gift guide',
  homepageInspiration: 'homepage / inspiration',
  homepageLastSeenProducts: 'homepage / recently viewed',
  homepageNews: 'homepage / news',
  homepagePersonalPickups: 'homepage / personal pickups',
  homepageReleases: 'homepage / releases',
  homepageScratchCard: 'homepage / scratch card',
  homepageShopTheLookCarousel: 'homepage / shop the look carousel',
  homepageTrending: 'homepage / trending',
  productDetailBanner: 'product detail / banner',
  productDetailBundle: 'product detail / bundle',
} as const;

export const VIP = 'vip';
export const STANDARD = 'standard';
