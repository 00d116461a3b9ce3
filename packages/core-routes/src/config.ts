/*
 * Serves two directions: React Navigation matches a link's path against these patterns and fills a
 * route's parameters from the ":" places, while `paths.ts` looks a route up by name to write its
 * address. The tabs' tables come first and are then set under their navigators in one tree. The
 * lookup by name goes depth first and stops at the first pattern it finds, so a route listed twice
 * would be written with the earlier one.
 */
import { Routes } from './routes';

/** The navigation decodes a segment once by itself; a page address that was encoded twice still arrives readable. */
function readPageAddress(url: string) {
  // An address that is readable already stays as it is: decoding it again would turn a "%26"
  // inside its query into "&" and split the value.
  if (/^https?:/i.test(url) && url.includes('://')) return url;
  try {
    // Text such as "https%3A%2F%2F…" has no "://" yet and needs this second round.
    return decodeURIComponent(url);
  } catch {
    // A stray percent sign, as in "50%", makes the decoding throw. The text then goes on
    // unchanged, and `paths.ts` still checks whether it is a web address.
    return url;
  }
}

/** Parameters of links are texts: "false" must not count as true. */
const isTrue = (text: string) => text === 'true';

/**
 * The optional places stand last because an address can leave out places only at its end. With the
 * title "Shoes", the stack "Home", no brand and the category 5, `fillPlaces` ends the path after
 * "Home" and adds "?categoryId=5".
 */
const FILTERED_LISTING = ':title/:stack/:brandId?/:categoryId?/:query?';

/**
 * The place must be called `stack`, since `withRewrites` compares that parameter with the path's
 * last part. "category/5" matches nothing here until "Home" is appended, and then opens the
 * category's listing.
 */
const home = {
  [Routes.TROVANA]: 'home',
  [Routes.TROVANA_LISTING_CATEGORY]: 'category/:categoryId/:stack',
  [Routes.TROVANA_LISTING_BRAND]: 'brand/:brandId/:stack',
  [Routes.TROVANA_PRODUCT_DETAIL]: 'product/detail/:productId/:stack',
  [Routes.TROVANA_SEARCH]: 'home/search/:stack',
  [Routes.TROVANA_SEARCH_RESULT]: 'home/search/result/:query/:stack',
  [Routes.TROVANA_INSPIRATION]: 'home/inspiration',
  [Routes.TROVANA_GIFT_GUIDE]: 'home/gift-guide/:eventName',
  [Routes.TROVANA_WISHLIST_DETAIL]: 'home/inspiration/detail/:uuid/:stack',
  [Routes.TROVANA_OUTFIT_DETAIL]: 'outfit/detail/:id',
  [Routes.TROVANA_LISTING_OUTFITS]: 'outfit/listing/:stack',
  [Routes.TROVANA_MANUFACTURERS]: 'brands',
  [Routes.TRENDING]: 'trending/:placeSlug/:groupSlug',
};

/**
 * The leading "shopping" has to agree with the prefix in `STACK_PATHS`. An outfit's pattern has no
 * stack: "shopping/outfit/detail/7/Shopping" matches only once `withRewrites` has dropped the last
 * part.
 */
const shopping = {
  [Routes.SHOPPING_NAVIGATION]: 'shopping',
  [Routes.SHOPPING_LISTING_CATEGORY]: 'shopping/category/:categoryId/:stack',
  [Routes.SHOPPING_LISTING_BRAND]: 'shopping/brand/:brandId/:stack',
  [Routes.SHOPPING_PRODUCT_DETAIL]: 'shopping/product/detail/:productId/:stack',
  [Routes.SHOPPING_SEARCH]: 'shopping/search/:stack',
  [Routes.SHOPPING_SEARCH_RESULT]: 'shopping/search/result/:query/:stack',
  [Routes.SHOPPING_OUTFIT_DETAIL]: 'shopping/outfit/detail/:id',
};

/**
 * There are no listings here, so "wishlist/category/5/WishlistList" loses both its prefix and its
 * stack and opens as "category/5/Home" in the Home tab.
 */
