/** The name of every screen and navigator. Links, analytics and navigators compare them letter for letter. */
export const Routes = {
  // Root stack
  ENTRANCE: 'Entrance',
  CHANGE_SHOP: 'ChangeShop',
  LOGIN: 'Login',
  BOTTOM_TAB: 'BottomTab',
  RELEASES: 'Releases',
  RELEASE_DETAIL: 'ReleaseDetail',
  RELEASE_REGISTRATION: 'ReleaseRegistration',
  RELEASE_SELECT_SIZE: 'ReleaseSelectSize',
  RELEASE_SHIPPING_ADDRESS: 'ReleaseShippingAddress',
  RELEASE_REGISTRATION_SUCCESS: 'ReleaseRegistrationSuccess',
  RELEASES_GALLERY: 'ReleasesGallery',
  FILTER: 'Filter',
  SAVE_MY_SIZES: 'SaveMySizes',
  SAVE_MY_BRANDS: 'SaveMyBrands',
  THANK_YOU: 'ThankYou',
  STOCK_ALERT: 'StockAlert',
  CART_ORDER: 'CartOrder',
  REVIEWS: 'Reviews',
  CART_COUNTRY_SELECT: 'CartOrderCountrySelect',
  CART_ORDER_PICKUP_POINTS: 'CartOrderPickupPoints',
  NOT_FOUND: 'NotFound',
  PERSONAL_PICKUPS: 'PersonalPickups',
  MY_ADDRESSES: 'MyAddresses',
  NOTIFICATIONS_REMINDER: 'NotificationsReminder',
  BENEFITS: 'Benefits',
  SIZE_GUIDE: 'SizeGuide',
  CART_YOUR_ORDER: 'CartOrderYourOrder',
  ONE_TIME_PASSWORD: 'OneTimePassword',
  CHRISTMAS_SCRATCH_CARD: 'ChristmasScratchCard',
  TIPS_FOR_GIFTS: 'TipsForGifts',
  WEB: 'Web',
  WEB_CART: 'WebCart',
  GALLERY: 'Gallery',
  OUTFIT_DETAIL_GALLERY: 'OutfitDetailGallery',

  // Onboarding
  WELCOME: 'Welcome',
  NOTIFICATIONS: 'Notifications',
  WELCOME_CLUB: 'WelcomeClub',

  // Sign-in
  AUTH: 'Auth',
  FORGOT_PASSWORD: 'ForgotPassword',
  FORGOT_PASSWORD_INFO: 'ForgotPasswordInfo',
  FORGOT_PASSWORD_NEW_PASSWORD: 'ForgotPasswordNewPassword',
  PROFILE_CREATED: 'ProfileCreated',
  PROFILE_VERIFIED: 'ProfileVerified',

  // Tabs
  HOME: 'Home',
  SHOPPING: 'Shopping',
  WISHLIST: 'Wishlist',
  MY_CART: 'MyCart',
  PROFILE: 'Profile',

  // Home tab
  TROVANA: 'Trovana',
  TROVANA_LISTING_CATEGORY: 'TrovanaListingCategory',
  TROVANA_LISTING_BRAND: 'TrovanaListingBrand',
  TROVANA_PRODUCT_DETAIL: 'TrovanaProductDetail',
  TROVANA_OUTFIT_DETAIL: 'TrovanaOutfitDetail',
  TROVANA_LISTING_OUTFITS: 'TrovanaListingOutfits',
  TROVANA_SEARCH: 'TrovanaSearch',
  TROVANA_SEARCH_RESULT: 'TrovanaSearchResult',
  TROVANA_INSPIRATION: 'TrovanaInspiration',
  TROVANA_WISHLIST_DETAIL: 'TrovanaWishlistDetail',
  TROVANA_MANUFACTURERS: 'TrovanaManufacturers',
  TROVANA_GIFT_GUIDE: 'TrovanaGiftGuide',
  TRENDING: 'Trending',

  // Shopping tab
  SHOPPING_NAVIGATION: 'ShoppingNavigation',
  SHOPPING_LISTING_CATEGORY: 'ShoppingListingCategory',
  SHOPPING_LISTING_BRAND: 'ShoppingListingBrand',
  SHOPPING_PRODUCT_DETAIL: 'ShoppingProductDetail',
  SHOPPING_SEARCH: 'ShoppingSearch',
  SHOPPING_SEARCH_RESULT: 'ShoppingSearchResult',
  SHOPPING_OUTFIT_DETAIL: 'ShoppingOutfitDetail',

  // Wishlist tab
  WISHLIST_LIST: 'WishlistList',
  WISHLIST_LIST_DETAIL: 'WishlistListDetail',
  WISHLIST_LIST_PRODUCT_DETAIL: 'WishlistListProductDetail',
  WISHLIST_OUTFIT_DETAIL: 'WishlistOutfitDetail',

  // Cart tab
  MY_CART_DETAIL: 'MyCartDetail',
  CART_PRODUCT_DETAIL: 'CartProductDetail',
  CART_OUTFIT_DETAIL: 'CartOutfitDetail',

  // Profile tab
  ACCOUNT: 'Account',
  CLUB: 'Club',
  ORDERS: 'Orders',
  ORDERS_LIST: 'OrdersList',
  ORDERS_DETAIL: 'OrdersDetail',
  PROFILE_PRODUCT_DETAIL: 'ProfileProductDetail',
  PROFILE_OUTFIT_DETAIL: 'ProfileOutfitDetail',

  // Filters
  FILTER_PRODUCTS: 'FilterProducts',
  FILTER_COLLECTIONS: 'FilterCollections',
  FILTER_ITEMS: 'FilterItems',
  FILTER_MANUFACTURER: 'FilterManufacturer',
  FILTER_SIZE: 'FilterSize',
  FILTER_SIZE_FOOTWEAR: 'FilterSizeFootwear',
  FILTER_SIZE_CATEGORIES: 'FilterSizeCategories',
  FILTER_SORT_BY: 'FilterSortBy',
  FILTER_PRICE: 'FilterPrice',

  // Checkout
  CART_ORDER_DELIVERY_AND_PAYMENT: 'CartOrderDeliveryAndPayment',
  CART_ORDER_SHIPPING_INFORMATION: 'CartOrderShippingInformation',
  CART_ORDER_SUMMARY: 'CartOrderSummary',
  CART_ORDER_PAYMENTS: 'CartOrderPayments',
  CART_ORDER_THANK_YOU: 'CartOrderThankYou',
  CART_ORDER_PAYPAL_CHECKOUT: 'CartOrderPaypalCheckout',

  // Address book
  MY_ADDRESSES_DETAIL: 'MyAddressesDetail',
  MY_ADDRESSES_EDIT: 'MyAddressesEdit',

  // Saved sizes
  SAVE_MY_SIZES_CATEGORIES: 'SaveMySizesCategories',
  SAVE_MY_SIZES_FOOTWEAR: 'SaveMySizesFootwear',
  SAVE_MY_SIZES_ITEMS: 'SaveMySizesItems',

  // In-store pickups
  PERSONAL_PICKUPS_DETAIL: 'PersonalPickupsDetail',
  PERSONAL_PICKUPS_PICKING: 'PersonalPickupPicking',
  PERSONAL_PICKUPS_READY: 'PersonalPickupReady',
  PERSONAL_PICKUPS_FINISHED: 'PersonalPickupFinished',

  // Phone code
  ONE_TIME_PASSWORD_DETAIL: 'OneTimePasswordDetail',
  ONE_TIME_PASSWORD_FORM: 'OneTimePasswordForm',
  ONE_TIME_PASSWORD_EXCEEDED: 'OneTimePasswordExceeded',

  // Wishlist manager
  WISHLIST_MANAGER_LIST: 'WishlistManagerList',
  WISHLIST_MANAGER_DETAIL: 'WishlistManagerDetail',
  WISHLIST_MANAGER_CREATE: 'WishlistManagerCreate',
  WISHLIST_MANAGER_UPDATE: 'WishlistManagerUpdate',

  // Names of places without a screen of their own
  SHIPPING_AND_PAYMENT: 'ShippingAndPayment',
  DELIVERY_DATA: 'DeliveryData',
  ORDER_SUMMARY: 'OrderSummary',
  WELCOME_COUNTRIES: 'WelcomeCountries',
} as const;

export type RouteName = (typeof Routes)[keyof typeof Routes];
