/**
 * The ids by which test scripts find screens and controls. They are a contract with those scripts, the few included that
 * break the pattern.
 */
export const testID = {
  alert: {
    message: (variant: string) => `alert-${variant}-message-ID`,
  },
  auth: {
    logout: 'logout-ID',
    registration: {
      maybeLater: 'maybe-later-ID',
      submit: 'registration-submit-ID',
      terms: 'terms-ID',
    },
    signIn: {
      submit: 'sign-in-submit-ID',
    },
    skip: 'skip-ID',
  },
  cart: {
    addProduct: 'add-product-ID',
    addToCart: 'add-to-cart-ID',
    additionalService: (name: string) => `additional-service-${name}-ID`,
    additionalServiceSwitch: (name: string) => `additional-service-switch-${name}-ID`,
    cartItem: (available: unknown) => `cart-item-${available ? 'available' : 'unavailable'}-ID`,
    continueDelivery: 'continue-delivery-ID',
    empty: 'empty-cart-ID',
    gift: 'gift-ID',
    removeProduct: 'remove-product-ID',
    sizePickerMany: 'size-picker-many-ID',
    sizePickerOne: 'size-picker-one-ID',
    soldOut: 'sold-out-ID',
    trash: 'trash-ID',
    unavailableOnline: 'unavailable-online-ID',
  },
  filters: {
    filter: (type: string) => `filter-${type}-ID`,
    filterButton: 'filter-button-ID',
    filterItem: (type: string, index: number) => `filter-${type}-${index}-ID`,
  },
  gallery: {
    image: 'gallery-image-ID',
  },
  general: {
    activityIndicator: 'activity-indicator-ID',
    back: 'back-ID',
    close: 'close-ID',
    continue: 'continue-ID',
    dropdown: (index: number) => `dropdown-${index}-ID`,
    horizontalSliderProducts: (type: string, index: number) => `${type}-${index}-ID`,
    infoStripe: {
      close: 'info-stripe-close-ID',
      stripe: 'info-stripe-ID',
    },
    input: (name: string) => `input-${name}-ID`,
    inputLabel: (name: string) => `input-label-${name}-ID`,
    menuItem: (key: string) => `menu-${key}-ID`,
    scratchArea: 'scratch-area-ID',
    share: 'share-ID',
    splash: 'splash-ID',
  },
  home: {
    banner: (index: number) => `banner-${index}-ID`,
    brand: (index: number) => `brand-${index}-ID`,
    carousel: (index: number) => `carousel-${index}-ID`,
    category: (index: number) => `category-${index}-ID`,
    inspiration: 'inspiration-ID',
    outfits: (index: number) => `outfits-${index}-ID`,
    releases: (index: number) => `releases-${index}-ID`,
    search: 'search-ID',
    searchCancel: 'search-cancel-ID',
    searchCard: (index: number) => `search-card-${index}-ID`,
  },
  listing: {
    item: (index: number) => `listing-item-${index}-ID`,
  },
  onboarding: {
    man: 'man-id',
    notNow: 'not-now-id',
    selectCountryToContinue: 'select-country-continue-ID',
    woman: 'woman-id',
  },
  order: {
    carrier: (index: number, variant: string) => `carrier-${variant}-${index}-ID`,
    continue: 'order-continue-ID',
    phoneCode: 'order-phone-code-ID',
    phoneCodeItem: 'order-phone-code-item-ID',
    searchInput: 'order-search-input-ID',
    selectedAddress: 'order-selected-address-ID',
    selectedCarrier: 'order-selected-carrier-ID',
    selectedCarrierAndPayment: 'order-selected-carrier-and-payment-ID',
    selectedPayment: 'order-selected-payment-ID',
    thankYou: {
      email: 'thank-you-email-ID',
      orderID: 'order-order-id',
      title: 'thank-you-title-ID',
    },
  },
  productDetail: {
    accordionItem: (index: number) => `accordion-item-${index}-ID`,
    colorVariant: (index: number) => `color-variant-${index}-ID`,
    image: (index: number) => `product-image-${index}-ID`,
    name: 'product-name-ID',
    shopTheLook: 'shop-the-look-ID',
    shopTheLookItem: (index: number) => `shop-the-look-item-${index}-ID`,
    sizeGuide: 'size-guide-ID',
  },
  profile: {
    register: 'register-ID',
    signIn: 'sign-in-ID',
  },
  shop: {
    country: (name: string) => `shop-${name}-ID`,
  },
  shopping: {
    link: (index: number) => `shopping-link-${index}-ID`,
    tabs: {
      all: 'tab-all-ID',
      kids: 'tab-kids-ID',
      men: 'tab-men-ID',
      women: 'tab-women-ID',
    },
    title: (index: number) => `shopping-title-${index}-ID`,
  },
  tabs: {
    cart: 'tab-cart-ID',
    home: 'tab-home-ID',
    profile: 'tab-profile-ID',
    shopping: 'tab-shopping-ID',
    wishlist: 'tab-wishlist-ID',
  },
};