const wishlist = {
  [Routes.WISHLIST_LIST]: 'wishlist',
  [Routes.WISHLIST_LIST_DETAIL]: 'wishlist/detail/:uuid',
  [Routes.WISHLIST_LIST_PRODUCT_DETAIL]: 'wishlist/product/detail/:productId/:stack',
  [Routes.WISHLIST_OUTFIT_DETAIL]: 'wishlist/outfit/detail/:id',
};

/**
 * "cart" also begins paths of screens outside this tab, such as "cart/your-order", so a new
 * pattern must differ from those too.
 */
const cart = {
  [Routes.MY_CART_DETAIL]: 'cart',
  [Routes.CART_PRODUCT_DETAIL]: 'cart/product/detail/:productId/:stack',
  [Routes.CART_OUTFIT_DETAIL]: 'cart/outfit/detail/:id',
};

/**
 * Names of places matter beyond matching: `url` and names that `isSecretName` knows are kept out
 * of the address bar. An optional one is just dropped, so the payments screen shows
 * "/cart/order/payments", while "web/:url" falls back to "/". An `initialRouteName` puts that
 * screen beneath a linked one, so there is something to go back to. "*" takes what nothing else
 * matches, which `withRewrites` counts as not found.
 */
const screens = {
  [Routes.RELEASES]: 'releases',
  [Routes.RELEASE_DETAIL]: 'release/detail/:releaseId',
  [Routes.RELEASE_REGISTRATION]: 'release/registration/:releaseId',
  [Routes.RELEASE_SELECT_SIZE]: 'release/size/:releaseId',
  [Routes.RELEASE_SHIPPING_ADDRESS]: 'release/shipping/:releaseId',
  [Routes.RELEASE_REGISTRATION_SUCCESS]: 'release/success',
  [Routes.TIPS_FOR_GIFTS]: 'gifts',
  [Routes.REVIEWS]: 'product/reviews/:productId',
  [Routes.WEB]: { path: 'web/:url', parse: { url: readPageAddress } },
  [Routes.WEB_CART]: 'web/cart/:url',
  [Routes.THANK_YOU]: 'thank-you/:orderId/:secureKey',
  [Routes.PROFILE_CREATED]: 'profile/created',
  [Routes.PROFILE_VERIFIED]: 'profile/verified',
  [Routes.SIZE_GUIDE]: 'product/size/guide/:productId',
  [Routes.CHANGE_SHOP]: 'shop/change',
  [Routes.GALLERY]: 'product/gallery/:productId',
  [Routes.CHRISTMAS_SCRATCH_CARD]: 'christmas/scratch-card',
  [Routes.CART_ORDER_PICKUP_POINTS]: 'cart/pickup-points/:carrierId',
  [Routes.CART_YOUR_ORDER]: 'cart/your-order',
  [Routes.CART_COUNTRY_SELECT]: {
    path: 'cart/country-select/:shouldResetNavigation?',
    parse: { shouldResetNavigation: isTrue },
  },
  [Routes.BENEFITS]: 'club',
  [Routes.NOT_FOUND]: '*',
  [Routes.ENTRANCE]: {
    initialRouteName: Routes.WELCOME,
    screens: {
      [Routes.WELCOME]: 'onboarding/welcome',
      [Routes.NOTIFICATIONS]: 'onboarding/notifications',
      [Routes.WELCOME_CLUB]: 'onboarding/club',
    },
  },
  [Routes.LOGIN]: {
    initialRouteName: Routes.AUTH,
    screens: {
      [Routes.AUTH]: 'auth',
      [Routes.FORGOT_PASSWORD]: 'auth/forgot-password',
      [Routes.FORGOT_PASSWORD_INFO]: 'auth/forgot-password/info/:email',
      [Routes.FORGOT_PASSWORD_NEW_PASSWORD]: 'auth/forgot-password/new-password/:token',
    },
  },
  [Routes.PERSONAL_PICKUPS]: {
    screens: {
      [Routes.PERSONAL_PICKUPS_DETAIL]: {
        path: 'personal-pickups/detail/:orderId/:readyForPickupAtStore',
        parse: { readyForPickupAtStore: isTrue },
      },
      [Routes.PERSONAL_PICKUPS_PICKING]: 'personal-pickups/picking/:orderId',
      [Routes.PERSONAL_PICKUPS_READY]: 'personal-pickups/ready/:orderId',
      [Routes.PERSONAL_PICKUPS_FINISHED]: 'personal-pickups/finished/:orderId',
    },
  },
  [Routes.FILTER]: {
    initialRouteName: Routes.FILTER_PRODUCTS,
    screens: {
      [Routes.FILTER_PRODUCTS]: `filter/products/${FILTERED_LISTING}`,
      [Routes.FILTER_COLLECTIONS]: `filter/products/collections/:type/:filterTitle/${FILTERED_LISTING}`,
      [Routes.FILTER_ITEMS]: `filter/products/items/:type/:filterTitle/${FILTERED_LISTING}`,
      [Routes.FILTER_SIZE]: `filter/products/size/:sizeType/:type/:filterTitle/${FILTERED_LISTING}`,
      [Routes.FILTER_SIZE_FOOTWEAR]: `filter/products/footwear/:sizeType/:type/:filterTitle/${FILTERED_LISTING}`,
      [Routes.FILTER_SORT_BY]: `filter/products/sort/:type/${FILTERED_LISTING}`,
      [Routes.FILTER_PRICE]: `filter/products/price/:type/${FILTERED_LISTING}`,
      [Routes.FILTER_SIZE_CATEGORIES]: `filter/products/categories/:type/:filterTitle/${FILTERED_LISTING}`,
    },
  },
  [Routes.CART_ORDER]: {
    initialRouteName: Routes.CART_ORDER_DELIVERY_AND_PAYMENT,
    screens: {
      [Routes.CART_ORDER_DELIVERY_AND_PAYMENT]: 'cart/order/delivery-and-payment',
      [Routes.CART_ORDER_SHIPPING_INFORMATION]: 'cart/order/shipping-information/:selectedAddressId?',
      [Routes.CART_ORDER_SUMMARY]: 'cart/order/summary',
      [Routes.CART_ORDER_PAYMENTS]: 'cart/order/payments/:url?',
      [Routes.CART_ORDER_THANK_YOU]: 'cart/order/thank-you/:orderId/:secureKey',
      [Routes.CART_ORDER_PAYPAL_CHECKOUT]: 'x-callback-url/paypal-sdk/paypal-checkout',
    },
  },
  [Routes.MY_ADDRESSES]: {
    initialRouteName: Routes.MY_ADDRESSES_DETAIL,
    screens: {
      [Routes.MY_ADDRESSES_DETAIL]: 'my-addresses/detail',
      [Routes.MY_ADDRESSES_EDIT]: 'my-addresses/edit/:addressId',
    },
  },
  [Routes.SAVE_MY_SIZES]: {
    initialRouteName: Routes.SAVE_MY_SIZES_CATEGORIES,
    screens: {
      [Routes.SAVE_MY_SIZES_CATEGORIES]: 'sizes/categories',
      [Routes.SAVE_MY_SIZES_FOOTWEAR]: 'sizes/footwear/:id',
      [Routes.SAVE_MY_SIZES_ITEMS]: 'sizes/items/:id',
    },
  },
  [Routes.BOTTOM_TAB]: {
    initialRouteName: Routes.HOME,
    screens: {
      [Routes.HOME]: { initialRouteName: Routes.TROVANA, screens: home },
      [Routes.SHOPPING]: { initialRouteName: Routes.SHOPPING_NAVIGATION, screens: shopping },
      [Routes.WISHLIST]: { initialRouteName: Routes.WISHLIST_LIST, screens: wishlist },
      [Routes.MY_CART]: { initialRouteName: Routes.MY_CART_DETAIL, screens: cart },
      [Routes.PROFILE]: {
        initialRouteName: Routes.ACCOUNT,
        screens: { [Routes.ACCOUNT]: 'profile', [Routes.CLUB]: 'profile/benefits' },
      },
    },
  },
};

/** The link path of every screen that a link can open. Patterns are whole paths at every level. */
export const config = { screens };
