/*
 * Defines the typed GraphQL contract of a shop client: what can be sent, what comes back, and the
 * hooks that run each operation. Input types shape the variables, and the fragment and result
 * types shape the responses. The document strings hold the GraphQL text, and each operation's
 * document, name and types meet in one call to a factory from createHooks. A fragment text holds
 * only its own definition, so each document appends the texts of the fragments it reaches,
 * directly or through other fragments. Those strings are joined while the module loads, so the
 * fragment constants have to stand above the documents that use them. Types and document texts are
 * not linked by the compiler, so a change to a selection has to be made in both places.
 */
import { createInfiniteQueryHook, createMutationHook, createQueryHook } from './createHooks';
/**
 * Adds null but not undefined. The response types below pair it with an optional key, so a reader
 * meets three states: a value, null, or an absent key. Optional chaining with a fallback handles
 * the last two together.
 */
export type Maybe<T> = T | null;
/**
 * Used for input fields and variables, where it stands beside an optional key. GraphQL tells an
 * omitted key from an explicit null, so `{}` and `{ phone: null }` are different requests even
 * though both satisfy the same input type.
 */
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies T key by key, and because it maps over `keyof T` it keeps the optional marks. It
 * therefore accepts what T accepts; extra keys are reported only where TypeScript checks a fresh
 * object literal, not when a wider variable is passed.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Takes the keys K out of T and puts them back as optional and nullable. For T = { a: string; b:
 * number } and K = 'a' the result accepts { b: 1 }, { a: null, b: 1 } and { a: 'x', b: 1 }.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * Differs from MakeOptional in that the keys stay required and only null is added. With { a:
 * string; b: number } and 'a', the value { a: null, b: 1 } fits, but { b: 1 } does not.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * Yields an object whose K keys can be left out but can't hold a real value, since nothing is
 * assignable to never. T only limits which keys K may name; its other keys don't appear in the
 * result.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Either the whole of T, or an object in which the keys of T are absent, apart from '
 * $fragmentName' and '__typename'. A reader has to test for a field before using it, because the
 * second branch carries no data.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Only text is accepted on the TypeScript side, so a numeric id has to be converted first, for
   * example with String(42). The same alias types ids in responses, which means they compare as
   * strings: '42' is not equal to 42.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * TypeScript can't tell an Int from a Float, as both are number. A value such as 1.5, or one
   * outside the signed 32-bit range, compiles here but is not a valid GraphQL Int.
   */
  Int: { input: number; output: number; }
  /**
   * Shares the TypeScript type of Int, so swapping the two in a variable goes unnoticed by the
   * compiler. In these operations the coordinates of a pickup search are the Float inputs.
   */
  Float: { input: number; output: number; }
  /** A JSON value that a payment provider defines */
  JSON: { input: unknown; output: unknown; }
  /** A JSON value that travels as text */
  JSONString: { input: string; output: string; }
  /** The text form of a UUID */
  Uuid: { input: string; output: string; }
};

/**
 * The whole input is optional field by field, so the compiler accepts `{}` and can't enforce a
 * complete address. The place itself sits in the nested location, unlike AddressDataFragment,
 * where street, city and postcode lie next to the name.
 */
export type AddressInput = {
  alias?: InputMaybe<Scalars['String']['input']>;
  company?: InputMaybe<Scalars['String']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  /**
   * Turning a loaded address into this input needs a mapping. For example { city: 'Brno', country:
   * { isoCode: 'CZ' } } becomes { location: { city: 'Brno', countryIsoCode: 'CZ' } }; the country
   * and state objects shrink to their codes.
   */
  location?: InputMaybe<LocationInput>;
  phone?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A frozen-type lookup table rather than a TypeScript enum: `as const` keeps each value as its
 * literal type. Callers can write AdyenComponent.Card or the plain text 'CARD', and both have the
 * same type.
 */
export const AdyenComponent = {
  ApplePay: 'APPLE_PAY',
  Blik: 'BLIK',
  Card: 'CARD',
  DropIn: 'DROP_IN',
  GooglePay: 'GOOGLE_PAY',
  Ideal: 'IDEAL',
  Klarna: 'KLARNA',
  MobilePay: 'MOBILE_PAY',
  Przelewy24: 'PRZELEWY24',
  Swish: 'SWISH'
} as const;

/**
 * Reuses the name of the constant, which is allowed because types and values live in separate
 * namespaces. The lookup takes the keys, such as 'Card', and then their values, giving 'APPLE_PAY'
 * | 'BLIK' | 'CARD' and so on. An entry added to the constant joins the union by itself.
 */
export type AdyenComponent = typeof AdyenComponent[keyof typeof AdyenComponent];
/**
 * The environment fields in AdyenPaymentSessionDataFragment and PaymentDetailDataFragment are
 * typed as nullable strings, not as this union. A comparison with these constants compiles, but
 * the compiler won't warn about a value that is left unhandled.
 */
export const AdyenEnvironment = {
  Live: 'LIVE',
  Test: 'TEST'
} as const;

export type AdyenEnvironment = typeof AdyenEnvironment[keyof typeof AdyenEnvironment];
/**
 * Overlaps with AddressInput but is not interchangeable with it: it adds identificationNumber and
 * vatNumber and has no alias or phone. Both nest the place in the same LocationInput.
 */
export type BillingAddressInput = {
  company?: InputMaybe<Scalars['String']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  identificationNumber?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<LocationInput>;
  vatNumber?: InputMaybe<Scalars['String']['input']>;
};

export const CampaignType = {
  Cta: 'CTA',
  Info: 'INFO'
} as const;

export type CampaignType = typeof CampaignType[keyof typeof CampaignType];
export const CartGiftType = {
  FreeShipping: 'FREE_SHIPPING',
  Product: 'PRODUCT'
} as const;

export type CartGiftType = typeof CartGiftType[keyof typeof CartGiftType];
/** Without a carrier the choice is cleared */
export type ChangeCarrierInput = {
  carrier?: InputMaybe<Scalars['ID']['input']>;
  /**
   * Independent of carrier as far as the type goes, so a pickup point without a carrier still
   * compiles. The chosen point comes back in the cart as selectedPickupPoint, apart from
   * selectedCarrier.
   */
  pickupPoint?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * The country is required here, whereas the carrier and payment inputs allow their choice to be
 * left out. There is thus no way to express a cleared country with this type.
 */
export type ChangeCountryInput = {
  country: Scalars['String']['input'];
};

/** Without a payment the choice is cleared */
export type ChangePaymentInput = {
  payment?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * The clone mutation types its result as a nullable string, so nothing ties that field to these
 * values. Code that branches on them needs a default case for null and for any other text.
 */
export const CloneCartResult = {
  All: 'ALL',
  Failed: 'FAILED',
  Nothing: 'NOTHING',
  Partial: 'PARTIAL'
} as const;

export type CloneCartResult = typeof CloneCartResult[keyof typeof CloneCartResult];
/**
 * Passed as the required $event variable of the consents query, which makes the event part of what
 * is asked for. The union type rejects a mistyped event at compile time.
 */
export const ConsentEvent = {
  AnonymousOrder: 'ANONYMOUS_ORDER',
  RaffleRegistration: 'RAFFLE_REGISTRATION',
  Registration: 'REGISTRATION'
} as const;

export type ConsentEvent = typeof ConsentEvent[keyof typeof ConsentEvent];
/**
 * Answers an entry of the consents query, whose versionId goes into name. For a consent with
 * versionId 'v7' that the customer accepts, the entry is { name: 'v7', value: true }.
 */
export type ConsentInput = {
  /** The version id of the consent */
  name: Scalars['String']['input'];
  /**
   * Carries the answer itself, so a refusal can be sent as false instead of being dropped.
   * RaffleRegistrationInput works differently: its grantedConsents has no flag and lists only the
   * consents that were given.
   */
  value: Scalars['Boolean']['input'];
};

/**
 * The underscores in this name are part of the exported identifier, and both the constant and the
 * type carry them. ContactFormDataFragment types its own type field as a plain string, so a
 * comparison with these values isn't checked for completeness.
 */
export const Contact_Form_Type = {
  AddressFormFull: 'ADDRESS_FORM_FULL',
  AddressFormPartial: 'ADDRESS_FORM_PARTIAL',
  ChooseAddressFormFull: 'CHOOSE_ADDRESS_FORM_FULL'
} as const;

export type Contact_Form_Type = typeof Contact_Form_Type[keyof typeof Contact_Form_Type];
/**
 * Both numbers are required once coordinates are sent. CoordinatesDataFragment allows null for
 * each of them, so a position taken from a response has to be checked before it can be used here.
 */
export type CoordinatesInput = {
  lat: Scalars['Float']['input'];
  lon: Scalars['Float']['input'];
};

/** The fields of the registration form, with what the app adds to them */
export type CreateCustomerInput = {
  /**
   * Here the entries must form an array, even for one consent. The looser form that also accepts a
   * single object appears only on the top-level list variables of some operations.
   */
  consents?: InputMaybe<Array<ConsentInput>>;
  dialCode?: InputMaybe<Scalars['String']['input']>;
  /**
   * The only required field of the registration. The compiler therefore can't catch a missing
   * name, phone or password; the form that collects the values has to do that.
   */
  email: Scalars['String']['input'];
  /**
   * Links the registration with an external sign-in. LoginExternalMutation returns accessToken and
   * type in externalUserData, but as nullable strings, so both need a check and the type has to be
   * narrowed to ExternalLoginService before they fit.
   */
  externalLogin?: InputMaybe<ExternalLoginInput>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  /** Where in the app the registration was opened */
  location?: InputMaybe<Scalars['String']['input']>;
  /** Missing when the registration completes a social sign-in */
  password?: InputMaybe<Scalars['String']['input']>;
  phone?: InputMaybe<Scalars['String']['input']>;
};

export const Cross_Sell_Location = {
  Cart: 'CART'
} as const;

export type Cross_Sell_Location = typeof Cross_Sell_Location[keyof typeof Cross_Sell_Location];
/**
 * Shared by creating and updating a list, so name is needed in both cases, even when an update
 * changes only the text. The update mutation also takes the id as a variable of its own, next to
 * this input.
 */
export type CustomerListDetailInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  isPublic?: InputMaybe<Scalars['Boolean']['input']>;
  name: Scalars['String']['input'];
  tags?: InputMaybe<Array<Scalars['String']['input']>>;
  text?: InputMaybe<Scalars['String']['input']>;
};

export type CustomerListInput = {
  /** The list's id */
  id: Scalars['ID']['input'];
  /**
   * Adding and removing a product use the same input, so the mutation that is called decides the
   * direction. The removal names the product, not a position in the list.
   */
  productId: Scalars['ID']['input'];
};

export type CustomerListListingInput = {
  page?: InputMaybe<Scalars['Int']['input']>;
};

export const CustomerType = {
  Anonymous: 'ANONYMOUS',
  Buyer: 'BUYER',
  Internal: 'INTERNAL',
  Member: 'MEMBER',
  MemberBuyer: 'MEMBER_BUYER'
} as const;

export type CustomerType = typeof CustomerType[keyof typeof CustomerType];
/**
 * The value is text for every kind of field. A numeric answer such as 23 has to be sent as '23',
 * also when the customization describes the field as a number.
 */
export type CustomizationFieldInput = {
  name: Scalars['String']['input'];
  value: Scalars['String']['input'];
};

/**
 * CustomizationDataFragment gives the type of a field as a nullable string, so an input renderer
 * that switches on these three values needs a fallback.
 */
export const CustomizationFieldType = {
  Integer: 'INTEGER',
  Number: 'NUMBER',
  Text: 'TEXT'
} as const;

export type CustomizationFieldType = typeof CustomizationFieldType[keyof typeof CustomizationFieldType];
/**
 * Names the platform, and is used by the device field of RaffleRegistrationInput. It is neither
 * DeviceInput, which carries a firebaseId and a token, nor DeviceType, whose values are different
 * texts.
 */
export const Device = {
  Android: 'ANDROID',
  Ios: 'IOS',
  Web: 'WEB'
} as const;

export type Device = typeof Device[keyof typeof Device];
/**
 * Both texts are required, so the object can't be sent half filled. Where an operation declares it
 * as an optional variable, as loginUser and createUser do, leave out the whole object when one of
 * them is unknown.
 */
export type DeviceInput = {
  firebaseId: Scalars['String']['input'];
  token: Scalars['String']['input'];
};

/**
 * Shares no value with Device: 'WEB' belongs there, while 'WEB_DESKTOP' and 'WEB_MOBILE' belong
 * here. Mixing the two up is a compile error, not a silent mismatch.
 */
export const DeviceType = {
  MobileApp: 'MOBILE_APP',
  WebDesktop: 'WEB_DESKTOP',
  WebMobile: 'WEB_MOBILE'
} as const;

export type DeviceType = typeof DeviceType[keyof typeof DeviceType];
export type ExternalLoginInput = {
  accessToken: Scalars['String']['input'];
  /**
   * Refers to a union that is declared further down. That works because types don't depend on
   * declaration order, unlike the string constants later on, which are read while the module
   * loads.
   */
  type: ExternalLoginService;
};

export const ExternalLoginService = {
  Apple: 'APPLE',
  Facebook: 'FACEBOOK',
  Google: 'GOOGLE'
} as const;

export type ExternalLoginService = typeof ExternalLoginService[keyof typeof ExternalLoginService];
/**
 * Keys and values differ in form, and digits keep their underscore: Feature.Outfits_2 is
 * 'OUTFITS_2', while Feature.Outfit is 'OUTFIT'. Compare with the value, since the activeFeatures
 * query delivers an array of strings and not of keys.
 */
export const Feature = {
  AmioChatbot: 'AMIO_CHATBOT',
  AppleLogin: 'APPLE_LOGIN',
  AppsflyerDownload: 'APPSFLYER_DOWNLOAD',
  CancelOrder: 'CANCEL_ORDER',
  DualPrice: 'DUAL_PRICE',
  ExclusiveBadges: 'EXCLUSIVE_BADGES',
  ExclusivePage: 'EXCLUSIVE_PAGE',
  FastCheckout: 'FAST_CHECKOUT',
  FirstCodOrderRestriction: 'FIRST_COD_ORDER_RESTRICTION',
  FirstShopExpansion: 'FIRST_SHOP_EXPANSION',
  FitfinderTesting: 'FITFINDER_TESTING',
  FollowBrand: 'FOLLOW_BRAND',
  GiftGuideBrandFilter: 'GIFT_GUIDE_BRAND_FILTER',
  GiftGuidePage: 'GIFT_GUIDE_PAGE',
  GiftGuideProductsApi: 'GIFT_GUIDE_PRODUCTS_API',
  GiftGuideSeo: 'GIFT_GUIDE_SEO',
  HomepageBrands: 'HOMEPAGE_BRANDS',
  HomepageCategories: 'HOMEPAGE_CATEGORIES',
  HrDualPrice: 'HR_DUAL_PRICE',
  LumisseStaticPageAbout: 'LUMISSE_STATIC_PAGE_ABOUT',
  MobileAppCheckout: 'MOBILE_APP_CHECKOUT',
  MobileAppDatadog: 'MOBILE_APP_DATADOG',
  MultiStoreSwitchOnlyMainLangs: 'MULTI_STORE_SWITCH_ONLY_MAIN_LANGS',
  NewPaymentFlow: 'NEW_PAYMENT_FLOW',
  Outfit: 'OUTFIT',
  Outfits_2: 'OUTFITS_2',
  PhoneVerification: 'PHONE_VERIFICATION',
  RegistrationRequired: 'REGISTRATION_REQUIRED',
  SaveMySizesVol_2: 'SAVE_MY_SIZES_VOL_2',
  ScratchingCards: 'SCRATCHING_CARDS',
  SecondShopExpansion: 'SECOND_SHOP_EXPANSION',
  SmartAppBanner: 'SMART_APP_BANNER',
  Speedcurve: 'SPEEDCURVE',
  StaticPageAbout: 'STATIC_PAGE_ABOUT',
  SurveyScreen: 'SURVEY_SCREEN',
  ThankYouSurvey: 'THANK_YOU_SURVEY',
  ThirdShopExpansion: 'THIRD_SHOP_EXPANSION',
  TrendingPage: 'TRENDING_PAGE'
} as const;

/**
 * ActiveFeaturesQuery returns Array<string>, which can hold names outside this union. Testing a
 * known feature with `activeFeatures?.includes(Feature.Outfit)` compiles; treating the whole array
 * as Feature[] would need a cast or a filter.
 */
export type Feature = typeof Feature[keyof typeof Feature];
/**
 * ProductFilterInput.type is declared as String, so these values fit there but aren't enforced. A
 * typing error in a filter type is visible only in the result, not at compile time.
 */
export const FilterType = {
  Category: 'CATEGORY',
  Color: 'COLOR',
  Gender: 'GENDER',
  Manufacturer: 'MANUFACTURER',
  Model: 'MODEL',
  Season: 'SEASON'
} as const;

export type FilterType = typeof FilterType[keyof typeof FilterType];
/**
 * Differs from PartialAddressInput in that the recipient's name and phone sit inside
 * deliveryAddress instead of at the top level. The two inputs belong to separate mutations and
 * can't replace each other.
 */
export type FullAddressInput = {
  billingAddress?: InputMaybe<BillingAddressInput>;
  consents?: InputMaybe<Array<ConsentInput>>;
  deliveryAddress?: InputMaybe<AddressInput>;
  email?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Scalars['String']['input']>;
  /** The saved address that the customer chose, or an empty text */
  selectedDeliveryAddress?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * Has other values than SizeKind: 'FEMALE' and 'MALE' here, 'WOMEN' and 'MEN' there. Several
 * queries name their variable gender but expect SizeKind, so look at the variable type before
 * passing a value on.
 */
export const Gender = {
  Female: 'FEMALE',
  Male: 'MALE',
  Undisclosed: 'UNDISCLOSED'
} as const;

export type Gender = typeof Gender[keyof typeof Gender];
/**
 * One entry stands for one chosen item. Choosing two items of the same group takes two entries
 * with the same type, since there is no list of values as in ProductFilterInput.
 */
export type GiftGuideFilterInput = {
  id: Scalars['ID']['input'];
  /** The id of the filter group */
  type: Scalars['String']['input'];
};

/**
 * GiftGuideFilterInput.type is a plain string, so the compiler doesn't limit it to these values.
 */
export const GiftGuideFilterType = {
  Brand: 'BRAND',
  Budget: 'BUDGET',
  Gender: 'GENDER',
  Lifestyle: 'LIFESTYLE',
  SizeApparel: 'SIZE_APPAREL',
  SizeFootwear: 'SIZE_FOOTWEAR'
} as const;

export type GiftGuideFilterType = typeof GiftGuideFilterType[keyof typeof GiftGuideFilterType];
/**
 * The input itself is required by the giftGuide query, but each of its fields is optional, so `{}`
 * is the smallest request that compiles.
 */
export type GiftGuideInput = {
  eventName?: InputMaybe<Scalars['String']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
  selectedFilters?: InputMaybe<Array<GiftGuideFilterInput>>;
};

/**
 * Sent as a variable by listingMiddle. The productsBrand and productsListing queries instead write
 * MANUFACTURER and CATEGORY straight into their text, so renaming a value would touch those
 * documents as well.
 */
export const ListingType = {
  Category: 'CATEGORY',
  Manufacturer: 'MANUFACTURER'
} as const;

export type ListingType = typeof ListingType[keyof typeof ListingType];
/**
 * Used for delivery, billing and raffle addresses. Since no field is required, an empty object
 * passes the type check even where the location itself is mandatory, as in
 * RaffleRegistrationInput.
 */
export type LocationInput = {
  additional?: InputMaybe<Scalars['String']['input']>;
  area?: InputMaybe<Scalars['String']['input']>;
  /** A name, or the id of a geographical unit */
  city?: InputMaybe<Scalars['String']['input']>;
  /**
   * A code rather than a name. AddressDataFragment holds the matching value one level deeper, in
   * country.isoCode, and the state code in the same way.
   */
  countryIsoCode?: InputMaybe<Scalars['String']['input']>;
  postcode?: InputMaybe<Scalars['String']['input']>;
  /** A name, or the id of a geographical unit */
  region?: InputMaybe<Scalars['String']['input']>;
  stateIsoCode?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Carries only the credentials. The device is a separate optional variable of the loginUser
 * mutation, so it doesn't belong in this object.
 */
export type LoginInput = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};

export const LoyaltyStatus = {
  Registered: 'REGISTERED',
  Vip: 'VIP'
} as const;

export type LoyaltyStatus = typeof LoyaltyStatus[keyof typeof LoyaltyStatus];
/**
 * The registrationId field of SaveRaffleRegistrationPayloadDataFragment has the same name but can
 * be null, so it has to be checked before a payment input is built from it.
 */
export type MakePaymentInput = {
  /**
   * Must already be text. An object from a payment component has to go through JSON.stringify
   * first, for example { a: 1 } to '{"a":1}'; passing the object itself is a type error.
   */
  data: Scalars['JSONString']['input'];
  registrationId: Scalars['ID']['input'];
};

export const NavigationSectionType = {
  Account: 'ACCOUNT',
  Benefits: 'BENEFITS',
  Shopping: 'SHOPPING',
  Support: 'SUPPORT'
} as const;

export type NavigationSectionType = typeof NavigationSectionType[keyof typeof NavigationSectionType];
export const NotificationType = {
  Notice: 'NOTICE',
  Notification: 'NOTIFICATION'
} as const;

export type NotificationType = typeof NotificationType[keyof typeof NotificationType];
/**
 * CreateOrderMutation returns fields with these two names, but as nullable values. Both have to be
 * present before the thankYou query can be asked for the order.
 */
export type OrderSearchInput = {
  orderId: Scalars['String']['input'];
  secureKey: Scalars['String']['input'];
};

/**
 * OrderStateDataFragment.type is a nullable string, so a switch over these constants isn't checked
 * for completeness. Keep a default branch for null and for states that aren't in this table.
 */
export const OrderStateType = {
  BeingDelivered: 'BEING_DELIVERED',
  BeingPrepared: 'BEING_PREPARED',
  Canceled: 'CANCELED',
  Delivered: 'DELIVERED',
  Packed: 'PACKED',
  PersonalPickupInProgress: 'PERSONAL_PICKUP_IN_PROGRESS',
  PickedUp: 'PICKED_UP',
  ReadyForPersonalPickup: 'READY_FOR_PERSONAL_PICKUP',
  Returned: 'RETURNED',
  WaitingForPayment: 'WAITING_FOR_PAYMENT'
} as const;

export type OrderStateType = typeof OrderStateType[keyof typeof OrderStateType];
/**
 * ProductListingInput.orderWay takes this union, while the sorting items and deeplinks in
 * responses give orderWay as a string. Handing such a value back needs a comparison with 'ASC' and
 * 'DESC' first.
 */
export const OrderWay = {
  Asc: 'ASC',
  Desc: 'DESC'
} as const;

export type OrderWay = typeof OrderWay[keyof typeof OrderWay];
/**
 * Here values are plain strings, whereas ProductFilterInput wraps each one in an object. Code that
 * builds filters for products therefore can't be reused for outfits without a conversion.
 */
export type OutfitFilterInput = {
  type: Scalars['String']['input'];
  values: Array<Scalars['String']['input']>;
};

export type OutfitListingInput = {
  filters?: InputMaybe<Array<OutfitFilterInput>>;
  page?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Keeps first name, last name and phone at the top level and has no deliveryAddress. It is also
 * the only address input here that carries dhlCustomerNumber.
 */
export type PartialAddressInput = {
  billingAddress?: InputMaybe<BillingAddressInput>;
  consents?: InputMaybe<Array<ConsentInput>>;
  dhlCustomerNumber?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Scalars['String']['input']>;
  phone?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The payment session fragments expose gateway as a nullable string. In the result of initSession,
 * __typename is the discriminator that the compiler understands; gateway doesn't narrow the union.
 */
export const PaymentGateway = {
  Adyen: 'ADYEN',
  Klarna: 'KLARNA',
  Paypal: 'PAYPAL',
  Przelewy24: 'PRZELEWY24',
  Twisto: 'TWISTO'
} as const;

export type PaymentGateway = typeof PaymentGateway[keyof typeof PaymentGateway];
/**
 * Both pickup status queries type their status as a string, so these constants serve for
 * comparison only. Null is possible as well and needs its own branch.
 */
export const PickupAtStoreStatus = {
  Canceled: 'CANCELED',
  ReadyToPickup: 'READY_TO_PICKUP',
  Sold: 'SOLD',
  Waiting: 'WAITING'
} as const;

export type PickupAtStoreStatus = typeof PickupAtStoreStatus[keyof typeof PickupAtStoreStatus];
/**
 * The pickupPoint query requires this object, but its only field is optional. The compiler
 * therefore accepts `{}`, and a missing id shows only at run time.
 */
export type PickupPointDetailInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * Position and carrier restriction are independent of each other: either, both or neither can be
 * given. The carriers are strings, the same type in which PickupPointDataFragment reports
 * pickupPointCarrier.
 */
export type PickupPointSearchInput = {
  coordinates?: InputMaybe<CoordinatesInput>;
  pickupPointCarriers?: InputMaybe<Array<Scalars['String']['input']>>;
};

/**
 * Groups the chosen values by filter type. Two colours of one filter are one entry with two
 * values, for example { type: 'color', values: [{ value: 'red' }, { value: 'blue' }] }.
 */
export type ProductFilterInput = {
  type: Scalars['String']['input'];
  values: Array<ProductFilterValueInput>;
};

/**
 * Only value is required. ProductFilterCollectionItemIdDataFragment has the same three keys, but
 * each may be null there, so an item can be turned into this input once its value has been
 * checked.
 */
export type ProductFilterValueInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<Scalars['String']['input']>;
  value: Scalars['String']['input'];
};

/**
 * Filters, sorting and page travel in one object, so changing the page means sending the current
 * filters and order again. Otherwise the next page would be taken from a different listing.
 */
export type ProductListingInput = {
  filters?: InputMaybe<Array<ProductFilterInput>>;
  /**
   * A free string paired with orderWay. ProductSortingItemDataFragment returns both fields for
   * each sorting choice, so a selected choice supplies the pair together.
   */
  orderBy?: InputMaybe<Scalars['String']['input']>;
  orderWay?: InputMaybe<OrderWay>;
  page?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Selects what a release listing contains, and is not the same set as RaffleStatus.
 * OPEN_AND_COMING exists only as a filter, and COMING exists only as a status.
 */
export const RaffleFilter = {
  Closed: 'CLOSED',
  Open: 'OPEN',
  OpenAndComing: 'OPEN_AND_COMING'
} as const;

export type RaffleFilter = typeof RaffleFilter[keyof typeof RaffleFilter];
/**
 * Shared by the validate query and the registrationSave mutation, so one object can be checked
 * first and saved afterwards without being rebuilt.
 */
export type RaffleRegistrationInput = {
  birthday?: InputMaybe<Scalars['String']['input']>;
  /**
   * Required, yet its own fields are all optional. The type check passes for `delivery: {}`, so
   * completeness of the address has to be ensured elsewhere.
   */
  delivery: LocationInput;
  device?: InputMaybe<Device>;
  email: Scalars['String']['input'];
  firstName: Scalars['String']['input'];
  /** The version ids of the consents that the shopper gave */
  grantedConsents?: InputMaybe<Array<Scalars['ID']['input']>>;
  lastName: Scalars['String']['input'];
  phone: Scalars['String']['input'];
  raffleId: Scalars['ID']['input'];
  /**
   * Optional, so the same input type covers a request with and without an existing registration.
   * The save payload returns a field of the same name.
   */
  registrationId?: InputMaybe<Scalars['ID']['input']>;
  sizeId?: InputMaybe<Scalars['ID']['input']>;
  verificationToken?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A raffle's status is returned as a nullable string by RaffleProductDataFragment. Comparing it
 * with these values works, but null falls through unless it has its own case.
 */
export const RaffleStatus = {
  Closed: 'CLOSED',
  Coming: 'COMING',
  Open: 'OPEN'
} as const;

export type RaffleStatus = typeof RaffleStatus[keyof typeof RaffleStatus];
export type ResetPasswordInput = {
  email: Scalars['String']['input'];
};

/**
 * The customer's saved sizes have the same three keys but allow null for each. To send them back
 * through updateSizes, incomplete entries have to be dropped or filled first.
 */
export type SizeInput = {
  name: Scalars['String']['input'];
  type: Scalars['String']['input'];
  value: Scalars['String']['input'];
};

/**
 * The type behind the gender variable of homePage, listingMiddle, productsBrand, productsListing
 * and promoStripe. A customer's Gender value such as 'MALE' doesn't fit and has to be mapped.
 */
export const SizeKind = {
  Kids: 'KIDS',
  Men: 'MEN',
  Unisex: 'UNISEX',
  Women: 'WOMEN'
} as const;

export type SizeKind = typeof SizeKind[keyof typeof SizeKind];
export const Stock_Type = {
  StockExternal: 'STOCK_EXTERNAL',
  StockInternal: 'STOCK_INTERNAL'
} as const;

export type Stock_Type = typeof Stock_Type[keyof typeof Stock_Type];
export const TopListingType = {
  HpBrand: 'HP_BRAND',
  HpCategory: 'HP_CATEGORY',
  Legendary: 'LEGENDARY',
  Popular: 'POPULAR'
} as const;

export type TopListingType = typeof TopListingType[keyof typeof TopListingType];
/**
 * Birthdate is the only thing that this update can change. Sizes, brands and addresses have
 * mutations of their own.
 */
export type UpdateCustomerInput = {
  birthdate?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateProductQuantityInput = {
  /**
   * A cart line supplies this together with the variant: CartProductDataFragment returns
   * customizationSessionId and variant.id. Carry both along when a customized line is changed, as
   * the variant alone doesn't tell which session it came from.
   */
  customizationSessionId?: InputMaybe<Scalars['Int']['input']>;
  /** 0 removes the line */
  quantity: Scalars['Int']['input'];
  variant: Scalars['ID']['input'];
};

/**
 * Adding and removing a voucher share this input, so a voucher is removed by its code and not by
 * an id. VoucherDataFragment returns the code for that purpose, though as a nullable field.
 */
export type VoucherInput = {
  code: Scalars['String']['input'];
};

export const VoucherType = {
  Coupon: 'COUPON',
  Voucher: 'VOUCHER'
} as const;

export type VoucherType = typeof VoucherType[keyof typeof VoucherType];
/**
 * Each field, nested ones included, can be absent or null. Read the price as `price?.amount` and
 * decide what a missing inCart means, because `undefined` and `false` both fail a plain truth
 * test.
 */
export type AdditionalServiceDataFragment = { name?: string | null, id?: string | null, description?: string | null, inCart?: boolean | null, type?: { id?: string | null, name?: string | null } | null, price?: MoneyDataFragment | null };

/**
 * Flat where the inputs are nested, and with country and state as small objects. It serves saved
 * customer addresses as well as the delivery and billing addresses of carts and orders.
 */
export type AddressDataFragment = { lastName?: string | null, firstName?: string | null, id?: string | null, alias?: string | null, city?: string | null, company?: string | null, note?: string | null, originId?: string | null, phone?: string | null, postcode?: string | null, street?: string | null, streetNumber?: string | null, country?: { name?: string | null, customFees?: boolean | null, isoCode?: string | null } | null, state?: { isoCode?: string | null, name?: string | null } | null };

/**
 * paymentMethods is unknown because the payment provider defines its shape; it has to be narrowed
 * or handed on as it is. The amount is a bare number whose currency stands in the sibling field,
 * not a MoneyDataFragment.
 */
export type AdyenPaymentSessionDataFragment = { paymentId?: string | null, clientKey?: string | null, countryIsoCode?: string | null, environment?: string | null, currency?: string | null, amount?: number | null, paymentMethods?: unknown | null, component?: string | null, gateway?: string | null, locale?: string | null };

export type AmbassadorCustomerListDataFragment = { name?: string | null, url?: string | null };

export type BadgeDataFragment = { id?: string | null, value?: string | null, icon?: string | null, color?: string | null };

export type BannerDataFragment = { imageMobile?: string | null, title?: string | null, url?: string | null, center?: string | null, content?: string | null };

export type BrandDataFragment = { description?: string | null, perex?: string | null };

export type BrandIconDataFragment = { image?: string | null, id?: string | null, slug?: string | null };

export type BundleDataFragment = { id?: string | null, shortName?: string | null, longName?: string | null, description?: string | null };

export type CampaignAlignDataFragment = { horizontal?: string | null, vertical?: string | null };

/**
 * Has the same shape as the action inside CampaignButtonDataFragment, which writes these fields
 * out inline. A value of either type can be assigned to the other, but a new field has to be added
 * to both.
 */
export type CampaignButtonActionDataFragment = { url?: string | null, deeplink?: DeeplinkRedirectDataFragment | null };

/**
 * An action can hold a url, a deeplink, both or neither. Code that opens it has to choose an order
 * of preference and cope with a button that leads nowhere.
 */
export type CampaignButtonDataFragment = { label?: string | null, type?: string | null, labelShowMore?: string | null, labelShowLess?: string | null, action?: { url?: string | null, deeplink?: DeeplinkRedirectDataFragment | null } | null };

/**
 * The media objects carry mobile and mobileApp variants only. Text, alignment and button can each
 * be null, so a campaign may consist of nothing but an image.
 */
export type CampaignDataFragment = { id?: string | null, type?: string | null, name?: string | null, gradient?: boolean | null, video?: { mobile?: string | null, mobileApp?: string | null } | null, image?: { mobile?: string | null, mobileApp?: string | null } | null, align?: CampaignAlignDataFragment | null, text?: CampaignTextDataFragment | null, button?: CampaignButtonDataFragment | null };

export type CampaignTextDataFragment = { title?: string | null, uptitle?: string | null, subtitle?: string | null, color?: string | null, visible?: boolean | null };

/**
 * Holds both pickupPointCarrier and store, two ways in which a delivery can be tied to a place.
 * Either can be null, so neither may be read without a check.
 */
export type CarrierDataFragment = { id?: string | null, name?: string | null, icon?: string | null, deliveryDate?: string | null, pickupPointCarrier?: string | null, taxInfo?: string | null, priceMoney?: MoneyDataFragment | null, store?: StoreDataFragment | null };

/**
 * The one cart shape that the cart query and the mutations returning a cart have in common, which
 * lets a mutation result stand in for a freshly loaded cart. selectedPickupPoint shows the same
 * type twice because the document selects it twice; intersecting a type with itself changes
 * nothing.
 */
export type CartDataFragment = { id?: string | null, productCount?: number | null, note?: string | null, containsRiskyProducts?: boolean | null, voucherErrorMessage?: string | null, customerType?: string | null, maxStep?: number | null, totalPrice?: { amount?: number | null, currency?: string | null } | null, items?: Array<CartProductDataFragment> | null, selectedCarrier?: CarrierDataFragment | null, vouchers?: Array<VoucherDataFragment> | null, ecommerce?: CartEcommerceDataFragment | null, selectedBillingAddress?: AddressDataFragment | null, selectedDeliveryAddress?: AddressDataFragment | null, selectedPayment?: PaymentDataFragment | null, selectedPickupPoint?: (
    PickupPointDataFragment
    & PickupPointDataFragment
  ) | null, selectedCountry?: CountryDataFragment | null, giftThresholds?: Array<GiftThresholdDataFragment> | null, gifts?: Array<GiftDataFragment> | null, warnings?: Array<CartWarningDataFragment> | null };

/**
 * Most amounts come as a pair, one plain and one with the suffix Czk. The total is the exception:
 * only totalPriceCzk is here, while the plain total is CartDataFragment.totalPrice.
 */
export type CartEcommerceDataFragment = { discountRate?: number | null, discountWithoutTax?: (
    MoneyDataFragment
    & MoneyDataFragment
  ) | null, totalPriceCzk?: MoneyDataFragment | null, productsPriceWithoutTax?: MoneyDataFragment | null, productsPriceWithoutTaxCzk?: MoneyDataFragment | null, shippingPriceWithoutTax?: MoneyDataFragment | null, shippingPriceWithoutTaxCzk?: MoneyDataFragment | null, discountWithoutTaxCzk?: MoneyDataFragment | null, discountTax?: MoneyDataFragment | null, discountTaxCzk?: MoneyDataFragment | null, tax?: MoneyDataFragment | null, taxCzk?: MoneyDataFragment | null };

/**
 * The nested product is written out inline and is much smaller than ProductDataFragment. A
 * component made for the full product can't rely on publicVoucher, video or linkedProducts when it
 * gets a cart line.
 */
export type CartProductDataFragment = { image?: string | null, quantity?: number | null, customizationSessionId?: number | null, attributes?: Array<{ name?: string | null, value?: string | null }> | null, notes?: Array<{ content?: string | null }> | null, variant?: { code?: string | null, id?: string | null, color?: string | null, colorway?: string | null, size?: string | null } | null, stockInfo?: { text?: string | null, type?: string | null } | null, product?: { mobileAppOnly?: boolean | null, id?: string | null, name?: string | null, sku?: string | null, fullName?: string | null, manufacturer?: { id?: string | null, name?: string | null } | null, images?: { cover?: Array<{ medium?: string | null }> | null } | null, categories?: Array<{ name?: string | null, id?: string | null, nameEnglish?: string | null }> | null, hierarchy?: Array<{ nameEnglish?: string | null, name?: string | null, id?: string | null }> | null, productBadges?: Array<BadgeDataFragment> | null, mainCategory?: { shortName?: string | null } | null, price?: { price?: { currency?: string | null, amount?: number | null } | null, retailPrice?: { amount?: number | null, currency?: string | null } | null, sale?: { percentage?: number | null } | null, unitPriceWithoutTax?: { amount?: number | null, currency?: string | null } | null } | null } | null };

export type CartWarningDataFragment = { message?: string | null };

export type CategoryDataFragment = { name?: string | null, id?: string | null, shortName?: string | null };

export type CategoryTileDataFragment = { id?: string | null, image?: string | null, url?: string | null, name?: string | null };

/**
 * Holds the choices on offer, whereas CartDataFragment holds what has been chosen. Mutations that
 * can change both return the two side by side.
 */
export type CheckoutDataFragment = { carriers?: Array<CarrierDataFragment> | null, payments?: Array<PaymentDataFragment> | null, countries?: Array<CountryDataFragment> | null, additionalServices?: Array<AdditionalServiceDataFragment> | null };

export type ColorDataFragment = { name?: string | null, nameEn?: string | null };

export type ColorVariantsDataFragment = { image?: string | null, name?: string | null, productId?: string | null, url?: string | null };

/**
 * The schema arrives as a string, not as an object, so anything structured in it has to be parsed
 * by the caller. A null schema is possible and has to be caught before parsing.
 */
export type ContactFormDataFragment = { schema?: string | null, type?: string | null, redirectUrl?: string | null };

export type CoordinatesDataFragment = { lat?: number | null, lon?: number | null };

/**
 * The same fragment describes the countries on offer in the checkout and the selected country of a
 * cart, so the two can be compared by isoCode.
 */
export type CountryDataFragment = { isoCode?: string | null, name?: string | null, customFees?: boolean | null, customFeesMessage?: string | null };

/**
 * Reaches addresses, lists, sizes, vouchers and loyalty in one object. Mutations on the customer
 * return this same shape, so their result can replace the loaded customer as a whole.
 */
export type CustomerDataFragment = { id?: string | null, age?: number | null, email?: string | null, phone?: string | null, nickName?: string | null, firstName?: string | null, lastName?: string | null, picture?: string | null, registered?: string | null, gender?: string | null, brands?: Array<string> | null, addresses?: Array<AddressDataFragment> | null, loyaltyVouchers?: Array<{ code?: string | null, minimalPrice?: { currency?: string | null, amount?: number | null } | null, reductionAmount?: { amount?: number | null, currency?: string | null } | null }> | null, externalLogins?: Array<{ type?: string | null }> | null, customerLists?: Array<CustomerListDataFragment> | null, sizes?: Array<{ name?: string | null, type?: string | null, value?: string | null }> | null, loyalty?: { status?: string | null, vipExpiration?: string | null, score?: MoneyDataFragment | null } | null };

/**
 * The revenue figures are plain numbers with no currency beside them, unlike the Money objects
 * elsewhere. Only the pairing of names, such as revenue and revenueCzk, tells two figures apart.
 */
export type CustomerEcommerceDataFragment = { revenue?: number | null, revenueCzk?: number | null, revenueLastYear?: number | null, revenueLastYearCzk?: number | null, orders?: number | null, ordersSuccessful?: number | null, lastOrder?: string | null, lastOrderSite?: string | null, activeVouchers?: number | null, customerType?: string | null, address?: AddressDataFragment | null };

/**
 * Carries uuid and id side by side, and they aren't interchangeable: the detail queries ask for
 * uuid, while the update and delete mutations declare id.
 */
export type CustomerListDataFragment = { uuid?: string | null, name?: string | null, id?: string | null, votes?: number | null, productIds?: Array<string> | null, isPublic?: boolean | null, didViewerVote?: boolean | null, text?: string | null, picture?: string | null, url?: string | null };

/**
 * Nests a complete ProductListingDataFragment, so the products of a list bring filters, sorting
 * and nextPage with them just like a category does.
 */
export type CustomerListDetailDataFragment = { products?: ProductListingDataFragment | null, customerList?: CustomerListDataFragment | null };

/**
 * Keeps two separate numbers, total and totalLists, next to nextPage. The sorting entries reuse
 * the type of the product listings.
 */
export type CustomerListListingDataFragment = { total?: number | null, totalLists?: number | null, nextPage?: number | null, tags?: Array<CustomerListTagDataFragment> | null, sorting?: Array<ProductSortingItemDataFragment> | null, types?: Array<CustomerListTypeDataFragment> | null, items?: Array<CustomerListDataFragment> | null };

export type CustomerListTagDataFragment = { selected?: boolean | null, id?: string | null, name?: string | null };

export type CustomerListTypeDataFragment = { name?: string | null, id?: string | null, selected?: boolean | null };

export type CustomerListUserDataFragment = { id?: string | null, nickname?: string | null, votes?: number | null };

/**
 * validation is text and required can be null, so a field without an explicit true should not be
 * taken as required by accident. The options are one shared object, not one per field.
 */
export type CustomizationDataFragment = { fields?: Array<{ type?: string | null, id?: string | null, name?: string | null, required?: boolean | null, validation?: string | null }> | null, options?: { placeholder?: string | null, items?: Array<{ name?: string | null, number?: string | null }> | null } | null };

/**
 * Its filters don't fit ProductFilterInput as they are. The outer key is name here and type there,
 * and value may be null here but is required there, so a deeplink has to be converted before it
 * can drive a listing.
 */
export type DeeplinkRedirectDataFragment = { link?: string | null, orderBy?: string | null, orderWay?: string | null, filters?: Array<{ name?: string | null, values?: Array<{ name?: string | null, type?: string | null, value?: string | null }> | null }> | null };

/**
 * minimalPrice is a bare number, and no currency comes with it at any level of this object. It
 * can't be passed to code that expects a MoneyDataFragment.
 */
export type DeliveryDataFragment = { isCarrier?: boolean | null, link?: string | null, options?: Array<{ name?: string | null, deliveryDate?: string | null, minimalPrice?: number | null }> | null };

/**
 * The date is text; no date scalar is defined in Scalars, so parsing it is left to the reader. The
 * same is true of the other date fields in these responses, such as createdAt.
 */
export type EventDataFragment = { date?: string | null, description?: string | null, id?: string | null, name?: string | null, title?: string | null, theme?: { backgroundColor?: string | null, textColor?: string | null, images?: { mobileApp?: string | null } | null } | null };

/**
 * Looks like an outfit but has no url of its own. Its products do have one each, through
 * OutfitProductDataFragment.
 */
export type FitProductDataFragment = { id?: string | null, image?: string | null, products?: Array<OutfitProductDataFragment> | null };

export type GeographicalUnitBaseDataFragment = { name?: string | null, id?: string | null };

/**
 * Goes exactly one level down: the subunits are the base form without subunits of their own.
 * Reaching the next level takes another locations query with the unit's id as unitId.
 */
export type GeographicalUnitDataFragment = { name?: string | null, id?: string | null, subunits?: Array<GeographicalUnitBaseDataFragment> | null };

export type GiftDataFragment = { id?: string | null, image?: string | null, name?: string | null, type?: string | null };

export type GiftGuideFilterAdditionalButtonDataFragment = { hideLabel?: string | null, showLabel?: string | null };

export type GiftGuideFilterCtaButtonDataFragment = { label?: string | null, loadingLabel?: string | null };

/**
 * multiple tells whether several items of the group may be chosen, and selected on the items tells
 * which ones are. Both can be null, which a strict comparison with true handles like false.
 */
export type GiftGuideFilterGroupDataFragment = { id?: string | null, title?: string | null, prioritized?: boolean | null, multiple?: boolean | null, items?: Array<GiftGuideFilterItemDataFragment> | null };

export type GiftGuideFilterItemDataFragment = { title?: string | null, id?: string | null, icon?: string | null, selected?: boolean | null, titleEn?: string | null };

/**
 * The filter items appear in two places: inside each category and inside the filter groups.
 * Selecting one in the first place doesn't change the other, as they are separate objects in the
 * response.
 */
export type GiftGuideListingDataFragment = { title?: string | null, nextPage?: number | null, link?: LinkDataFragment | null, categories?: Array<{ title?: string | null, titleEn?: string | null, link?: LinkDataFragment | null, products?: Array<ProductDataFragment> | null, filters?: Array<GiftGuideFilterItemDataFragment> | null }> | null, filter?: { additionalButton?: GiftGuideFilterAdditionalButtonDataFragment | null, ctaButton?: GiftGuideFilterCtaButtonDataFragment | null, groups?: Array<GiftGuideFilterGroupDataFragment> | null } | null };

/**
 * Position is a number inside each banner, and the info stripes carry one as well. Nothing in the
 * type promises that the arrays are already sorted by it.
 */
export type GiftPageBannerDataFragment = { theme?: string | null, title?: string | null, text?: string | null, id?: string | null, type?: string | null, align?: string | null, label?: string | null, position?: number | null, promotionArea?: string | null, image?: ImageDataFragment | null, link?: LinkDataFragment | null };

export type GiftPageCategoriesDataFragment = { title?: string | null, data?: Array<{ link?: LinkDataFragment | null, image?: ImageDataFragment | null }> | null };

export type GiftPageDataFragment = { banners?: Array<GiftPageBannerDataFragment> | null, categories?: GiftPageCategoriesDataFragment | null, header?: GiftPageHeaderDataFragment | null, infoStripes?: Array<GiftPageInfoStripeDataFragment> | null };

export type GiftPageHeaderDataFragment = { text?: string | null, title?: string | null, theme?: string | null, image?: ImageDataFragment | null, links?: Array<LinkDataFragment> | null };

export type GiftPageInfoStripeDataFragment = { position?: number | null, text?: string | null, theme?: string | null };

/**
 * Brings both texts, one for the reached and one for the unreached threshold, so the caller has to
 * choose. amountFrom and amountLeft are full Money objects and each can be null.
 */
export type GiftThresholdDataFragment = { id?: string | null, textApplied?: string | null, textNotApplied?: string | null, type?: string | null, amountFrom?: MoneyDataFragment | null, amountLeft?: MoneyDataFragment | null };

/**
 * Three addresses of one picture by screen kind, each of them nullable. A fallback from one to
 * another is needed to be sure of showing something.
 */
export type ImageDataFragment = { tablet?: string | null, mobile?: string | null, desktop?: string | null };

/**
 * The list of payment methods is unknown, as in the Adyen session, but under the name
 * availablePaymentMethods. Code for one session type can't read the field of the other.
 */
export type KlarnaPaymentSessionDataFragment = { paymentId?: string | null, availablePaymentMethods?: unknown | null, clientToken?: string | null, gateway?: string | null };

/**
 * A general link that also brings a deeplink. Wherever this type is used, the document needs the
 * deeplink fragment too, even if the caller reads nothing but the url.
 */
export type LinkDataFragment = { url?: string | null, slug?: string | null, title?: string | null, image?: string | null, deeplink?: DeeplinkRedirectDataFragment | null };

/**
 * The difference in price is delivered ready-made, so it need not be computed from two amounts. It
 * is a Money object of its own and may be null while price is set.
 */
export type LinkedProductDataFragment = { title?: string | null, description?: string | null, action?: LinkDataFragment | null, price?: MoneyDataFragment | null, priceDifference?: MoneyDataFragment | null };

export type LoyaltyBenefitDataFragment = { description?: string | null, title?: string | null, icon?: string | null, lead?: string | null };

export type LoyaltyFaqDataFragment = { question?: string | null, answer?: string | null };

export type ManufacturerDataFragment = { id?: string | null, name?: string | null, logo?: string | null, url?: string | null };

/**
 * First of four nested levels: gender, section, group and item. Sections and items carry a link,
 * while groups have only a label and their items.
 */
export type MenuGenderDataFragment = { label?: string | null, sections?: Array<MenuSectionDataFragment> | null };

export type MenuGroupDataFragment = { label?: string | null, items?: Array<MenuItemDataFragment> | null };

export type MenuItemDataFragment = { label?: string | null, id?: string | null, type?: string | null, gender?: string | null, link?: LinkDataFragment | null };

export type MenuSectionDataFragment = { label?: string | null, groups?: Array<MenuGroupDataFragment> | null, link?: LinkDataFragment | null };

/**
 * customersMessage separates the customer's own messages from the others. Since it can be null,
 * compare it with true instead of relying on authorName.
 */
export type MessageDataFragment = { createdAt?: string | null, text?: string | null, authorName?: string | null, customersMessage?: boolean | null };

/**
 * The common form of an amount. Both parts are nullable, so an amount of 0 must be told apart from
 * a missing one with a null check; a truth test would treat a free item as having no price.
 */
export type MoneyDataFragment = { amount?: number | null, currency?: string | null };

export type NavigationItemDataFragment = { title?: string | null, link?: LinkDataFragment | null };

export type NavigationSectionDataFragment = { title?: string | null, type?: string | null, items?: Array<NavigationItemDataFragment> | null };

export type OpeningHourDataFragment = { day?: string | null, time?: string | null };

/**
 * Has both products and items: the first are full products, the second are cart lines with
 * quantity and variant. Quantities can be read from items only.
 */
export type OrderDataFragment = { id?: string | null, createdAt?: string | null, trackingNumber?: string | null, trackingUrl?: string | null, onlyDigitalVouchers?: boolean | null, products?: Array<ProductDataFragment> | null, totalPrice?: MoneyDataFragment | null, totalPriceCzk?: MoneyDataFragment | null, country?: CountryDataFragment | null, carrier?: CarrierDataFragment | null, payment?: PaymentDataFragment | null, pickupPoint?: PickupPointDataFragment | null, deliveryAddress?: AddressDataFragment | null, billingAddress?: AddressDataFragment | null, items?: Array<CartProductDataFragment> | null, vouchers?: Array<VoucherDataFragment> | null, messages?: Array<MessageDataFragment> | null, states?: Array<OrderStateDataFragment> | null, additionalServices?: Array<AdditionalServiceDataFragment> | null, gifts?: Array<GiftDataFragment> | null };

/**
 * A separate shape from OrderDataFragment, with other names for similar things: trackingLink
 * instead of trackingUrl, and carrierName instead of a carrier object. The two can't be swapped in
 * a component without mapping.
 */
export type OrderDetailDataFragment = { id?: string | null, createdAt?: string | null, trackingLink?: string | null, carrierName?: string | null, paymentName?: string | null, invoiceUrl?: string | null, cancelable?: boolean | null, extendable?: boolean | null, readyForPickupAtStore?: boolean | null, pickupAtStore?: boolean | null, prices?: OrderPricesDataFragment | null, state?: OrderStateDataFragment | null, stateHistory?: Array<OrderStateDataFragment> | null, deliveryAddress?: AddressDataFragment | null, billingAddress?: AddressDataFragment | null, products?: Array<OrderProductDataFragment> | null, additionalServices?: Array<AdditionalServiceDataFragment> | null, pickupInfo?: PickupInfoDataFragment | null };

/**
 * The short form for order lists. Its products are links with an image, so they have no quantity
 * or price; those come with OrderDetailDataFragment.
 */
export type OrderListItemDataFragment = { id?: string | null, createdAt?: string | null, trackingLink?: string | null, readyForPickupAtStore?: boolean | null, pickupAtStore?: boolean | null, totalPrice?: MoneyDataFragment | null, state?: OrderStateDataFragment | null, products?: Array<(
    { image?: string | null }
    & LinkDataFragment
  )> | null };

/**
 * paid is kept apart from total, and each part can be null. Treat a missing part as unknown and
 * not as zero when the parts are shown in a sum.
 */
export type OrderPricesDataFragment = { total?: MoneyDataFragment | null, paid?: MoneyDataFragment | null, discounts?: MoneyDataFragment | null, products?: MoneyDataFragment | null, shipping?: MoneyDataFragment | null };

/**
 * quantityRefunded and removedFromOrder are separate fields, so a line can still be listed after
 * it was removed. Filter on removedFromOrder if only the remaining lines matter.
 */
export type OrderProductDataFragment = { id?: string | null, name?: string | null, ean?: string | null, quantity?: number | null, quantityRefunded?: number | null, attributes?: string | null, removedFromOrder?: boolean | null, price?: MoneyDataFragment | null, link?: (
    { image?: string | null }
    & LinkDataFragment
  ) | null };

/**
 * Used for the current state as well as for each entry of the history. The active flag and
 * occurredAt are both nullable, so a state may come without a time.
 */
export type OrderStateDataFragment = { type?: string | null, title?: string | null, active?: boolean | null, category?: string | null, group?: string | null, occurredAt?: string | null, subgroup?: string | null };

export type OutfitDataFragment = { id?: string | null, image?: string | null, url?: string | null, products?: Array<OutfitProductDataFragment> | null };

/**
 * The same outfit without its products. Every OutfitDataFragment also satisfies this type, so code
 * that needs only the picture and url can ask for the smaller one.
 */
export type OutfitDataPartialFragment = { id?: string | null, image?: string | null, url?: string | null };

export type OutfitFilterDataFragment = { type?: string | null, name?: string | null, items?: Array<OutfitFilterItemDataFragment> | null };

export type OutfitFilterItemDataFragment = { name?: string | null, id?: string | null, count?: number | null, selected?: boolean | null };

/**
 * Wraps a product with its own image and url, and the inner product may be null. The similar flag
 * belongs to the place in the outfit, not to the product.
 */
export type OutfitProductDataFragment = { image?: string | null, id?: string | null, url?: string | null, similar?: boolean | null, product?: ProductDataFragment | null };

export type OutfitShowcaseDataFragment = { title?: string | null, link?: LinkDataFragment | null, outfits?: Array<OutfitDataFragment> | null };

/**
 * Offers a redirectUrl as well as an orderId and clientId, each nullable. The fields that the
 * chosen way of paying needs have to be checked one by one.
 */
export type PayPalPaymentSessionDataFragment = { gateway?: string | null, paymentId?: string | null, orderId?: string | null, clientId?: string | null, redirectUrl?: string | null };

/**
 * paymentDetails is null-safe as a whole and in each part, so show the bank data field by field.
 * The priceMoney in here belongs to the payment method and not to the cart.
 */
export type PaymentDataFragment = { title?: string | null, description?: string | null, id?: string | null, icon?: string | null, type?: string | null, priceMoney?: MoneyDataFragment | null, paymentDetails?: { accountNumber?: string | null, iban?: string | null, qr?: string | null, swift?: string | null, variableSymbol?: string | null } | null };

/**
 * Unlike the sessions of initSession, this one has typed payment methods. It reaches the caller
 * through the payload of a saved raffle registration.
 */
export type PaymentDetailDataFragment = { clientKey?: string | null, component?: string | null, environment?: string | null, paymentMethods?: Array<PaymentMethodDataFragment> | null };

export type PaymentMethodDataFragment = { name?: string | null, brands?: Array<string> | null, type?: string | null };

/**
 * Appears both in initSession and in completeSession, so a payment can be reported as settled or
 * failed at either step. A null success is neither, and needs its own handling.
 */
export type PaymentStatusDataFragment = { success?: boolean | null };

export type PhoneCountryCodeDataFragment = { title?: string | null, countryIsoCode?: string | null, flag?: string | null, prefix?: string | null };

export type PickupInfoDataFragment = { pickupTimeExtended?: boolean | null, reservedUntil?: string | null };

/**
 * The address is a StoreAddressDataFragment with nested coordinates, so a map marker needs two
 * checks before lat and lon can be read. distance is a number with no unit in the type.
 */
export type PickupPointDataFragment = { id?: string | null, pickupPointCarrier?: string | null, iconName?: string | null, distance?: number | null, address?: StoreAddressDataFragment | null, openingHours?: Array<OpeningHourDataFragment> | null };

export type ProductAttributeColorDataFragment = { title?: string | null, id?: string | null, name?: string | null };

/**
 * The full product shape that showcases, outfits and the detail page share. Note the double step
 * to the amount: price holds several Money objects, so the plain one is
 * `product.price?.price?.amount`.
 */
export type ProductDataFragment = { id?: string | null, sku?: string | null, name?: string | null, fullName?: string | null, mobileAppOnly?: boolean | null, mainCategory?: CategoryDataFragment | null, hierarchy?: Array<CategoryDataFragment> | null, categories?: Array<CategoryDataFragment> | null, price?: ProductPriceDataFragment | null, manufacturer?: ManufacturerDataFragment | null, productBadges?: Array<BadgeDataFragment> | null, publicVoucher?: PublicVoucherDataFragment | null, images?: { cover?: Array<ProductImageDataFragment> | null, all?: Array<ProductImageDataFragment> | null, coverWoman?: Array<ProductImageDataFragment> | null } | null, video?: Array<{ poster?: string | null, size?: string | null, src?: string | null }> | null, linkedProducts?: Array<LinkedProductDataFragment> | null };

export type ProductDetailCampaignDataFragment = { id?: string | null, type?: string | null, text?: CampaignTextDataFragment | null, button?: CampaignButtonDataFragment | null, icons?: { mobile?: string | null } | null };

/**
 * Wraps a ProductDataFragment and adds what only a detail page needs. The brand text appears in
 * the type twice, inline and as BrandDataFragment, which describes a single object in the
 * response.
 */
export type ProductDetailDataFragment = { description?: string | null, discountVoucherAllowed?: boolean | null, hasSizetable?: boolean | null, sizetableUrl?: string | null, isVoucher?: boolean | null, url?: string | null, fbEventId?: string | null, hasOutfit?: boolean | null, brand?: (
    { description?: string | null, perex?: string | null }
    & BrandDataFragment
  ) | null, product?: ProductDataFragment | null, bundles?: Array<BundleDataFragment> | null, colorVariations?: Array<ColorVariantsDataFragment> | null, delivery?: DeliveryDataFragment | null, topBrands?: Array<TopBrandDataFragment> | null, properties?: Array<ProductPropertyGroupDataFragment> | null, attributes?: { color?: ProductAttributeColorDataFragment | null } | null, campaignList?: Array<ProductDetailCampaignDataFragment> | null, hreflang?: Array<{ locale?: string | null, url?: string | null }> | null, customization?: CustomizationDataFragment | null };

/**
 * __typename is the only key here that is neither optional nor nullable, because the fragment asks
 * for it by name. It lets code tell a collection from a ProductFilterItem when both pass through
 * the same function.
 */
export type ProductFilterCollectionDataFragment = { __typename: 'ProductFilterCollection', name?: string | null, sortKey?: string | null, type?: string | null, typeName?: string | null, key?: string | null, items?: Array<ProductFilterCollectionItemDataFragment> | null, all?: Array<ProductFilterCollectionItemDataFragment> | null };

/**
 * id is an object here, not a string as in ProductFilterItemDataFragment. Using it as a list key
 * or comparing it with === would therefore go wrong; compare its value instead.
 */
export type ProductFilterCollectionItemDataFragment = { name?: string | null, nameEn?: string | null, typeName?: string | null, count?: number | null, priority?: number | null, selected?: boolean | null, id?: ProductFilterCollectionItemIdDataFragment | null };

export type ProductFilterCollectionItemIdDataFragment = { type?: string | null, name?: string | null, value?: string | null };

/**
 * A filter can bring plain items, collections or both, as either array may be null. Rendering has
 * to look at the two independently.
 */
export type ProductFilterDataFragment = { name?: string | null, type?: string | null, position?: number | null, items?: Array<ProductFilterItemDataFragment> | null, collections?: Array<ProductFilterCollectionDataFragment> | null };

/**
 * Keeps value as a string next to id and can carry a price. Its __typename has another literal
 * than that of the collection, which lets the compiler narrow a union of the two.
 */
export type ProductFilterItemDataFragment = { __typename: 'ProductFilterItem', id?: string | null, name?: string | null, value?: string | null, count?: number | null, selected?: boolean | null, nameEn?: string | null, price?: MoneyDataFragment | null };

export type ProductImageDataFragment = { small?: string | null, large?: string | null, medium?: string | null };

export type ProductInformationDataFragment = { description?: string | null, shortDescription?: string | null, video?: { url?: string | null, categoryId?: string | null, id?: string | null } | null };

/**
 * Close to ProductDataFragment, but with other names: badges for productBadges and productPrice
 * for price. It also has a link and a color, so a shared product tile needs an adapter for the two
 * shapes.
 */
export type ProductListItemDataFragment = { id?: string | null, name?: string | null, fullName?: string | null, link?: string | null, badges?: Array<BadgeDataFragment> | null, color?: ColorDataFragment | null, mainCategory?: CategoryDataFragment | null, productPrice?: ProductPriceDataFragment | null, images?: { cover?: Array<ProductImageDataFragment> | null, coverWoman?: Array<ProductImageDataFragment> | null } | null };

/**
 * The page is asked for through ProductListingInput.page, and nextPage here is the number to ask
 * for next. It is nullable, so check it before another page is requested.
 */
export type ProductListingDataFragment = { total?: number | null, title?: string | null, nextPage?: number | null, items?: Array<ProductListItemDataFragment> | null, filters?: Array<ProductFilterDataFragment> | null, sorting?: Array<ProductSortingItemDataFragment> | null, sublinks?: Array<LinkDataFragment> | null };

/**
 * Eight independent fields, most of them Money objects. unitPrice, unitTax and unitPriceWithoutTax
 * are separate values from the response, so none has to be derived from the others.
 */
export type ProductPriceDataFragment = { sale?: ProductPriceSaleDataFragment | null, price?: MoneyDataFragment | null, unitPriceWithoutTax?: MoneyDataFragment | null, priceCzk?: MoneyDataFragment | null, unitPrice?: MoneyDataFragment | null, unitTax?: MoneyDataFragment | null, doubleDiscountPrice?: MoneyDataFragment | null, retailPrice?: MoneyDataFragment | null };

export type ProductPriceSaleDataFragment = { percentage?: number | null, discountWithoutTax?: MoneyDataFragment | null, discountWithoutTaxCzk?: MoneyDataFragment | null };

/**
 * Three levels deep: groups, properties and their items. Value and description are both nullable,
 * so an item may carry just one of them.
 */
export type ProductPropertyGroupDataFragment = { name?: string | null, properties?: Array<{ id?: string | null, label?: string | null, items?: Array<{ id?: string | null, description?: string | null, value?: string | null }> | null }> | null };

export type ProductShowcaseDataFragment = { title?: string | null, link?: LinkDataFragment | null, products?: Array<ProductDataFragment> | null };

export type ProductSizeGroupDataFragment = { name?: string | null, values?: Array<string> | null };

export type ProductSizeTypeDataFragment = { title?: string | null, id?: string | null, image?: string | null, groups?: Array<ProductSizeGroupDataFragment> | null };

/**
 * Shared by product listings and customer lists. Its orderWay is a string, so it needs narrowing
 * to OrderWay before it goes back into a listing input.
 */
export type ProductSortingItemDataFragment = { name?: string | null, selected?: boolean | null, orderBy?: string | null, orderWay?: string | null };

/**
 * The overall quantity stands next to the variants, which have quantities of their own. Choosing a
 * size needs the variant's numbers and not the total.
 */
export type ProductStockAvailabilityDataFragment = { quantity?: number | null, variants?: Array<ProductVariantDataFragment> | null };

/**
 * quantity separates online from total, so a variant can have stock in total and none online. A
 * variant also lists its size under several names, as sizes is an array.
 */
export type ProductVariantDataFragment = { id?: string | null, delay?: boolean | null, ean?: string | null, sizeId?: string | null, sources?: Array<string> | null, quantity?: { online?: number | null, total?: number | null } | null, sizes?: Array<{ name?: string | null, value?: string | null }> | null };

export type PromoStripeDataFragment = { id?: string | null, name?: string | null, text?: string | null, type?: string | null, button?: CampaignButtonDataFragment | null };

/**
 * The resulting prices are bare numbers with one shared currencyCode, so they have to be combined
 * into a Money object before common price code can show them. mobileAppOnly and loginRequired are
 * conditions to check before the code is offered.
 */
export type PublicVoucherDataFragment = { id?: string | null, code?: string | null, discountPercent?: number | null, margin?: number | null, resultPrice?: number | null, resultPriceWithoutVat?: number | null, currencyCode?: string | null, mobileAppOnly?: boolean | null, loginRequired?: boolean | null };

export type RaffleCarrierDataFragment = { name?: string | null, deliveryTime?: string | null, price?: MoneyDataFragment | null };

/**
 * Not the same as CountryDataFragment: it brings the raffle carriers with their prices and has no
 * customs fields. It comes from the countries query, not from the checkout.
 */
export type RaffleCountryDataFragment = { name?: string | null, isoCode?: string | null, carriers?: Array<RaffleCarrierDataFragment> | null };

/**
 * Three separate times, openedAt, publishedAt and closedAt, are text and can be null. The status
 * field is delivered as well, so it need not be worked out from the times.
 */
export type RaffleProductDataFragment = { id?: string | null, code?: string | null, title?: string | null, subtitle?: string | null, slug?: string | null, description?: string | null, status?: string | null, openedAt?: string | null, publishedAt?: string | null, closedAt?: string | null, headliner?: boolean | null, url?: string | null, images?: Array<{ medium?: string | null, large?: string | null }> | null, price?: MoneyDataFragment | null, sizeSet?: SizeSetDataFragment | null };

/**
 * The smallest session: besides the ids there is only the address to go to. A null redirectUrl
 * leaves nothing to continue with and has to be treated as a failure.
 */
export type RedirectPaymentSessionDataFragment = { gateway?: string | null, paymentId?: string | null, redirectUrl?: string | null };

export type RelatedCategoryDataFragment = { id?: string | null, name?: string | null, url?: string | null };

export type ReleaseSearchItemDataFragment = { name?: string | null, id?: string | null, title?: string | null, url?: string | null, image?: string | null, color?: string | null, price?: MoneyDataFragment | null };

export type ReviewDataFragment = { id?: string | null, date?: string | null, name?: string | null, rating?: number | null, text?: string | null, translatable?: boolean | null };

/**
 * paymentDetail can be null, so a saved registration doesn't always bring payment data along. Test
 * for it before a payment step is opened.
 */
export type SaveRaffleRegistrationPayloadDataFragment = { registrationId?: string | null, paymentDetail?: PaymentDetailDataFragment | null };

export type ScratchCardDataFragment = { id?: string | null, title?: string | null, description?: string | null, expiration?: string | null, scratchCardImage?: string | null, prize?: ScratchCardPrizeDataFragment | null };

/**
 * Writes its link out inline and without the image field, so it isn't a complete LinkDataFragment.
 * Because the fields there are optional, it can still be passed where one is accepted.
 */
export type ScratchCardPrizeDataFragment = { title?: string | null, image?: string | null, code?: string | null, hint?: string | null, subtitle?: string | null, link?: { title?: string | null, url?: string | null, slug?: string | null, deeplink?: DeeplinkRedirectDataFragment | null } | null };

export type SearchItemDataFragment = { url?: string | null, id?: string | null, name?: string | null, deeplink?: DeeplinkRedirectDataFragment | null };

export type ShopDataFragment = { id?: string | null, name?: string | null, url?: string | null, site?: string | null, language?: string | null, currency?: string | null, countryName?: string | null };

export type SizeDataFragment = { id?: string | null, cm?: string | null, ean?: string | null, eur?: string | null, pieces?: number | null, uk?: string | null, us?: string | null };

/**
 * A row of the table is an object with items, not an array of cells. Reading a cell is therefore
 * `sizeTable[r].items[c].value`, with a null check at each step.
 */
export type SizeGuideDataFragment = { title?: string | null, image?: string | null, type?: string | null, information?: Array<{ text?: string | null, title?: string | null }> | null, notes?: Array<{ title?: string | null, text?: string | null }> | null, sizeTable?: Array<{ items?: Array<{ title?: string | null, value?: string | null }> | null }> | null };

/**
 * kind is a string here although SizeKind exists, so comparing it with 'MEN' isn't checked for
 * completeness. The sizes belong to the raffle product that holds the set.
 */
export type SizeSetDataFragment = { kind?: string | null, sizes?: Array<SizeDataFragment> | null };

export type StoreAddressDataFragment = { city?: string | null, name?: string | null, street?: string | null, zip?: string | null, coordinates?: CoordinatesDataFragment | null };

/**
 * Has its address and opening hours written out inline, but with the same keys as
 * StoreAddressDataFragment and OpeningHourDataFragment. closedHours comes in addition and has to
 * be considered before a store is shown as open.
 */
export type StoreDataFragment = { map?: string | null, address?: { city?: string | null, name?: string | null, street?: string | null, zip?: string | null, coordinates?: { lat?: number | null, lon?: number | null } | null } | null, closedHours?: Array<{ closedFrom?: string | null, closedTo?: string | null, reason?: string | null }> | null, openingHours?: Array<{ day?: string | null, time?: string | null }> | null };

export type TopBrandDataFragment = { url?: string | null, name?: string | null };

/**
 * Seven amounts, each with a twin ending in Czk, which makes fourteen Money fields. Take both
 * halves of a calculation from the same column, or two currencies may be mixed.
 */
export type TransactionDataDataFragment = { storeName?: string | null, customerName?: string | null, customerType?: string | null, guest?: boolean | null, discountRate?: number | null, customerOriginId?: string | null, productsPriceWithoutTax?: MoneyDataFragment | null, productsPriceWithoutTaxCzk?: MoneyDataFragment | null, productsTax?: MoneyDataFragment | null, productsTaxCzk?: MoneyDataFragment | null, shippingPrice?: MoneyDataFragment | null, shippingPriceCzk?: MoneyDataFragment | null, shippingPriceWithoutTax?: MoneyDataFragment | null, shippingPriceWithoutTaxCzk?: MoneyDataFragment | null, discountWithoutTax?: MoneyDataFragment | null, discountWithoutTaxCzk?: MoneyDataFragment | null, discountTax?: MoneyDataFragment | null, discountTaxCzk?: MoneyDataFragment | null, tax?: MoneyDataFragment | null, taxCzk?: MoneyDataFragment | null, shopTransactionData?: { originId?: string | null, defaultCountryIsoCode?: string | null, defaultLanguage?: string | null } | null };

/**
 * position and previousPosition allow a change to be shown, for example from 5 to 2 as three
 * places up. previousPosition can be null, and the subtraction would then treat it as 0 if it
 * weren't checked.
 */
export type TrendingProductDataFragment = { id?: string | null, title?: string | null, colorway?: string | null, position?: number | null, previousPosition?: number | null, streakDays?: number | null, image?: ProductImageDataFragment | null, link?: LinkDataFragment | null };

export type TwistoPaymentSessionDataFragment = { paymentId?: string | null, gateway?: string | null, payload?: string | null, publicKey?: string | null, uuid?: string | null };

export type UniqueSellingPropositionDataFragment = { title?: string | null, id?: string | null, description?: string | null, icon?: string | null };

/**
 * Its priceMoney is spelled out with amount and currency instead of using MoneyDataFragment. The
 * structure is the same, so price code accepts it.
 */
export type VoucherDataFragment = { name?: string | null, description?: string | null, code?: string | null, type?: string | null, priceMoney?: { amount?: number | null, currency?: string | null } | null };

/**
 * Marks an operation without variables. An index signature of never accepts `{}` but rejects an
 * object with a real property, such as { page: 1 }.
 */
export type ActiveFeaturesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A list of plain strings, or null. Treat a missing list as "no feature known" and keep that apart
 * from an empty one if the difference matters while loading.
 */
export type ActiveFeaturesQuery = { activeFeatures?: Array<string> | null };

/**
 * Adding and removing an additional service take the same single variable. It is a bare id under
 * the name additionalService, not an input object.
 */
export type AddAdditionalServiceMutationVariables = Exact<{
  additionalService: Scalars['ID']['input'];
}>;


export type AddAdditionalServiceMutation = { CartOps?: { addAdditionalService?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type AddDeviceTokenMutationVariables = Exact<{
  input: DeviceInput;
}>;


export type AddDeviceTokenMutation = { addDeviceToken?: { success?: boolean | null } | null };

export type AddProductMutationVariables = Exact<{
  variant: Scalars['ID']['input'];
  /**
   * GraphQL turns a single value into a list of one, so the type accepts both forms: one field
   * object is equal to an array holding it. Keep arrays in code that reads the value back, since
   * `.map` doesn't exist on the single form.
   */
  customizationFields?: InputMaybe<Array<CustomizationFieldInput> | CustomizationFieldInput>;
}>;


/**
 * The operation's result lies two steps down, in CartOps.addProduct.cart, and each step can be
 * null. A missing cart therefore doesn't say which level failed.
 */
export type AddProductMutation = { CartOps?: { addProduct?: { fbEventId?: string | null, cart?: CartDataFragment | null } | null } | null };

export type AddVoucherMutationVariables = Exact<{
  input: VoucherInput;
}>;


export type AddVoucherMutation = { CartOps?: { addVoucher?: { cart?: CartDataFragment | null } | null } | null };

export type AdditionalServicesQueryVariables = Exact<{ [key: string]: never; }>;


export type AdditionalServicesQuery = { checkout?: { additionalServices?: Array<AdditionalServiceDataFragment> | null } | null };

/**
 * addressId is a String in this query but an ID in the address mutations. Both are string in
 * TypeScript, so the same value can be passed to either.
 */
export type AddressQueryVariables = Exact<{
  addressId?: InputMaybe<Scalars['String']['input']>;
}>;


export type AddressQuery = { formSchema?: { address?: string | null } | null };

export type AvailabilityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type AvailabilityQuery = { products?: { availability?: ProductStockAvailabilityDataFragment | null } | null };

/**
 * The language is optional, so the query can run before one is known. The result marks proposals
 * with suggested, one level above the shop data.
 */
export type AvailableShopsQueryVariables = Exact<{
  language?: InputMaybe<Scalars['String']['input']>;
}>;


export type AvailableShopsQuery = { availableShops?: Array<{ suggested?: boolean | null, shop?: ShopDataFragment | null }> | null };

/**
 * Both variables may be left out, and the arguments are then not sent at all. What count and boost
 * fall back to isn't visible on this side.
 */
export type BestSellingQueryVariables = Exact<{
  count?: InputMaybe<Scalars['Int']['input']>;
  boost?: InputMaybe<Scalars['Boolean']['input']>;
}>;


export type BestSellingQuery = { products?: { showcases?: { bestsellers?: ProductShowcaseDataFragment | null } | null } | null };

export type CancelOrderMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The result is a nullable boolean, so a request can come back without an error and still not have
 * cancelled anything. Check for true before the order is shown as cancelled.
 */
export type CancelOrderMutation = { CartOps?: { cancelOrder?: { result?: boolean | null } | null } | null };

/**
 * One product of an order is addressed by the order's id together with the ean, so both are
 * needed. OrderProductDataFragment delivers the ean, but as a nullable field.
 */
export type CancelOrderProductMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  ean: Scalars['String']['input'];
}>;


export type CancelOrderProductMutation = { CartOps?: { cancelOrderProduct?: { result?: boolean | null } | null } | null };

export type CartQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null cart is a normal outcome for the type, so a caller can't take the presence of a response
 * for the presence of a cart.
 */
export type CartQuery = { cart?: CartDataFragment | null };

export type ChangeCarrierMutationVariables = Exact<{
  input: ChangeCarrierInput;
}>;


/**
 * Returns the checkout with the cart because the offered choices are part of the checkout.
 * Updating only the cart from this result would leave an older list of payments or carriers on
 * screen.
 */
export type ChangeCarrierMutation = { CartOps?: { changeCarrier?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type ChangeCountryMutationVariables = Exact<{
  input: ChangeCountryInput;
}>;


export type ChangeCountryMutation = { CartOps?: { changeCountry?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type ChangeFullAddressMutationVariables = Exact<{
  input: FullAddressInput;
}>;


/**
 * Brings viewerEcommerce in addition to cart and checkout. Address changes thus touch three pieces
 * of loaded data, and all three are available from one response.
 */
export type ChangeFullAddressMutation = { CartOps?: { changeFullAddress?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type ChangePartialAddressMutationVariables = Exact<{
  input: PartialAddressInput;
}>;


/**
 * paymentUrl is the one field that the full address mutation doesn't have. It can be null, so a
 * redirect must depend on its presence.
 */
export type ChangePartialAddressMutation = { CartOps?: { changePartialAddress?: { paymentUrl?: string | null, cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type ChangePaymentMutationVariables = Exact<{
  input: ChangePaymentInput;
}>;


export type ChangePaymentMutation = { CartOps?: { changePayment?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type CheckoutQueryVariables = Exact<{ [key: string]: never; }>;


export type CheckoutQuery = { checkout?: CheckoutDataFragment | null };

export type CheckoutCarriersQueryVariables = Exact<{ [key: string]: never; }>;


export type CheckoutCarriersQuery = { checkout?: { carriers?: Array<CarrierDataFragment> | null } | null };

export type CheckoutPaymentsQueryVariables = Exact<{ [key: string]: never; }>;


export type CheckoutPaymentsQuery = { checkout?: { payments?: Array<PaymentDataFragment> | null } | null };

/**
 * Needs both the id and a token. The answer holds no cart, only a result text, so the cart has to
 * be loaded afterwards to see what was copied.
 */
export type CloneMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  token: Scalars['String']['input'];
}>;


export type CloneMutation = { CartOps?: { clone?: { result?: string | null } | null } | null };

export type CodeVerifyMutationVariables = Exact<{
  code: Scalars['String']['input'];
}>;


/**
 * The answer sits under phoneVerification.verify. False and null are different states: the first
 * is an answer, the second is none.
 */
export type CodeVerifyMutation = { CartOps?: { phoneVerification?: { verify?: boolean | null } | null } | null };

/**
 * Uuid is just string in TypeScript, so an orderId passed by mistake compiles. The paymentId comes
 * from the payment session that initSession returned.
 */
export type CompleteSessionMutationVariables = Exact<{
  paymentId: Scalars['Uuid']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
  /**
   * JSONString expects serialized text, in contrast to actionData in the result, which is an
   * already parsed value of unknown shape.
   */
  additionalData?: InputMaybe<Scalars['JSONString']['input']>;
}>;


/**
 * A union that __typename splits: after a test for 'PaymentAction' the compiler allows actionData,
 * and after 'PaymentStatus' it allows success. Handle null separately, since it belongs to neither
 * branch.
 */
export type CompleteSessionMutation = { PaymentOps?: { completeSession?:
      | { __typename: 'PaymentAction', actionData?: unknown | null }
      | (
        { __typename: 'PaymentStatus' }
        & PaymentStatusDataFragment
      )
     | null } | null };

export type ConfigurationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The version is text, so comparing with < would order '10.0.0' before '9.0.0'. Split it into
 * numbers before deciding whether an update is due.
 */
export type ConfigurationQuery = { configuration?: { latestMobileAppVersion?: string | null } | null };

export type ConsentsQueryVariables = Exact<{
  event: ConsentEvent;
}>;


/**
 * The title comes in three pieces, titlePerex, titleLink and titleSuffix, so that the middle one
 * can link to detailUrl. The versionId is the value to send back with the answer.
 */
export type ConsentsQuery = { formSchema?: { consents?: Array<{ detailUrl?: string | null, titleLink?: string | null, titlePerex?: string | null, titleSuffix?: string | null, versionId?: string | null }> | null } | null };

export type ContactFormQueryVariables = Exact<{ [key: string]: never; }>;


export type ContactFormQuery = { checkout?: { contactForm?: ContactFormDataFragment | null } | null };

export type CountriesQueryVariables = Exact<{ [key: string]: never; }>;


export type CountriesQuery = { releases?: { countries?: Array<RaffleCountryDataFragment> | null } | null };

export type CreateAddressMutationVariables = Exact<{
  input: AddressInput;
}>;


export type CreateAddressMutation = { CustomerOps?: { createAddress?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type CreateOrderMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns the order's two keys along with a paymentLink. No cart is part of the answer, so a cart
 * held in memory still shows the old contents until it is loaded again.
 */
export type CreateOrderMutation = { CartOps?: { createOrder?: { orderId?: string | null, secureKey?: string | null, paymentLink?: LinkDataFragment | null } | null } | null };

export type CreateUserMutationVariables = Exact<{
  input: CreateCustomerInput;
  /**
   * Optional, as a device may have no token. Leave the variable out in that case; an object with
   * empty texts would be a real device to the type.
   */
  device?: InputMaybe<DeviceInput>;
}>;


export type CreateUserMutation = { CustomerOps?: { create?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type CustomerQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Two separate root fields, viewer and viewerEcommerce, either of which can be null without the
 * other. The customer mutations return them under the same two names.
 */
export type CustomerQuery = { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null };

export type CustomerListAddProductMutationVariables = Exact<{
  input: CustomerListInput;
}>;


/**
 * Answers with all affected lists in customerLists, as removing and deleting do. Creating and
 * updating answer with one customerList instead.
 */
export type CustomerListAddProductMutation = { CustomerListOps?: { addProduct?: { customerLists?: Array<CustomerListDataFragment> | null } | null } | null };

export type CustomerListCreateMutationVariables = Exact<{
  input: CustomerListDetailInput;
  /**
   * A String here, while CustomerListInput.productId is an ID; both accept the same text. With it
   * a list can be created with a first product in a single call.
   */
  productId?: InputMaybe<Scalars['String']['input']>;
}>;


export type CustomerListCreateMutation = { CustomerListOps?: { create?: { customerList?: CustomerListDataFragment | null } | null } | null };

export type CustomerListDeleteMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type CustomerListDeleteMutation = { CustomerListOps?: { delete?: { customerLists?: Array<CustomerListDataFragment> | null } | null } | null };

export type CustomerListRemoveProductMutationVariables = Exact<{
  input: CustomerListInput;
}>;


export type CustomerListRemoveProductMutation = { CustomerListOps?: { removeProduct?: { customerLists?: Array<CustomerListDataFragment> | null } | null } | null };

export type CustomerListUpdateMutationVariables = Exact<{
  /**
   * Stands beside the input, which has an optional id too. This variable is the required one and
   * is passed as the mutation's own argument.
   */
  id: Scalars['ID']['input'];
  input: CustomerListDetailInput;
}>;


export type CustomerListUpdateMutation = { CustomerListOps?: { update?: { customerList?: CustomerListDataFragment | null } | null } | null };

export type CustomerListsDetailQueryVariables = Exact<{
  /**
   * Despite its type of ID, this takes the uuid of a list. CustomerListDataFragment carries uuid
   * and id, and both are strings, so a mix-up isn't caught by the compiler.
   */
  uuid: Scalars['ID']['input'];
  page?: InputMaybe<Scalars['Int']['input']>;
}>;


export type CustomerListsDetailQuery = { customerLists?: { detail?: CustomerListDetailDataFragment | null } | null };

export type CustomerListsListingQueryVariables = Exact<{
  input: CustomerListListingInput;
}>;


/**
 * Includes tags, sorting and types with the lists, each with its selected flag. One response is
 * enough to draw both the list page and its controls.
 */
export type CustomerListsListingQuery = { customerLists?: { listing?: CustomerListListingDataFragment | null } | null };

export type CustomerListsTagsQueryVariables = Exact<{ [key: string]: never; }>;


export type CustomerListsTagsQuery = { customerLists?: { tags?: Array<CustomerListTagDataFragment> | null } | null };

export type CustomerListsTopUsersQueryVariables = Exact<{ [key: string]: never; }>;


export type CustomerListsTopUsersQuery = { customerLists?: { topUsers?: Array<CustomerListUserDataFragment> | null } | null };

export type DetectDeeplinkRedirectQueryVariables = Exact<{
  /**
   * Optional and nullable, so the query can be sent without a url. The result may be null too,
   * which is the case to treat as "no deeplink".
   */
  url?: InputMaybe<Scalars['String']['input']>;
}>;


export type DetectDeeplinkRedirectQuery = { detectDeeplinkRedirect?: DeeplinkRedirectDataFragment | null };

export type ExtendPickupTimeMutationVariables = Exact<{
  orderId: Scalars['ID']['input'];
}>;


/**
 * Only the new reservation time comes back, not the order. An order detail that is already loaded
 * keeps its old pickupInfo.reservedUntil unless it is updated with this value.
 */
export type ExtendPickupTimeMutation = { CartOps?: { extendPickupTime?: { reservedUntil?: string | null } | null } | null };

export type FastCheckoutMutationVariables = Exact<{ [key: string]: never; }>;


export type FastCheckoutMutation = { CartOps?: { fastCheckout?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type FollowBrandMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Following and unfollowing return the whole customer but no viewerEcommerce. The brands array of
 * the viewer is the place to read the new state from.
 */
export type FollowBrandMutation = { CustomerOps?: { followBrand?: { viewer?: CustomerDataFragment | null } | null } | null };

export type ForgottenPasswordFormQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The form comes as one string, to be parsed where it is used. The other formSchema queries, apart
 * from consents, follow the same pattern with a different field name.
 */
export type ForgottenPasswordFormQuery = { formSchema?: { forgottenPassword?: string | null } | null };

export type ForgottenPasswordSetNewPasswordFormQueryVariables = Exact<{ [key: string]: never; }>;


export type ForgottenPasswordSetNewPasswordFormQuery = { formSchema?: { setNewPassword?: string | null } | null };

export type GiftGuideQueryVariables = Exact<{
  input: GiftGuideInput;
}>;


/**
 * Puts the event, the selling points and the listing side by side, each nullable. The listing can
 * thus be missing while the page header is still complete.
 */
export type GiftGuideQuery = { giftGuide?: { event?: EventDataFragment | null, uniqueSellingPropositions?: Array<UniqueSellingPropositionDataFragment> | null, listing?: GiftGuideListingDataFragment | null } | null };

export type GiftPageQueryVariables = Exact<{ [key: string]: never; }>;


export type GiftPageQuery = { pages?: { giftPage?: GiftPageDataFragment | null } | null };

export type GiftVouchersQueryVariables = Exact<{ [key: string]: never; }>;


export type GiftVouchersQuery = { giftVouchers?: { title?: string | null, description?: string | null, items?: Array<LinkDataFragment> | null } | null };

export type HomePageQueryVariables = Exact<{
  /**
   * One variable that feeds the homepage field and two campaign fields. Its type is SizeKind, so a
   * Gender value from the customer has to be translated first.
   */
  gender?: InputMaybe<SizeKind>;
}>;


export type HomePageQuery = { homepage?: { brands?: Array<BrandIconDataFragment> | null, categories?: Array<CategoryTileDataFragment> | null, latestProducts?: Array<ProductDataFragment> | null } | null, campaigns?: { carousel?: Array<CampaignDataFragment> | null, square?: Array<CampaignDataFragment> | null } | null };

export type InStoreByOrderQueryVariables = Exact<{
  orderId: Scalars['ID']['input'];
}>;


export type InStoreByOrderQuery = { products?: { showcases?: { inStoreByOrder?: ProductShowcaseDataFragment | null } | null } | null };

export type InitSessionMutationVariables = Exact<{
  orderId: Scalars['String']['input'];
  /**
   * Called secureToken here, while orderSearch and recreateFromOrder name their text secureKey.
   * Variables are matched by name, so an object built for one of those operations doesn't fit this
   * one.
   */
  secureToken: Scalars['String']['input'];
  returnUrl?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * Six possible answers, told apart by __typename. PaymentStatus is one of them, so a caller must
 * be ready for an immediate outcome instead of a session, and null needs a branch of its own.
 */
export type InitSessionMutation = { PaymentOps?: { initSession?:
      | (
        { __typename: 'AdyenPaymentSession' }
        & AdyenPaymentSessionDataFragment
      )
      | (
        { __typename: 'KlarnaPaymentSession' }
        & KlarnaPaymentSessionDataFragment
      )
      | (
        { __typename: 'PayPalPaymentSession' }
        & PayPalPaymentSessionDataFragment
      )
      | (
        { __typename: 'PaymentStatus' }
        & PaymentStatusDataFragment
      )
      | (
        { __typename: 'RedirectPaymentSession' }
        & RedirectPaymentSessionDataFragment
      )
      | (
        { __typename: 'TwistoPaymentSession' }
        & TwistoPaymentSessionDataFragment
      )
     | null } | null };

export type InitiatePickupMutationVariables = Exact<{
  /**
   * Spelled orderID with a capital D, unlike orderId in the other operations. The request takes
   * its variables by this exact name, so { orderId } doesn't satisfy the type.
   */
  orderID: Scalars['ID']['input'];
}>;


export type InitiatePickupMutation = { OrderOps?: { initiatePickup?: { success?: boolean | null } | null } | null };

export type ListingMiddleQueryVariables = Exact<{
  gender?: InputMaybe<SizeKind>;
  /**
   * The listing id and its type have to be given together, because the id alone doesn't say
   * whether it belongs to a category or a manufacturer.
   */
  listingId: Scalars['ID']['input'];
  listingType: ListingType;
}>;


export type ListingMiddleQuery = { campaigns?: { listingMiddle?: Array<CampaignDataFragment> | null } | null };

export type LocationsQueryVariables = Exact<{
  country: Scalars['String']['input'];
  /**
   * Optional, as is the name search: with the country alone the query asks for its units, and with
   * a unit's id it asks about that unit. Country remains required in both cases.
   */
  unitId?: InputMaybe<Scalars['ID']['input']>;
  nameSearch?: InputMaybe<Scalars['String']['input']>;
}>;


export type LocationsQuery = { locations?: Array<GeographicalUnitDataFragment> | null };

export type LoginExternalMutationVariables = Exact<{
  input: ExternalLoginInput;
  device?: InputMaybe<DeviceInput>;
}>;


/**
 * externalUserData comes next to viewer. Since each can be null, a sign-in may yield profile data
 * without a customer, and that data can fill the registration form.
 */
export type LoginExternalMutation = { CustomerOps?: { loginExternal?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null, externalUserData?: { type?: string | null, firstName?: string | null, lastName?: string | null, email?: string | null, accessToken?: string | null } | null } | null } | null };

export type LoginUserMutationVariables = Exact<{
  input: LoginInput;
  device?: InputMaybe<DeviceInput>;
}>;


export type LoginUserMutation = { CustomerOps?: { login?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type LoyaltyQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Amounts such as vipThresholdScore are Money objects, while vipThresholdMonths and
 * cashbackPercentage are bare numbers. The two kinds can't go through the same formatter.
 */
export type LoyaltyQuery = { loyalty?: { vipThresholdMonths?: number | null, cashbackPercentage?: number | null, vipThresholdScore?: MoneyDataFragment | null, registrationVoucher?: { minimalOrderValue?: MoneyDataFragment | null, voucherValue?: MoneyDataFragment | null } | null, benefits?: Array<LoyaltyBenefitDataFragment> | null, faq?: Array<LoyaltyFaqDataFragment> | null } | null };

export type MakePaymentMutationVariables = Exact<{
  input: MakePaymentInput;
}>;


/**
 * paymentData is a string, not an object. A caller that needs its contents has to parse it, and
 * must allow for null.
 */
export type MakePaymentMutation = { ReleasesRegistrationOps?: { makePayment?: { paymentData?: string | null } | null } | null };

export type ManufacturersQueryVariables = Exact<{ [key: string]: never; }>;


export type ManufacturersQuery = { manufacturers?: Array<ManufacturerDataFragment> | null };

export type MenuQueryVariables = Exact<{ [key: string]: never; }>;


export type MenuQuery = { menu?: Array<MenuGenderDataFragment> | null };

export type NavigationQueryVariables = Exact<{ [key: string]: never; }>;


export type NavigationQuery = { navigation?: Array<NavigationSectionDataFragment> | null };

export type OrdersDetailQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Adds the store to the common order detail for this query only. A component typed with
 * OrderDetailDataFragment accepts the value but doesn't see store.
 */
export type OrdersDetailQuery = { orders?: { detail?: (
      { store?: StoreDataFragment | null }
      & OrderDetailDataFragment
    ) | null } | null };

export type OrdersListingQueryVariables = Exact<{
  page?: InputMaybe<Scalars['Int']['input']>;
  /**
   * Narrowing to store pickups is part of the request. Pages counted with and without it belong to
   * different listings, so a nextPage from one is of no use for the other.
   */
  pickupAtStoreOnly?: InputMaybe<Scalars['Boolean']['input']>;
}>;


export type OrdersListingQuery = { orders?: { listing?: { total?: number | null, nextPage?: number | null, items?: Array<OrderListItemDataFragment> | null } | null } | null };

export type OutfitListingQueryVariables = Exact<{
  input?: InputMaybe<OutfitListingInput>;
}>;


/**
 * The items hold only id and image, less than OutfitDataPartialFragment. For the url or products
 * of one outfit, use the outfitsDetail query.
 */
export type OutfitListingQuery = { outfits?: { listing?: { nextPage?: number | null, total?: number | null, url?: string | null, filters?: Array<OutfitFilterDataFragment> | null, items?: Array<{ id?: string | null, image?: string | null }> | null } | null } | null };

export type OutfitsByMainProductQueryVariables = Exact<{
  productId: Scalars['ID']['input'];
}>;


/**
 * A single outfit or null, not a list. The outfitsProduct query answers a similar question with a
 * whole showcase of outfits.
 */
export type OutfitsByMainProductQuery = { outfits?: { byMainProduct?: { id?: string | null, image?: string | null, url?: string | null, products?: Array<OutfitProductDataFragment> | null } | null } | null };

export type OutfitsByTrovanaQueryVariables = Exact<{
  gender?: InputMaybe<Gender>;
}>;


export type OutfitsByTrovanaQuery = { outfits?: { showcases?: { byTrovana?: OutfitShowcaseDataFragment | null } | null } | null };

export type OutfitsDetailQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  /**
   * Decides whether the main product is listed among the outfit's products. The
   * outfitsByMainProduct query has no such variable, as it fixes the choice in its text.
   */
  withMainProduct?: InputMaybe<Scalars['Boolean']['input']>;
}>;


export type OutfitsDetailQuery = { outfits?: { detail?: { id?: string | null, image?: string | null, url?: string | null, products?: Array<OutfitProductDataFragment> | null } | null } | null };

export type OutfitsFitProductQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  /**
   * Expects Gender, as the other outfit query with this variable does. The listing and homepage
   * queries use the same variable name for SizeKind.
   */
  gender?: InputMaybe<Gender>;
}>;


export type OutfitsFitProductQuery = { outfits?: { fitProduct?: FitProductDataFragment | null } | null };

export type OutfitsProductQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type OutfitsProductQuery = { outfits?: { showcases?: { byProduct?: OutfitShowcaseDataFragment | null } | null } | null };

export type PersonalizedSalesQueryVariables = Exact<{
  gender?: InputMaybe<Gender>;
}>;


export type PersonalizedSalesQuery = { products?: { showcases?: { personalizedSales?: ProductShowcaseDataFragment | null } | null } | null };

export type PhoneCountryCodesQueryVariables = Exact<{ [key: string]: never; }>;


export type PhoneCountryCodesQuery = { phoneCountryCodes?: Array<PhoneCountryCodeDataFragment> | null };

export type PickupAtStoreStatusQueryVariables = Exact<{
  orderId: Scalars['ID']['input'];
}>;


/**
 * A bare nullable string for one order. The variant for several orders returns pairs of orderId
 * and status instead.
 */
export type PickupAtStoreStatusQuery = { orders?: { pickupAtStoreStatus?: string | null } | null };

export type PickupAtStoreStatusesQueryVariables = Exact<{
  /**
   * A single id is accepted in place of an array, by the list rule of GraphQL. The result is an
   * array in either case.
   */
  orderIds: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


/**
 * Each entry repeats its orderId, so match by that field and not by position. The type doesn't
 * promise one entry per requested order.
 */
export type PickupAtStoreStatusesQuery = { orders?: { pickupAtStoreStatuses?: Array<{ orderId?: string | null, status?: string | null }> | null } | null };

export type PickupPointQueryVariables = Exact<{
  input: PickupPointDetailInput;
}>;


export type PickupPointQuery = { checkout?: { pickupPoint?: PickupPointDataFragment | null } | null };

export type PickupPointsQueryVariables = Exact<{
  input: PickupPointSearchInput;
}>;


export type PickupPointsQuery = { checkout?: { pickupPoints?: Array<PickupPointDataFragment> | null } | null };

export type ProductDetailQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type ProductDetailQuery = { products?: { detail?: ProductDetailDataFragment | null } | null };

export type ProductRatingQueryVariables = Exact<{
  productId: Scalars['ID']['input'];
  page?: InputMaybe<Scalars['Int']['input']>;
  perPage?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * ratingDistribution is a plain array of numbers without labels, so the meaning of an index isn't
 * given in the type. rating and total describe the product as a whole, not the loaded page of
 * reviews.
 */
export type ProductRatingQuery = { reviews?: { productRating?: { rating?: number | null, nextPage?: number | null, ratingDistribution?: Array<number> | null, total?: number | null, reviews?: Array<ReviewDataFragment> | null } | null } | null };

export type ProductsBrandQueryVariables = Exact<{
  /**
   * Used twice in the document: once for the product listing and once as the listing id of the
   * campaigns. Both parts of the result therefore belong to the same brand.
   */
  brandId: Scalars['ID']['input'];
  input: ProductListingInput;
  gender?: InputMaybe<SizeKind>;
}>;


/**
 * products and campaigns are independent branches. When pages are appended, take only the product
 * items from later pages, as the campaigns arrive again with each request.
 */
export type ProductsBrandQuery = { products?: { listings?: { brand?: (
        { url?: string | null }
        & ProductListingDataFragment
      ) | null } | null } | null, campaigns?: { listingMiddle?: Array<CampaignDataFragment> | null } | null };

export type ProductsListingQueryVariables = Exact<{
  categoryId: Scalars['ID']['input'];
  input: ProductListingInput;
  gender?: InputMaybe<SizeKind>;
}>;


export type ProductsListingQuery = { products?: { listings?: { category?: (
        { url?: string | null }
        & ProductListingDataFragment
      ) | null } | null } | null, campaigns?: { listingMiddle?: Array<CampaignDataFragment> | null } | null };

export type PromoStripeQueryVariables = Exact<{
  gender?: InputMaybe<SizeKind>;
}>;


export type PromoStripeQuery = { campaigns?: { promoStripe?: Array<PromoStripeDataFragment> | null } | null };

export type RaffleQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type RaffleQuery = { releases?: { raffle?: RaffleProductDataFragment | null } | null };

export type RaffleRegistrationQueryVariables = Exact<{
  /**
   * Optional, so the registration form can be requested before a country is chosen. Changing the
   * country is a new request, since it is a variable of the query.
   */
  countryIsoCode?: InputMaybe<Scalars['String']['input']>;
}>;


export type RaffleRegistrationQuery = { formSchema?: { raffleRegistration?: string | null } | null };

export type RecentlyViewedQueryVariables = Exact<{
  /**
   * The caller supplies the ids, so the history of viewed products has to be kept on the client
   * side. An empty array still counts as a value for this required variable.
   */
  productIds: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


export type RecentlyViewedQuery = { products?: { showcases?: { recentlyViewed?: ProductShowcaseDataFragment | null } | null } | null };

export type RecreateFromOrderMutationVariables = Exact<{
  orderId: Scalars['ID']['input'];
  /**
   * Required with the orderId, in contrast to ordersDetail, which asks by id alone. Both values
   * are needed together to rebuild a cart from an order.
   */
  secureKey: Scalars['String']['input'];
}>;


export type RecreateFromOrderMutation = { CartOps?: { recreateFromOrder?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type RegistrationSaveMutationVariables = Exact<{
  input: RaffleRegistrationInput;
}>;


export type RegistrationSaveMutation = { ReleasesRegistrationOps?: { save?: SaveRaffleRegistrationPayloadDataFragment | null } | null };

export type ReleasesListingQueryVariables = Exact<{
  /**
   * Required, while most other listings make the page optional. The first request has to name its
   * page explicitly.
   */
  page: Scalars['Int']['input'];
  filter?: InputMaybe<RaffleFilter>;
}>;


/**
 * Holds raffles only, with neither a total nor a nextPage. The response itself doesn't say whether
 * more follow, so a pager has to judge by the raffles it received.
 */
export type ReleasesListingQuery = { releases?: { listing?: { raffles?: Array<RaffleProductDataFragment> | null } | null } | null };

export type RemoveAccountMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * delete is a plain boolean directly under CustomerOps. It is legal as a property name, so
 * `data.CustomerOps?.delete` works, but it can't be pulled out by destructuring without renaming
 * it.
 */
export type RemoveAccountMutation = { CustomerOps?: { delete?: boolean | null } | null };

export type RemoveAdditionalServiceMutationVariables = Exact<{
  additionalService: Scalars['ID']['input'];
}>;


export type RemoveAdditionalServiceMutation = { CartOps?: { removeAdditionalService?: { cart?: CartDataFragment | null, checkout?: CheckoutDataFragment | null } | null } | null };

export type RemoveAddressMutationVariables = Exact<{
  addressId: Scalars['ID']['input'];
}>;


export type RemoveAddressMutation = { CustomerOps?: { removeAddress?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type RemoveVoucherMutationVariables = Exact<{
  input: VoucherInput;
}>;


export type RemoveVoucherMutation = { CartOps?: { removeVoucher?: { cart?: CartDataFragment | null } | null } | null };

export type ResetPasswordMutationVariables = Exact<{
  input: ResetPasswordInput;
}>;


/**
 * Returns a bare boolean and takes only the address. Setting the password is a second operation
 * that needs a token from elsewhere.
 */
export type ResetPasswordMutation = { CustomerOps?: { resetPassword?: boolean | null } | null };

export type ScratchCardQueryVariables = Exact<{ [key: string]: never; }>;


export type ScratchCardQuery = { scratchCard?: ScratchCardDataFragment | null };

export type SearchQueryVariables = Exact<{
  query: Scalars['String']['input'];
  input?: InputMaybe<ProductListingInput>;
}>;


/**
 * A search either lists products or answers with a redirect. Test __typename before reading items:
 * on 'Redirect' there is only a url and a deeplink, and code that assumes a listing would show an
 * empty result.
 */
export type SearchQuery = { products?: { listings?: { search?:
        | (
          { __typename: 'ProductListing', categories?: Array<SearchItemDataFragment> | null, brands?: Array<SearchItemDataFragment> | null }
          & ProductListingDataFragment
        )
        | { __typename: 'Redirect', url?: string | null, deeplink?: DeeplinkRedirectDataFragment | null }
       | null } | null } | null };

export type SendCodeMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * resend is a string, not a flag. Nothing in the type gives its format, so handle null and an
 * unreadable value before it is used for a timer.
 */
export type SendCodeMutation = { CartOps?: { phoneVerification?: { sendCode?: { resend?: string | null } | null } | null } | null };

export type SetNewPasswordMutationVariables = Exact<{
  password: Scalars['String']['input'];
  token: Scalars['String']['input'];
}>;


export type SetNewPasswordMutation = { CustomerOps?: { setNewPassword?: boolean | null } | null };

export type SetStockAlertMutationVariables = Exact<{
  productId: Scalars['ID']['input'];
  /**
   * Names the variant that is wanted, in addition to the product. Both are required, so an alert
   * can't be set before a size has been picked.
   */
  attributeId: Scalars['ID']['input'];
  email: Scalars['String']['input'];
  phone?: InputMaybe<Scalars['String']['input']>;
}>;


export type SetStockAlertMutation = { setStockAlert?: { success?: boolean | null } | null };

export type SimilarProductsQueryVariables = Exact<{
  productId: Scalars['ID']['input'];
}>;


export type SimilarProductsQuery = { products?: { showcases?: { similar?: ProductShowcaseDataFragment | null } | null } | null };

export type SizeGuideQueryVariables = Exact<{
  productId: Scalars['ID']['input'];
}>;


export type SizeGuideQuery = { products?: { sizeGuide?: SizeGuideDataFragment | null } | null };

export type SizesQueryVariables = Exact<{ [key: string]: never; }>;


export type SizesQuery = { products?: { sizes?: Array<ProductSizeTypeDataFragment> | null } | null };

export type StockAlertQueryVariables = Exact<{ [key: string]: never; }>;


export type StockAlertQuery = { formSchema?: { stockAlert?: string | null } | null };

export type SuggestQueryVariables = Exact<{
  query: Scalars['String']['input'];
}>;


/**
 * Brings counts as well as the found entries. The arrays may be shorter than productsCount or
 * brandsCount says, so use the counts for labels and the arrays only for display. images on the
 * products is widened with the medium size of all pictures.
 */
export type SuggestQuery = { products?: { listings?: { suggest?: { productsCount?: number | null, brandsCount?: number | null, releasesCount?: number | null, brands?: Array<SearchItemDataFragment> | null, products?: Array<(
          { images?: { all?: Array<{ medium?: string | null }> | null } | null }
          & ProductListItemDataFragment
        )> | null, categories?: Array<SearchItemDataFragment> | null, releases?: Array<ReleaseSearchItemDataFragment> | null } | null } | null } | null };

export type ThankYouQueryVariables = Exact<{
  input: OrderSearchInput;
}>;


/**
 * Collects what a confirmation page needs, so the order, the tracking data and the customer come
 * from one request. fbEventId is the same field name that the cart mutations return.
 */
export type ThankYouQuery = { thankYou?: { email?: string | null, registered?: boolean | null, fbEventId?: string | null, customerEcommerce?: CustomerEcommerceDataFragment | null, rewardVoucher?: MoneyDataFragment | null, transactionData?: TransactionDataDataFragment | null, order?: OrderDataFragment | null } | null };

export type TranslateQueryVariables = Exact<{
  reviewId: Scalars['ID']['input'];
  /**
   * The target language is required, and both the original and the translation are returned.
   * Showing the original again needs no second request.
   */
  language: Scalars['String']['input'];
}>;


export type TranslateQuery = { reviews?: { translate?: { original?: string | null, translation?: string | null } | null } | null };

export type TrendingQueryVariables = Exact<{
  /**
   * Place and group are chosen independently through their slugs, and either may be missing. The
   * result lists the available places and groups as links, whose slug fits these variables once it
   * is known not to be null.
   */
  placeSlug?: InputMaybe<Scalars['String']['input']>;
  groupSlug?: InputMaybe<Scalars['String']['input']>;
}>;


export type TrendingQuery = { products?: { trending?: { title?: string | null, description?: string | null, groups?: Array<LinkDataFragment> | null, places?: Array<LinkDataFragment> | null, products?: Array<TrendingProductDataFragment> | null } | null } | null };

export type TrendingCampaignQueryVariables = Exact<{ [key: string]: never; }>;


export type TrendingCampaignQuery = { campaigns?: { trending?: { title?: string | null, description?: string | null, image?: string | null, link?: LinkDataFragment | null } | null } | null };

export type UnfollowBrandMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type UnfollowBrandMutation = { CustomerOps?: { unfollowBrand?: { viewer?: CustomerDataFragment | null } | null } | null };

export type UpcomingGiftGuideEventsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Has its fields written out inline, since it differs from EventDataFragment: there is an icon and
 * no theme.
 */
export type UpcomingGiftGuideEventsQuery = { homepage?: { upcomingGiftGuideEvents?: Array<{ id?: string | null, icon?: string | null, title?: string | null, description?: string | null, name?: string | null, date?: string | null }> | null } | null };

export type UpdateAddressMutationVariables = Exact<{
  addressId: Scalars['ID']['input'];
  input: AddressInput;
}>;


export type UpdateAddressMutation = { CustomerOps?: { updateAddress?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type UpdateBrandsMutationVariables = Exact<{
  /**
   * Takes the ids of brands as a set to store, in one list. A single id without brackets is
   * accepted as well and stands for a list of one.
   */
  ids: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


export type UpdateBrandsMutation = { CustomerOps?: { updateBrands?: { viewer?: CustomerDataFragment | null } | null } | null };

export type UpdateProductQuantityMutationVariables = Exact<{
  input: UpdateProductQuantityInput;
}>;


export type UpdateProductQuantityMutation = { CartOps?: { updateProductQuantity?: { fbEventId?: string | null, cart?: CartDataFragment | null } | null } | null };

export type UpdateSizesMutationVariables = Exact<{
  /**
   * A single size is also allowed by the type. The document hands this variable to an argument
   * called sizes, but callers use the name input.
   */
  input: Array<SizeInput> | SizeInput;
}>;


export type UpdateSizesMutation = { CustomerOps?: { updateSizes?: { viewer?: CustomerDataFragment | null } | null } | null };

export type UpdateUserMutationVariables = Exact<{
  input: UpdateCustomerInput;
}>;


export type UpdateUserMutation = { CustomerOps?: { update?: { viewer?: CustomerDataFragment | null, viewerEcommerce?: CustomerEcommerceDataFragment | null } | null } | null };

export type UserLoginFormQueryVariables = Exact<{ [key: string]: never; }>;


export type UserLoginFormQuery = { formSchema?: { login?: string | null } | null };

export type UserRegistrationQueryVariables = Exact<{ [key: string]: never; }>;


export type UserRegistrationQuery = { formSchema?: { registration?: string | null } | null };

/**
 * Validation is a query and not a mutation, although it takes the full registration input. It can
 * therefore be run again as the form changes without saving anything through registrationSave.
 */
export type ValidateQueryVariables = Exact<{
  input: RaffleRegistrationInput;
}>;


export type ValidateQuery = { releases?: { validate?: { success?: boolean | null } | null } | null };

export type WishlistDetailQueryVariables = Exact<{
  uuid: Scalars['ID']['input'];
  /**
   * Required here and optional in customerListsDetail, which reads the same detail field. The
   * caller has to start with an explicit first page.
   */
  page: Scalars['Int']['input'];
}>;


/**
 * A reduced form of the list detail: the products bring total, nextPage and items, but no filters,
 * sorting or title. Code that needs those has to use customerListsDetail.
 */
export type WishlistDetailQuery = { customerLists?: { detail?: { products?: { total?: number | null, nextPage?: number | null, items?: Array<ProductListItemDataFragment> | null } | null, customerList?: CustomerListDataFragment | null } | null } | null };

/**
 * `...MoneyData` is only a name inside the text, so the order of these fragment constants among
 * themselves doesn't matter. It does matter that a document which appends this fragment also
 * appends MoneyDataFragmentDoc; otherwise the server meets an unknown fragment.
 */
export const AdditionalServiceDataFragmentDoc = `fragment AdditionalServiceData on AdditionalService {
  name
  id
  type {
    id
    name
  }
  description
  price {
    ...MoneyData
  }
  inCart
}`;

export const AddressDataFragmentDoc = `fragment AddressData on Address {
  lastName
  firstName
  id
  alias
  city
  company
  country {
    name
    customFees
    isoCode
  }
  note
  originId
  phone
  postcode
  state {
    isoCode
    name
  }
  street
  streetNumber
}`;

export const AdyenPaymentSessionDataFragmentDoc = `fragment AdyenPaymentSessionData on AdyenPaymentSession {
  paymentId
  clientKey
  countryIsoCode
  environment
  currency
  amount
  paymentMethods
  component
  gateway
  locale
}`;

export const AmbassadorCustomerListDataFragmentDoc = `fragment AmbassadorCustomerListData on AmbassadorCustomerList {
  name
  url
}`;

export const BadgeDataFragmentDoc = `fragment BadgeData on Badge {
  id
  value
  icon
  color
}`;

export const BannerDataFragmentDoc = `fragment BannerData on Banner {
  imageMobile
  title
  url
  center
  content
}`;

export const BrandDataFragmentDoc = `fragment BrandData on Brand {
  description
  perex
}`;

export const BrandIconDataFragmentDoc = `fragment BrandIconData on BrandIcon {
  image
  id
  slug
}`;

export const BundleDataFragmentDoc = `fragment BundleData on Bundle {
  id
  shortName
  longName
  description
}`;

export const CampaignAlignDataFragmentDoc = `fragment CampaignAlignData on CampaignAlign {
  horizontal
  vertical
}`;

export const CampaignButtonActionDataFragmentDoc = `fragment CampaignButtonActionData on CampaignButtonAction {
  url
  deeplink {
    ...DeeplinkRedirectData
  }
}`;

/**
 * Spells out the action instead of spreading CampaignButtonActionData, so a document needs just
 * this text and the one for deeplinks. A field added to the action has to be added to both
 * fragments.
 */
export const CampaignButtonDataFragmentDoc = `fragment CampaignButtonData on CampaignButton {
  label
  type
  action {
    url
    deeplink {
      ...DeeplinkRedirectData
    }
  }
  labelShowMore
  labelShowLess
}`;

/**
 * Needs four more texts in a document: alignment, text, button and, through the button, the
 * deeplink. The last one is easy to miss as it isn't named here.
 */
export const CampaignDataFragmentDoc = `fragment CampaignData on Campaign {
  id
  type
  name
  gradient
  video {
    mobile
    mobileApp
  }
  image {
    mobile
    mobileApp
  }
  align {
    ...CampaignAlignData
  }
  text {
    ...CampaignTextData
  }
  button {
    ...CampaignButtonData
  }
}`;

export const CampaignTextDataFragmentDoc = `fragment CampaignTextData on CampaignText {
  title
  uptitle
  subtitle
  color
  visible
}`;

/**
 * Pulls in MoneyData and StoreData. StoreData itself spreads nothing, so the chain ends there and
 * no address or opening hour fragments are needed for a carrier.
 */
export const CarrierDataFragmentDoc = `fragment CarrierData on Carrier {
  id
  name
  icon
  priceMoney {
    ...MoneyData
  }
  deliveryDate
  store {
    ...StoreData
  }
  pickupPointCarrier
  taxInfo
}`;

/**
 * The widest dependency list of the cart operations starts here: together with itself, eighteen
 * fragments are needed. Spreading another fragment in this text means extending every document
 * that contains CartData, since each one lists the texts itself.
 */
export const CartDataFragmentDoc = `fragment CartData on Cart {
  id
  productCount
  note
  totalPrice {
    amount
    currency
  }
  items {
    ...CartProductData
  }
  containsRiskyProducts
  selectedCarrier {
    ...CarrierData
  }
  voucherErrorMessage
  vouchers {
    ...VoucherData
  }
  customerType
  ecommerce {
    ...CartEcommerceData
  }
  selectedBillingAddress {
    ...AddressData
  }
  selectedDeliveryAddress {
    ...AddressData
  }
  selectedPayment {
    ...PaymentData
  }
  selectedPickupPoint {
    ...PickupPointData
  }
  selectedCountry {
    ...CountryData
  }
  selectedPickupPoint {
    ...PickupPointData
  }
  giftThresholds {
    ...GiftThresholdData
  }
  gifts {
    ...GiftData
  }
  maxStep
  warnings {
    ...CartWarningData
  }
}`;

/**
 * Every amount goes through MoneyData, so the totals share one format. A field that occurs twice
 * with the same selection is merged by GraphQL and appears once in the response.
 */
export const CartEcommerceDataFragmentDoc = `fragment CartEcommerceData on CartEcommerce {
  discountWithoutTax {
    ...MoneyData
  }
  totalPriceCzk {
    ...MoneyData
  }
  productsPriceWithoutTax {
    ...MoneyData
  }
  productsPriceWithoutTaxCzk {
    ...MoneyData
  }
  shippingPriceWithoutTax {
    ...MoneyData
  }
  shippingPriceWithoutTaxCzk {
    ...MoneyData
  }
  discountWithoutTax {
    ...MoneyData
  }
  discountWithoutTaxCzk {
    ...MoneyData
  }
  discountTax {
    ...MoneyData
  }
  discountTaxCzk {
    ...MoneyData
  }
  discountRate
  tax {
    ...MoneyData
  }
  taxCzk {
    ...MoneyData
  }
}`;

/**
 * Uses only BadgeData from outside; prices and categories are selected field by field. That keeps
 * cart responses smaller than with the full ProductData, at the cost of a second list of product
 * fields to maintain.
 */
export const CartProductDataFragmentDoc = `fragment CartProductData on CartProduct {
  image
  quantity
  customizationSessionId
  attributes {
    name
    value
  }
  notes {
    content
  }
  variant {
    code
    id
    color
    colorway
    size
  }
  stockInfo {
    text
    type
  }
  product {
    mobileAppOnly
    id
    name
    sku
    fullName
    manufacturer {
      id
      name
    }
    images {
      cover {
        medium
      }
    }
    categories {
      name
      id
      nameEnglish
    }
    hierarchy {
      nameEnglish
      name
      id
    }
    productBadges {
      ...BadgeData
    }
    mainCategory {
      shortName
    }
    price {
      price {
        currency
        amount
      }
      retailPrice {
        amount
        currency
      }
      sale {
        percentage
      }
      unitPriceWithoutTax {
        amount
        currency
      }
    }
  }
}`;

export const CartWarningDataFragmentDoc = `fragment CartWarningData on CartWarning {
  message
}`;

export const CategoryDataFragmentDoc = `fragment CategoryData on Category {
  name
  id
  shortName
}`;

export const CategoryTileDataFragmentDoc = `fragment CategoryTileData on CategoryTile {
  id
  image
  url
  name
}`;

/**
 * Shares CarrierData, PaymentData and CountryData with the cart. A document that already carries
 * CartData thus needs only this text and AdditionalServiceData on top.
 */
export const CheckoutDataFragmentDoc = `fragment CheckoutData on Checkout {
  carriers {
    ...CarrierData
  }
  payments {
    ...PaymentData
  }
  countries {
    ...CountryData
  }
  additionalServices {
    ...AdditionalServiceData
  }
}`;

export const ColorDataFragmentDoc = `fragment ColorData on Color {
  name
  nameEn
}`;

/**
 * The fragment and the schema type have different names: ColorVariantsData applies to
 * ColorVariations. The part after `on` must match the schema, while the fragment name is free as
 * long as the spreads agree.
 */
export const ColorVariantsDataFragmentDoc = `fragment ColorVariantsData on ColorVariations {
  image
  name
  productId
  url
}`;

export const ContactFormDataFragmentDoc = `fragment ContactFormData on ContactForm {
  schema
  type
  redirectUrl
}`;

export const CoordinatesDataFragmentDoc = `fragment CoordinatesData on Coordinates {
  lat
  lon
}`;

export const CountryDataFragmentDoc = `fragment CountryData on Country {
  isoCode
  name
  customFees
  customFeesMessage
}`;

/**
 * Depends on the address, list and money fragments. All three have to follow it in each document,
 * also when the mutation is only about a brand or a size.
 */
export const CustomerDataFragmentDoc = `fragment CustomerData on Customer {
  id
  age
  email
  phone
  nickName
  firstName
  lastName
  addresses {
    ...AddressData
  }
  picture
  registered
  gender
  loyaltyVouchers {
    code
    minimalPrice {
      currency
      amount
    }
    reductionAmount {
      amount
      currency
    }
  }
  externalLogins {
    type
  }
  customerLists {
    ...CustomerListData
  }
  sizes {
    name
    type
    value
  }
  brands
  loyalty {
    score {
      ...MoneyData
    }
    status
    vipExpiration
  }
}`;

export const CustomerEcommerceDataFragmentDoc = `fragment CustomerEcommerceData on CustomerEcommerce {
  revenue
  revenueCzk
  revenueLastYear
  revenueLastYearCzk
  orders
  ordersSuccessful
  lastOrder
  lastOrderSite
  activeVouchers
  customerType
  address {
    ...AddressData
  }
}`;

/**
 * A flat selection that spreads nothing, so a document for list mutations needs this one text
 * only. The products appear as ids in productIds and not as objects.
 */
export const CustomerListDataFragmentDoc = `fragment CustomerListData on CustomerList {
  uuid
  name
  id
  votes
  productIds
  isPublic
  didViewerVote
  text
  picture
  url
}`;

export const CustomerListDetailDataFragmentDoc = `fragment CustomerListDetailData on CustomerListDetail {
  products {
    ...ProductListingData
  }
  customerList {
    ...CustomerListData
  }
}`;

/**
 * Spreads ProductSortingItemData, whose name comes from the product side, so a document about
 * customer lists has to append that text too.
 */
export const CustomerListListingDataFragmentDoc = `fragment CustomerListListingData on CustomerListListing {
  tags {
    ...CustomerListTagData
  }
  sorting {
    ...ProductSortingItemData
  }
  types {
    ...CustomerListTypeData
  }
  items {
    ...CustomerListData
  }
  total
  totalLists
  nextPage
}`;

export const CustomerListTagDataFragmentDoc = `fragment CustomerListTagData on CustomerListTag {
  selected
  id
  name
}`;

export const CustomerListTypeDataFragmentDoc = `fragment CustomerListTypeData on CustomerListType {
  name
  id
  selected
}`;

export const CustomerListUserDataFragmentDoc = `fragment CustomerListUserData on CustomerListUser {
  id
  nickname
  votes
}`;

export const CustomizationDataFragmentDoc = `fragment CustomizationData on Customization {
  fields {
    type
    id
    name
    required
    validation
  }
  options {
    items {
      name
      number
    }
    placeholder
  }
}`;

/**
 * The end of several chains: links, buttons, prizes and search entries all lead here. It spreads
 * nothing itself, which means that appending it never calls for a further fragment.
 */
export const DeeplinkRedirectDataFragmentDoc = `fragment DeeplinkRedirectData on DeeplinkRedirect {
  link
  filters {
    name
    values {
      name
      type
      value
    }
  }
  orderBy
  orderWay
}`;

export const DeliveryDataFragmentDoc = `fragment DeliveryData on Delivery {
  isCarrier
  link
  options {
    name
    deliveryDate
    minimalPrice
  }
}`;

/**
 * Applies to the schema type GiftGuideEvent despite its general name. It can't be spread on other
 * events.
 */
export const EventDataFragmentDoc = `fragment EventData on GiftGuideEvent {
  date
  description
  id
  name
  title
  theme {
    backgroundColor
    images {
      mobileApp
    }
    textColor
  }
}`;

export const FitProductDataFragmentDoc = `fragment FitProductData on FitProduct {
  id
  image
  products {
    ...OutfitProductData
  }
}`;

/**
 * Exists to end the descent into subunits. A GraphQL fragment must not contain itself, even
 * indirectly, so GeographicalUnitData can't spread itself for its children and uses this shorter
 * one.
 */
export const GeographicalUnitBaseDataFragmentDoc = `fragment GeographicalUnitBaseData on GeographicalUnit {
  name
  id
}`;

/**
 * Both fragments apply to the same schema type and may stand in one document because their names
 * differ. For a country with regions, one answer holds the regions and one level below them.
 */
export const GeographicalUnitDataFragmentDoc = `fragment GeographicalUnitData on GeographicalUnit {
  name
  id
  subunits {
    ...GeographicalUnitBaseData
  }
}`;

export const GiftDataFragmentDoc = `fragment GiftData on Gift {
  id
  image
  name
  type
}`;

export const GiftGuideFilterAdditionalButtonDataFragmentDoc = `fragment GiftGuideFilterAdditionalButtonData on GiftGuideFilterAdditionalButton {
  hideLabel
  showLabel
}`;

export const GiftGuideFilterCtaButtonDataFragmentDoc = `fragment GiftGuideFilterCtaButtonData on GiftGuideFilterCtaButton {
  label
  loadingLabel
}`;

export const GiftGuideFilterGroupDataFragmentDoc = `fragment GiftGuideFilterGroupData on GiftGuideFilterGroup {
  id
  title
  prioritized
  multiple
  items {
    ...GiftGuideFilterItemData
  }
}`;

export const GiftGuideFilterItemDataFragmentDoc = `fragment GiftGuideFilterItemData on GiftGuideFilterItem {
  title
  id
  icon
  selected
  titleEn
}`;

/**
 * Reaches ProductData for each category, and with it a long tail of price, image and voucher
 * fragments. A change to the product fragment's spreads thus also affects the gift guide document.
 */
export const GiftGuideListingDataFragmentDoc = `fragment GiftGuideListingData on GiftGuideListing {
  title
  link {
    ...LinkData
  }
  nextPage
  categories {
    title
    titleEn
    link {
      ...LinkData
    }
    products {
      ...ProductData
    }
    filters {
      ...GiftGuideFilterItemData
    }
  }
  filter {
    additionalButton {
      ...GiftGuideFilterAdditionalButtonData
    }
    ctaButton {
      ...GiftGuideFilterCtaButtonData
    }
    groups {
      ...GiftGuideFilterGroupData
    }
  }
}`;

export const GiftPageBannerDataFragmentDoc = `fragment GiftPageBannerData on GiftPageBanner {
  theme
  title
  image {
    ...ImageData
  }
  text
  id
  type
  align
  label
  link {
    ...LinkData
  }
  position
  promotionArea
}`;

export const GiftPageCategoriesDataFragmentDoc = `fragment GiftPageCategoriesData on GiftPageCategories {
  title
  data {
    link {
      ...LinkData
    }
    image {
      ...ImageData
    }
  }
}`;

export const GiftPageDataFragmentDoc = `fragment GiftPageData on GiftPage {
  banners {
    ...GiftPageBannerData
  }
  categories {
    ...GiftPageCategoriesData
  }
  header {
    ...GiftPageHeaderData
  }
  infoStripes {
    ...GiftPageInfoStripeData
  }
}`;

export const GiftPageHeaderDataFragmentDoc = `fragment GiftPageHeaderData on GiftPageHeader {
  text
  image {
    ...ImageData
  }
  links {
    ...LinkData
  }
  title
  theme
}`;

export const GiftPageInfoStripeDataFragmentDoc = `fragment GiftPageInfoStripeData on GiftPageInfoStripe {
  position
  text
  theme
}`;

export const GiftThresholdDataFragmentDoc = `fragment GiftThresholdData on GiftThreshold {
  amountFrom {
    ...MoneyData
  }
  amountLeft {
    ...MoneyData
  }
  id
  textApplied
  textNotApplied
  type
}`;

export const ImageDataFragmentDoc = `fragment ImageData on Image {
  tablet
  mobile
  desktop
}`;

export const KlarnaPaymentSessionDataFragmentDoc = `fragment KlarnaPaymentSessionData on KlarnaPaymentSession {
  paymentId
  availablePaymentMethods
  clientToken
  gateway
}`;

/**
 * Spreads the deeplink fragment, so the two always travel together in the documents. The image is
 * requested here for every link, even where a screen shows text only.
 */
export const LinkDataFragmentDoc = `fragment LinkData on Link {
  url
  slug
  title
  deeplink {
    ...DeeplinkRedirectData
  }
  image
}`;

export const LinkedProductDataFragmentDoc = `fragment LinkedProductData on LinkedProduct {
  title
  description
  action {
    ...LinkData
  }
  price {
    ...MoneyData
  }
  priceDifference {
    ...MoneyData
  }
}`;

export const LoyaltyBenefitDataFragmentDoc = `fragment LoyaltyBenefitData on LoyaltyBenefit {
  description
  title
  icon
  lead
}`;

export const LoyaltyFaqDataFragmentDoc = `fragment LoyaltyFaqData on LoyaltyFaq {
  question
  answer
}`;

export const ManufacturerDataFragmentDoc = `fragment ManufacturerData on Manufacturer {
  id
  name
  logo
  url
}`;

export const MenuGenderDataFragmentDoc = `fragment MenuGenderData on MenuGender {
  label
  sections {
    ...MenuSectionData
  }
}`;

export const MenuGroupDataFragmentDoc = `fragment MenuGroupData on MenuGroup {
  label
  items {
    ...MenuItemData
  }
}`;

export const MenuItemDataFragmentDoc = `fragment MenuItemData on MenuItem {
  label
  id
  type
  gender
  link {
    ...LinkData
  }
}`;

export const MenuSectionDataFragmentDoc = `fragment MenuSectionData on MenuSection {
  label
  groups {
    ...MenuGroupData
  }
  link {
    ...LinkData
  }
}`;

export const MessageDataFragmentDoc = `fragment MessageData on Message {
  createdAt
  text
  authorName
  customersMessage
}`;

/**
 * Used wherever an amount is spread as a fragment. A document has to contain it once, no matter
 * how many fields refer to it, because fragment names must be unique within a document.
 */
export const MoneyDataFragmentDoc = `fragment MoneyData on Money {
  amount
  currency
}`;

export const NavigationItemDataFragmentDoc = `fragment NavigationItemData on NavigationItem {
  title
  link {
    ...LinkData
  }
}`;

export const NavigationSectionDataFragmentDoc = `fragment NavigationSectionData on NavigationSection {
  title
  type
  items {
    ...NavigationItemData
  }
}`;

export const OpeningHourDataFragmentDoc = `fragment OpeningHourData on OpeningHour {
  day
  time
}`;

/**
 * Ties together product, cart, address, payment and message fragments. It is the reason for most
 * of the fragment texts that the thankYou document appends.
 */
export const OrderDataFragmentDoc = `fragment OrderData on Order {
  id
  products {
    ...ProductData
  }
  createdAt
  totalPrice {
    ...MoneyData
  }
  totalPriceCzk {
    ...MoneyData
  }
  country {
    ...CountryData
  }
  carrier {
    ...CarrierData
  }
  payment {
    ...PaymentData
  }
  pickupPoint {
    ...PickupPointData
  }
  deliveryAddress {
    ...AddressData
  }
  billingAddress {
    ...AddressData
  }
  items {
    ...CartProductData
  }
  vouchers {
    ...VoucherData
  }
  messages {
    ...MessageData
  }
  states {
    ...OrderStateData
  }
  trackingNumber
  trackingUrl
  onlyDigitalVouchers
  additionalServices {
    ...AdditionalServiceData
  }
  gifts {
    ...GiftData
  }
}`;

export const OrderDetailDataFragmentDoc = `fragment OrderDetailData on OrderDetail {
  id
  createdAt
  trackingLink
  prices {
    ...OrderPricesData
  }
  carrierName
  paymentName
  state {
    ...OrderStateData
  }
  stateHistory {
    ...OrderStateData
  }
  deliveryAddress {
    ...AddressData
  }
  billingAddress {
    ...AddressData
  }
  products {
    ...OrderProductData
  }
  additionalServices {
    ...AdditionalServiceData
  }
  pickupInfo {
    ...PickupInfoData
  }
  invoiceUrl
  cancelable
  extendable
  readyForPickupAtStore
  pickupAtStore
}`;

/**
 * The image after the spread is already part of LinkData, and GraphQL merges the two into one key.
 * The type shows this as an intersection with an inline image.
 */
export const OrderListItemDataFragmentDoc = `fragment OrderListItemData on OrderListItem {
  id
  createdAt
  trackingLink
  totalPrice {
    ...MoneyData
  }
  state {
    ...OrderStateData
  }
  products {
    ...LinkData
    image
  }
  readyForPickupAtStore
  pickupAtStore
}`;

export const OrderPricesDataFragmentDoc = `fragment OrderPricesData on OrderPrices {
  total {
    ...MoneyData
  }
  paid {
    ...MoneyData
  }
  discounts {
    ...MoneyData
  }
  products {
    ...MoneyData
  }
  shipping {
    ...MoneyData
  }
}`;

export const OrderProductDataFragmentDoc = `fragment OrderProductData on OrderProduct {
  id
  name
  ean
  quantity
  quantityRefunded
  attributes
  price {
    ...MoneyData
  }
  link {
    ...LinkData
    image
  }
  removedFromOrder
}`;

export const OrderStateDataFragmentDoc = `fragment OrderStateData on OrderState {
  type
  title
  active
  category
  group
  occurredAt
  subgroup
}`;

export const OutfitDataFragmentDoc = `fragment OutfitData on Outfit {
  id
  image
  url
  products {
    ...OutfitProductData
  }
}`;

export const OutfitDataPartialFragmentDoc = `fragment OutfitDataPartial on Outfit {
  id
  image
  url
}`;

export const OutfitFilterDataFragmentDoc = `fragment OutfitFilterData on OutfitFilter {
  type
  name
  items {
    ...OutfitFilterItemData
  }
}`;

export const OutfitFilterItemDataFragmentDoc = `fragment OutfitFilterItemData on OutfitFilterItem {
  name
  id
  count
  selected
}`;

export const OutfitProductDataFragmentDoc = `fragment OutfitProductData on OutfitProduct {
  image
  id
  url
  similar
  product {
    ...ProductData
  }
}`;

export const OutfitShowcaseDataFragmentDoc = `fragment OutfitShowcaseData on OutfitShowcase {
  title
  link {
    ...LinkData
  }
  outfits {
    ...OutfitData
  }
}`;

export const PayPalPaymentSessionDataFragmentDoc = `fragment PayPalPaymentSessionData on PayPalPaymentSession {
  gateway
  paymentId
  orderId
  clientId
  redirectUrl
}`;

export const PaymentDataFragmentDoc = `fragment PaymentData on Payment {
  title
  description
  id
  icon
  priceMoney {
    ...MoneyData
  }
  type
  paymentDetails {
    accountNumber
    iban
    qr
    swift
    variableSymbol
  }
}`;

export const PaymentDetailDataFragmentDoc = `fragment PaymentDetailData on PaymentDetail {
  clientKey
  component
  environment
  paymentMethods {
    ...PaymentMethodData
  }
}`;

export const PaymentMethodDataFragmentDoc = `fragment PaymentMethodData on PaymentMethod {
  name
  brands
  type
}`;

export const PaymentStatusDataFragmentDoc = `fragment PaymentStatusData on PaymentStatus {
  success
}`;

export const PhoneCountryCodeDataFragmentDoc = `fragment PhoneCountryCodeData on PhoneCountryCode {
  title
  countryIsoCode
  title
  flag
  prefix
}`;

export const PickupInfoDataFragmentDoc = `fragment PickupInfoData on PickupInfo {
  pickupTimeExtended
  reservedUntil
}`;

export const PickupPointDataFragmentDoc = `fragment PickupPointData on PickupPoint {
  id
  pickupPointCarrier
  iconName
  address {
    ...StoreAddressData
  }
  distance
  openingHours {
    ...OpeningHourData
  }
}`;

export const ProductAttributeColorDataFragmentDoc = `fragment ProductAttributeColorData on ProductAttributeColor {
  title
  id
  name
}`;

/**
 * Needs eleven further fragments in a document: category, price with its sale part, money,
 * manufacturer, badge, voucher, image, linked product, link and deeplink are all reached from
 * here. The last three come through linkedProducts alone.
 */
export const ProductDataFragmentDoc = `fragment ProductData on Product {
  id
  sku
  mainCategory {
    ...CategoryData
  }
  hierarchy {
    ...CategoryData
  }
  categories {
    ...CategoryData
  }
  name
  fullName
  price {
    ...ProductPriceData
  }
  manufacturer {
    ...ManufacturerData
  }
  productBadges {
    ...BadgeData
  }
  publicVoucher {
    ...PublicVoucherData
  }
  images {
    cover {
      ...ProductImageData
    }
    all {
      ...ProductImageData
    }
    coverWoman {
      ...ProductImageData
    }
  }
  video {
    poster
    size
    src
  }
  mobileAppOnly
  linkedProducts {
    ...LinkedProductData
  }
}`;

export const ProductDetailCampaignDataFragmentDoc = `fragment ProductDetailCampaignData on ProductDetailCampaign {
  id
  type
  text {
    ...CampaignTextData
  }
  button {
    ...CampaignButtonData
  }
  icons {
    mobile
  }
}`;

/**
 * The brand object is selected in two places, once by fragment and once field by field. GraphQL
 * merges selections with the same key, so the response holds one brand; a field dropped from only
 * one place would still arrive.
 */
export const ProductDetailDataFragmentDoc = `fragment ProductDetailData on ProductDetail {
  brand {
    ...BrandData
  }
  product {
    ...ProductData
  }
  bundles {
    ...BundleData
  }
  colorVariations {
    ...ColorVariantsData
  }
  delivery {
    ...DeliveryData
  }
  description
  discountVoucherAllowed
  hasSizetable
  sizetableUrl
  isVoucher
  url
  topBrands {
    ...TopBrandData
  }
  brand {
    description
    perex
  }
  properties {
    ...ProductPropertyGroupData
  }
  attributes {
    color {
      ...ProductAttributeColorData
    }
  }
  fbEventId
  hasOutfit
  campaignList {
    ...ProductDetailCampaignData
  }
  hreflang {
    locale
    url
  }
  customization {
    ...CustomizationData
  }
}`;

/**
 * Asks for __typename explicitly, which is why the type has it as a required literal. Without this
 * line the value would be missing from the data while the type still promised it.
 */
export const ProductFilterCollectionDataFragmentDoc = `fragment ProductFilterCollectionData on ProductFilterCollection {
  name
  sortKey
  type
  typeName
  key
  items {
    ...ProductFilterCollectionItemData
  }
  all {
    ...ProductFilterCollectionItemData
  }
  __typename
}`;

/**
 * The id needs a selection of its own, as it is an object in the schema. That gives this fragment
 * a dependency although its other fields are plain values.
 */
export const ProductFilterCollectionItemDataFragmentDoc = `fragment ProductFilterCollectionItemData on ProductFilterCollectionItem {
  id {
    ...ProductFilterCollectionItemIdData
  }
  name
  nameEn
  typeName
  count
  priority
  selected
}`;

/**
 * Its three keys match those of ProductFilterValueInput, which is what makes a listed item usable
 * as a filter in the next request.
 */
export const ProductFilterCollectionItemIdDataFragmentDoc = `fragment ProductFilterCollectionItemIdData on ProductFilterCollectionItemId {
  type
  name
  value
}`;

export const ProductFilterDataFragmentDoc = `fragment ProductFilterData on ProductFilter {
  name
  type
  position
  items {
    ...ProductFilterItemData
  }
  collections {
    ...ProductFilterCollectionData
  }
}`;

export const ProductFilterItemDataFragmentDoc = `fragment ProductFilterItemData on ProductFilterItem {
  id
  name
  value
  count
  selected
  nameEn
  price {
    ...MoneyData
  }
  __typename
}`;

export const ProductImageDataFragmentDoc = `fragment ProductImageData on ProductImage {
  small
  large
  medium
}`;

export const ProductInformationDataFragmentDoc = `fragment ProductInformationData on ProductInformation {
  description
  shortDescription
  video {
    url
    categoryId
    id
  }
}`;

/**
 * Gives product tiles in listings what they need without the vouchers, videos and linked products
 * of ProductData. It therefore reaches no link or deeplink fragment.
 */
export const ProductListItemDataFragmentDoc = `fragment ProductListItemData on ProductListItem {
  id
  name
  badges {
    ...BadgeData
  }
  color {
    ...ColorData
  }
  fullName
  link
  mainCategory {
    ...CategoryData
  }
  productPrice {
    ...ProductPriceData
  }
  images {
    cover {
      ...ProductImageData
    }
    coverWoman {
      ...ProductImageData
    }
  }
}`;

export const ProductListingDataFragmentDoc = `fragment ProductListingData on ProductListing {
  total
  title
  items {
    ...ProductListItemData
  }
  filters {
    ...ProductFilterData
  }
  sorting {
    ...ProductSortingItemData
  }
  nextPage
  sublinks {
    ...LinkData
  }
}`;

/**
 * The sale part is a fragment of its own and uses MoneyData again. A document for any price needs
 * all three texts.
 */
export const ProductPriceDataFragmentDoc = `fragment ProductPriceData on ProductPrice {
  sale {
    ...ProductPriceSaleData
  }
  price {
    ...MoneyData
  }
  unitPriceWithoutTax {
    ...MoneyData
  }
  priceCzk {
    ...MoneyData
  }
  unitPrice {
    ...MoneyData
  }
  unitTax {
    ...MoneyData
  }
  doubleDiscountPrice {
    ...MoneyData
  }
  retailPrice {
    ...MoneyData
  }
}`;

export const ProductPriceSaleDataFragmentDoc = `fragment ProductPriceSaleData on ProductPriceSale {
  discountWithoutTax {
    ...MoneyData
  }
  discountWithoutTaxCzk {
    ...MoneyData
  }
  percentage
}`;

export const ProductPropertyGroupDataFragmentDoc = `fragment ProductPropertyGroupData on ProductPropertyGroup {
  name
  properties {
    id
    label
    items {
      id
      description
      value
    }
  }
}`;

export const ProductShowcaseDataFragmentDoc = `fragment ProductShowcaseData on ProductShowcase {
  link {
    ...LinkData
  }
  title
  products {
    ...ProductData
  }
}`;

export const ProductSizeGroupDataFragmentDoc = `fragment ProductSizeGroupData on ProductSizeGroup {
  name
  values
}`;

export const ProductSizeTypeDataFragmentDoc = `fragment ProductSizeTypeData on ProductSizeType {
  title
  id
  image
  groups {
    ...ProductSizeGroupData
  }
}`;

/**
 * Applies to SortingItem, a type that isn't limited to products. That is why the customer list
 * listing can spread it as well.
 */
export const ProductSortingItemDataFragmentDoc = `fragment ProductSortingItemData on SortingItem {
  name
  selected
  orderBy
  orderWay
}`;

export const ProductStockAvailabilityDataFragmentDoc = `fragment ProductStockAvailabilityData on ProductStockAvailability {
  quantity
  variants {
    ...ProductVariantData
  }
}`;

export const ProductVariantDataFragmentDoc = `fragment ProductVariantData on ProductVariant {
  id
  quantity {
    online
    total
  }
  delay
  ean
  sizeId
  sources
  sizes {
    name
    value
  }
}`;

export const PromoStripeDataFragmentDoc = `fragment PromoStripeData on PromoStripe {
  id
  button {
    ...CampaignButtonData
  }
  name
  text
  type
}`;

export const PublicVoucherDataFragmentDoc = `fragment PublicVoucherData on PublicVoucher {
  id
  code
  discountPercent
  margin
  resultPrice
  resultPriceWithoutVat
  currencyCode
  mobileAppOnly
  loginRequired
}`;

export const RaffleCarrierDataFragmentDoc = `fragment RaffleCarrierData on RaffleCarrier {
  price {
    ...MoneyData
  }
  name
  deliveryTime
}`;

export const RaffleCountryDataFragmentDoc = `fragment RaffleCountryData on RaffleCountry {
  name
  carriers {
    ...RaffleCarrierData
  }
  isoCode
}`;

export const RaffleProductDataFragmentDoc = `fragment RaffleProductData on RaffleProduct {
  id
  code
  title
  subtitle
  slug
  images {
    medium
    large
  }
  price {
    ...MoneyData
  }
  description
  status
  openedAt
  publishedAt
  closedAt
  headliner
  sizeSet {
    ...SizeSetData
  }
  url
}`;

export const RedirectPaymentSessionDataFragmentDoc = `fragment RedirectPaymentSessionData on RedirectPaymentSession {
  gateway
  paymentId
  redirectUrl
}`;

export const RelatedCategoryDataFragmentDoc = `fragment RelatedCategoryData on RelatedCategory {
  id
  name
  url
}`;

export const ReleaseSearchItemDataFragmentDoc = `fragment ReleaseSearchItemData on ReleaseSearchItem {
  name
  id
  title
  url
  image
  color
  price {
    ...MoneyData
  }
}`;

export const ReviewDataFragmentDoc = `fragment ReviewData on Review {
  id
  date
  name
  rating
  text
  translatable
}`;

export const SaveRaffleRegistrationPayloadDataFragmentDoc = `fragment SaveRaffleRegistrationPayloadData on SaveRaffleRegistrationPayload {
  registrationId
  paymentDetail {
    ...PaymentDetailData
  }
}`;

export const ScratchCardDataFragmentDoc = `fragment ScratchCardData on ScratchCard {
  id
  title
  description
  expiration
  scratchCardImage
  prize {
    ...ScratchCardPrizeData
  }
}`;

export const ScratchCardPrizeDataFragmentDoc = `fragment ScratchCardPrizeData on ScratchCardPrize {
  title
  image
  link {
    title
    deeplink {
      ...DeeplinkRedirectData
    }
    url
    slug
  }
  code
  hint
  subtitle
}`;

export const SearchItemDataFragmentDoc = `fragment SearchItemData on SearchItem {
  url
  id
  name
  deeplink {
    ...DeeplinkRedirectData
  }
}`;

export const ShopDataFragmentDoc = `fragment ShopData on Shop {
  id
  name
  url
  site
  language
  currency
  countryName
}`;

export const SizeDataFragmentDoc = `fragment SizeData on Size {
  id
  cm
  ean
  eur
  pieces
  uk
  us
}`;

export const SizeGuideDataFragmentDoc = `fragment SizeGuideData on SizeGuide {
  title
  image
  information {
    text
    title
  }
  notes {
    title
    text
  }
  type
  sizeTable {
    items {
      title
      value
    }
  }
}`;

export const SizeSetDataFragmentDoc = `fragment SizeSetData on SizeSet {
  kind
  sizes {
    ...SizeData
  }
}`;

export const StoreAddressDataFragmentDoc = `fragment StoreAddressData on StoreAddress {
  city
  coordinates {
    ...CoordinatesData
  }
  name
  street
  zip
}`;

/**
 * Writes out address and hours rather than spreading StoreAddressData or OpeningHourData. The city
 * appears twice in the selection and is merged into one key by GraphQL.
 */
export const StoreDataFragmentDoc = `fragment StoreData on Store {
  map
  address {
    city
    coordinates {
      lat
      lon
    }
    city
    name
    street
    zip
  }
  closedHours {
    closedFrom
    closedTo
    reason
  }
  openingHours {
    day
    time
  }
}`;

export const TopBrandDataFragmentDoc = `fragment TopBrandData on TopBrand {
  url
  name
}`;

/**
 * The doubled word in the name is the schema type TransactionData plus the usual ending Data. Its
 * only spread is MoneyData, repeated for the fourteen amounts.
 */
export const TransactionDataDataFragmentDoc = `fragment TransactionDataData on TransactionData {
  storeName
  customerName
  customerType
  guest
  productsPriceWithoutTax {
    ...MoneyData
  }
  productsPriceWithoutTaxCzk {
    ...MoneyData
  }
  productsTax {
    ...MoneyData
  }
  productsTaxCzk {
    ...MoneyData
  }
  shippingPrice {
    ...MoneyData
  }
  shippingPriceCzk {
    ...MoneyData
  }
  shippingPriceWithoutTax {
    ...MoneyData
  }
  shippingPriceWithoutTaxCzk {
    ...MoneyData
  }
  discountWithoutTax {
    ...MoneyData
  }
  discountWithoutTaxCzk {
    ...MoneyData
  }
  discountTax {
    ...MoneyData
  }
  discountTaxCzk {
    ...MoneyData
  }
  discountRate
  tax {
    ...MoneyData
  }
  taxCzk {
    ...MoneyData
  }
  customerOriginId
  shopTransactionData {
    originId
    defaultCountryIsoCode
    defaultLanguage
  }
}`;

export const TrendingProductDataFragmentDoc = `fragment TrendingProductData on TrendingProduct {
  id
  title
  colorway
  image {
    ...ProductImageData
  }
  position
  previousPosition
  streakDays
  link {
    ...LinkData
  }
}`;

export const TwistoPaymentSessionDataFragmentDoc = `fragment TwistoPaymentSessionData on TwistoPaymentSession {
  paymentId
  gateway
  payload
  publicKey
  uuid
}`;

export const UniqueSellingPropositionDataFragmentDoc = `fragment UniqueSellingPropositionData on UniqueSellingProposition {
  title
  id
  description
  icon
}`;

/**
 * Selects amount and currency directly, so a document can append this fragment without MoneyData.
 */
export const VoucherDataFragmentDoc = `fragment VoucherData on Voucher {
  priceMoney {
    amount
    currency
  }
  name
  description
  code
  type
}`;

/**
 * An exported string, so the text can be used apart from the hooks. The word after `query` is the
 * operation name, and the hooks below repeat it as their name; keep the two equal when one is
 * changed.
 */
export const ActiveFeaturesDocument = `query activeFeatures {
  activeFeatures
}`;

/**
 * The two type arguments state the result and the variables, but nothing checks them against the
 * document, which is just a string to the compiler. No requiresVariables is given, as the query
 * declares no variables.
 */
export const useActiveFeaturesQuery = createQueryHook<ActiveFeaturesQuery, ActiveFeaturesQueryVariables>({ name: 'activeFeatures', document: ActiveFeaturesDocument });

/**
 * Built from the same name, document and types as the plain hook and differing only in the
 * factory. Each query here has such a pair, whether or not its response has pages; mutations have
 * a single hook.
 */
export const useInfiniteActiveFeaturesQuery = createInfiniteQueryHook<ActiveFeaturesQuery, ActiveFeaturesQueryVariables>({ name: 'activeFeatures', document: ActiveFeaturesDocument });

/**
 * addAdditionalService is nested in CartOps and so isn't a root field. GraphQL promises
 * one-after-another execution for root mutation fields only, so a second cart change placed in the
 * same CartOps block would have no guaranteed order.
 */
export const AddAdditionalServiceDocument = `mutation addAdditionalService($additionalService: ID!) {
  CartOps {
    addAdditionalService(additionalService: $additionalService) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

/**
 * The variables include a required id, but mutations pass no requiresVariables flag. That flag
 * appears only in the calls that create query hooks.
 */
export const useAddAdditionalServiceMutation = createMutationHook<AddAdditionalServiceMutation, AddAdditionalServiceMutationVariables>({ name: 'addAdditionalService', document: AddAdditionalServiceDocument });

/**
 * A root field without an Ops group around it, so the result is one level shallower than with cart
 * or customer mutations: `data.addDeviceToken?.success`.
 */
export const AddDeviceTokenDocument = `mutation addDeviceToken($input: DeviceInput!) {
  addDeviceToken(input: $input) {
    success
  }
}`;

export const useAddDeviceTokenMutation = createMutationHook<AddDeviceTokenMutation, AddDeviceTokenMutationVariables>({ name: 'addDeviceToken', document: AddDeviceTokenDocument });

/**
 * Inside the brackets `CustomizationFieldInput!` forbids null entries, while the list as a whole
 * may be missing. Only the cart is selected, so lists of carriers or payments that are already
 * loaded aren't refreshed by this call.
 */
export const AddProductDocument = `mutation addProduct($variant: ID!, $customizationFields: [CustomizationFieldInput!]) {
  CartOps {
    addProduct(variant: $variant, customizationFields: $customizationFields) {
      cart {
        ...CartData
      }
      fbEventId
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}`;

export const useAddProductMutation = createMutationHook<AddProductMutation, AddProductMutationVariables>({ name: 'addProduct', document: AddProductDocument });

/**
 * Returns the cart without the checkout. A voucher can be refused without a GraphQL error, so
 * voucherErrorMessage in the returned cart is worth reading along with the vouchers.
 */
export const AddVoucherDocument = `mutation addVoucher($input: VoucherInput!) {
  CartOps {
    addVoucher(input: $input) {
      cart {
        ...CartData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}`;

export const useAddVoucherMutation = createMutationHook<AddVoucherMutation, AddVoucherMutationVariables>({ name: 'addVoucher', document: AddVoucherDocument });

/**
 * Asks for one branch of the checkout only. It is much lighter than the checkout query, which
 * loads carriers, payments and countries as well.
 */
export const AdditionalServicesDocument = `query additionalServices {
  checkout {
    additionalServices {
      ...AdditionalServiceData
    }
  }
}
${AdditionalServiceDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useAdditionalServicesQuery = createQueryHook<AdditionalServicesQuery, AdditionalServicesQueryVariables>({ name: 'additionalServices', document: AdditionalServicesDocument });

export const useInfiniteAdditionalServicesQuery = createInfiniteQueryHook<AdditionalServicesQuery, AdditionalServicesQueryVariables>({ name: 'additionalServices', document: AdditionalServicesDocument });

/**
 * address has no selection in braces because it is a single value and not an object. Adding braces
 * would make the document invalid.
 */
export const AddressDocument = `query address($addressId: String) {
  formSchema {
    address(addressId: $addressId)
  }
}`;

export const useAddressQuery = createQueryHook<AddressQuery, AddressQueryVariables>({ name: 'address', document: AddressDocument });

export const useInfiniteAddressQuery = createInfiniteQueryHook<AddressQuery, AddressQueryVariables>({ name: 'address', document: AddressDocument });

/**
 * Two fragments are enough, as the variants consist of plain values and small inline objects.
 * Stock can thus be asked for again without loading the product.
 */
export const AvailabilityDocument = `query availability($id: ID!) {
  products {
    availability(id: $id) {
      ...ProductStockAvailabilityData
    }
  }
}
${ProductStockAvailabilityDataFragmentDoc}
${ProductVariantDataFragmentDoc}`;

/**
 * requiresVariables is true because `$id` is declared with an exclamation mark. The flag is set
 * for exactly those queries that have a non-null variable, so it has to be added or removed when a
 * variable changes in that respect.
 */
export const useAvailabilityQuery = createQueryHook<AvailabilityQuery, AvailabilityQueryVariables>({ name: 'availability', document: AvailabilityDocument, requiresVariables: true });

export const useInfiniteAvailabilityQuery = createInfiniteQueryHook<AvailabilityQuery, AvailabilityQueryVariables>({ name: 'availability', document: AvailabilityDocument, requiresVariables: true });

export const AvailableShopsDocument = `query availableShops($language: String) {
  availableShops(language: $language) {
    suggested
    shop {
      ...ShopData
    }
  }
}
${ShopDataFragmentDoc}`;

export const useAvailableShopsQuery = createQueryHook<AvailableShopsQuery, AvailableShopsQueryVariables>({ name: 'availableShops', document: AvailableShopsDocument });

export const useInfiniteAvailableShopsQuery = createInfiniteQueryHook<AvailableShopsQuery, AvailableShopsQueryVariables>({ name: 'availableShops', document: AvailableShopsDocument });

/**
 * The showcase fragment leads to the full product, which makes thirteen fragment texts. The other
 * queries that return a product showcase append the same set.
 */
export const BestSellingDocument = `query bestSelling($count: Int, $boost: Boolean) {
  products {
    showcases {
      bestsellers(count: $count, boost: $boost) {
        ...ProductShowcaseData
      }
    }
  }
}
${ProductShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useBestSellingQuery = createQueryHook<BestSellingQuery, BestSellingQueryVariables>({ name: 'bestSelling', document: BestSellingDocument });

export const useInfiniteBestSellingQuery = createInfiniteQueryHook<BestSellingQuery, BestSellingQueryVariables>({ name: 'bestSelling', document: BestSellingDocument });

/**
 * Grouped under CartOps although it acts on an order that has been placed. Extending the pickup
 * time is found there too, whereas initiating a pickup belongs to OrderOps.
 */
export const CancelOrderDocument = `mutation cancelOrder($id: ID!) {
  CartOps {
    cancelOrder(id: $id) {
      result
    }
  }
}`;

export const useCancelOrderMutation = createMutationHook<CancelOrderMutation, CancelOrderMutationVariables>({ name: 'cancelOrder', document: CancelOrderDocument });

export const CancelOrderProductDocument = `mutation cancelOrderProduct($id: ID!, $ean: String!) {
  CartOps {
    cancelOrderProduct(id: $id, ean: $ean) {
      result
    }
  }
}`;

export const useCancelOrderProductMutation = createMutationHook<CancelOrderProductMutation, CancelOrderProductMutationVariables>({ name: 'cancelOrderProduct', document: CancelOrderProductDocument });

/**
 * The appended list is the full closure of CartData. A spread without its definition, or a
 * definition that nothing spreads, makes the document invalid, so the list has to match what is
 * reached exactly.
 */
export const CartDocument = `query cart {
  cart {
    ...CartData
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}`;

/**
 * No flag is needed, because the cart is asked for without an id. The request itself doesn't say
 * whose cart it is, so that has to come from the surrounding session.
 */
export const useCartQuery = createQueryHook<CartQuery, CartQueryVariables>({ name: 'cart', document: CartDocument });

export const useInfiniteCartQuery = createInfiniteQueryHook<CartQuery, CartQueryVariables>({ name: 'cart', document: CartDocument });

/**
 * Adds only CheckoutData and AdditionalServiceData to the cart's fragments, twenty in all. The
 * carrier, store, payment, country and money texts serve both halves and are listed once, since a
 * repeated definition would be invalid.
 */
export const ChangeCarrierDocument = `mutation changeCarrier($input: ChangeCarrierInput!) {
  CartOps {
    changeCarrier(input: $input) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useChangeCarrierMutation = createMutationHook<ChangeCarrierMutation, ChangeCarrierMutationVariables>({ name: 'changeCarrier', document: ChangeCarrierDocument });

export const ChangeCountryDocument = `mutation changeCountry($input: ChangeCountryInput!) {
  CartOps {
    changeCountry(input: $input) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useChangeCountryMutation = createMutationHook<ChangeCountryMutation, ChangeCountryMutationVariables>({ name: 'changeCountry', document: ChangeCountryDocument });

/**
 * Adds CustomerEcommerceData as the twenty-first fragment. Its address uses AddressData, which the
 * cart has already brought in, so no more texts are needed.
 */
export const ChangeFullAddressDocument = `mutation changeFullAddress($input: FullAddressInput!) {
  CartOps {
    changeFullAddress(input: $input) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useChangeFullAddressMutation = createMutationHook<ChangeFullAddressMutation, ChangeFullAddressMutationVariables>({ name: 'changeFullAddress', document: ChangeFullAddressDocument });

/**
 * Selects paymentUrl between the cart objects, which sets it apart from the full address version.
 * The appended fragments are the same in both, so a change to one list belongs in the other too.
 */
export const ChangePartialAddressDocument = `mutation changePartialAddress($input: PartialAddressInput!) {
  CartOps {
    changePartialAddress(input: $input) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
      paymentUrl
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useChangePartialAddressMutation = createMutationHook<ChangePartialAddressMutation, ChangePartialAddressMutationVariables>({ name: 'changePartialAddress', document: ChangePartialAddressDocument });

export const ChangePaymentDocument = `mutation changePayment($input: ChangePaymentInput!) {
  CartOps {
    changePayment(input: $input) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useChangePaymentMutation = createMutationHook<ChangePaymentMutation, ChangePaymentMutationVariables>({ name: 'changePayment', document: ChangePaymentDocument });

/**
 * Needs seven fragments, because without a cart the product, voucher and pickup texts fall away.
 * Adding any of them here unused would break the document.
 */
export const CheckoutDocument = `query checkout {
  checkout {
    ...CheckoutData
  }
}
${CheckoutDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${PaymentDataFragmentDoc}
${CountryDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useCheckoutQuery = createQueryHook<CheckoutQuery, CheckoutQueryVariables>({ name: 'checkout', document: CheckoutDocument });

export const useInfiniteCheckoutQuery = createInfiniteQueryHook<CheckoutQuery, CheckoutQueryVariables>({ name: 'checkout', document: CheckoutDocument });

/**
 * Loads the carriers alone, for a refresh that leaves the other checkout data as it is.
 * checkoutPayments does the same for the payments.
 */
export const CheckoutCarriersDocument = `query checkoutCarriers {
  checkout {
    carriers {
      ...CarrierData
    }
  }
}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}`;

export const useCheckoutCarriersQuery = createQueryHook<CheckoutCarriersQuery, CheckoutCarriersQueryVariables>({ name: 'checkoutCarriers', document: CheckoutCarriersDocument });

export const useInfiniteCheckoutCarriersQuery = createInfiniteQueryHook<CheckoutCarriersQuery, CheckoutCarriersQueryVariables>({ name: 'checkoutCarriers', document: CheckoutCarriersDocument });

export const CheckoutPaymentsDocument = `query checkoutPayments {
  checkout {
    payments {
      ...PaymentData
    }
  }
}
${PaymentDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useCheckoutPaymentsQuery = createQueryHook<CheckoutPaymentsQuery, CheckoutPaymentsQueryVariables>({ name: 'checkoutPayments', document: CheckoutPaymentsDocument });

export const useInfiniteCheckoutPaymentsQuery = createInfiniteQueryHook<CheckoutPaymentsQuery, CheckoutPaymentsQueryVariables>({ name: 'checkoutPayments', document: CheckoutPaymentsDocument });

export const CloneDocument = `mutation clone($id: ID!, $token: String!) {
  CartOps {
    clone(id: $id, token: $token) {
      result
    }
  }
}`;

export const useCloneMutation = createMutationHook<CloneMutation, CloneMutationVariables>({ name: 'clone', document: CloneDocument });

export const CodeVerifyDocument = `mutation codeVerify($code: String!) {
  CartOps {
    phoneVerification {
      verify(code: $code)
    }
  }
}`;

export const useCodeVerifyMutation = createMutationHook<CodeVerifyMutation, CodeVerifyMutationVariables>({ name: 'codeVerify', document: CodeVerifyDocument });

/**
 * __typename stands outside the inline fragments, so it is returned for whichever member of the
 * union comes back. The two `... on` blocks then add the fields of the member that matched.
 */
export const CompleteSessionDocument = `mutation completeSession($paymentId: Uuid!, $token: String, $additionalData: JSONString) {
  PaymentOps {
    completeSession(
      paymentId: $paymentId
      token: $token
      additionalData: $additionalData
    ) {
      __typename
      ... on PaymentStatus {
        ...PaymentStatusData
      }
      ... on PaymentAction {
        actionData
      }
    }
  }
}
${PaymentStatusDataFragmentDoc}`;

export const useCompleteSessionMutation = createMutationHook<CompleteSessionMutation, CompleteSessionMutationVariables>({ name: 'completeSession', document: CompleteSessionDocument });

export const ConfigurationDocument = `query configuration {
  configuration {
    latestMobileAppVersion
  }
}`;

export const useConfigurationQuery = createQueryHook<ConfigurationQuery, ConfigurationQueryVariables>({ name: 'configuration', document: ConfigurationDocument });

export const useInfiniteConfigurationQuery = createInfiniteQueryHook<ConfigurationQuery, ConfigurationQueryVariables>({ name: 'configuration', document: ConfigurationDocument });

/**
 * The event is an enum, so in the variables it travels as its text, for example { event:
 * 'REGISTRATION' }. Inside a GraphQL text the same value would be written without quotes.
 */
export const ConsentsDocument = `query consents($event: ConsentEvent!) {
  formSchema {
    consents(event: $event) {
      detailUrl
      titleLink
      titlePerex
      titleSuffix
      versionId
    }
  }
}`;

/**
 * A consents request without an event is not valid, which is what the flag signals to the factory.
 * The variables type makes event required in the same way.
 */
export const useConsentsQuery = createQueryHook<ConsentsQuery, ConsentsQueryVariables>({ name: 'consents', document: ConsentsDocument, requiresVariables: true });

export const useInfiniteConsentsQuery = createInfiniteQueryHook<ConsentsQuery, ConsentsQueryVariables>({ name: 'consents', document: ConsentsDocument, requiresVariables: true });

export const ContactFormDocument = `query contactForm {
  checkout {
    contactForm {
      ...ContactFormData
    }
  }
}
${ContactFormDataFragmentDoc}`;

export const useContactFormQuery = createQueryHook<ContactFormQuery, ContactFormQueryVariables>({ name: 'contactForm', document: ContactFormDocument });

export const useInfiniteContactFormQuery = createInfiniteQueryHook<ContactFormQuery, ContactFormQueryVariables>({ name: 'contactForm', document: ContactFormDocument });

/**
 * Reads the countries of the releases part and not of the checkout. The short name gives no hint
 * of this, so for the countries of an order take checkout.countries.
 */
export const CountriesDocument = `query countries {
  releases {
    countries {
      ...RaffleCountryData
    }
  }
}
${RaffleCountryDataFragmentDoc}
${RaffleCarrierDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useCountriesQuery = createQueryHook<CountriesQuery, CountriesQueryVariables>({ name: 'countries', document: CountriesDocument });

export const useInfiniteCountriesQuery = createInfiniteQueryHook<CountriesQuery, CountriesQueryVariables>({ name: 'countries', document: CountriesDocument });

/**
 * Returns the complete customer after the change, including all addresses. There is no separate
 * field for the new address, so a caller has to find it in the viewer's list.
 */
export const CreateAddressDocument = `mutation createAddress($input: AddressInput!) {
  CustomerOps {
    createAddress(input: $input) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useCreateAddressMutation = createMutationHook<CreateAddressMutation, CreateAddressMutationVariables>({ name: 'createAddress', document: CreateAddressDocument });

/**
 * Takes no variables: the order is made from the cart as it stands. Carrier, payment and address
 * therefore have to be set by their own mutations before this one is sent.
 */
export const CreateOrderDocument = `mutation createOrder {
  CartOps {
    createOrder {
      orderId
      secureKey
      paymentLink {
        ...LinkData
      }
    }
  }
}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useCreateOrderMutation = createMutationHook<CreateOrderMutation, CreateOrderMutationVariables>({ name: 'createOrder', document: CreateOrderDocument });

/**
 * The device is nullable in the text, `DeviceInput` without an exclamation mark, which matches the
 * optional key in the variables type. Both have to change together if it ever becomes mandatory.
 */
export const CreateUserDocument = `mutation createUser($input: CreateCustomerInput!, $device: DeviceInput) {
  CustomerOps {
    create(input: $input, device: $device) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useCreateUserMutation = createMutationHook<CreateUserMutation, CreateUserMutationVariables>({ name: 'createUser', document: CreateUserDocument });

/**
 * Uses the same two fragments under the same field names as the login and registration mutations.
 * Their responses can therefore be treated like the result of this query.
 */
export const CustomerDocument = `query customer {
  viewer {
    ...CustomerData
  }
  viewerEcommerce {
    ...CustomerEcommerceData
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useCustomerQuery = createQueryHook<CustomerQuery, CustomerQueryVariables>({ name: 'customer', document: CustomerDocument });

export const useInfiniteCustomerQuery = createInfiniteQueryHook<CustomerQuery, CustomerQueryVariables>({ name: 'customer', document: CustomerDocument });

/**
 * Selects customerLists in the plural, so more than the touched list can come back. Replace the
 * loaded lists with the answer instead of patching a single entry.
 */
export const CustomerListAddProductDocument = `mutation customerListAddProduct($input: CustomerListInput!) {
  CustomerListOps {
    addProduct(input: $input) {
      customerLists {
        ...CustomerListData
      }
    }
  }
}
${CustomerListDataFragmentDoc}`;

export const useCustomerListAddProductMutation = createMutationHook<CustomerListAddProductMutation, CustomerListAddProductMutationVariables>({ name: 'customerListAddProduct', document: CustomerListAddProductDocument });

/**
 * Returns just the new list. Unlike adding a product, it leaves the caller to insert the list
 * among those already loaded.
 */
export const CustomerListCreateDocument = `mutation customerListCreate($input: CustomerListDetailInput!, $productId: String) {
  CustomerListOps {
    create(input: $input, productId: $productId) {
      customerList {
        ...CustomerListData
      }
    }
  }
}
${CustomerListDataFragmentDoc}`;

export const useCustomerListCreateMutation = createMutationHook<CustomerListCreateMutation, CustomerListCreateMutationVariables>({ name: 'customerListCreate', document: CustomerListCreateDocument });

export const CustomerListDeleteDocument = `mutation customerListDelete($id: ID!) {
  CustomerListOps {
    delete(id: $id) {
      customerLists {
        ...CustomerListData
      }
    }
  }
}
${CustomerListDataFragmentDoc}`;

export const useCustomerListDeleteMutation = createMutationHook<CustomerListDeleteMutation, CustomerListDeleteMutationVariables>({ name: 'customerListDelete', document: CustomerListDeleteDocument });

export const CustomerListRemoveProductDocument = `mutation customerListRemoveProduct($input: CustomerListInput!) {
  CustomerListOps {
    removeProduct(input: $input) {
      customerLists {
        ...CustomerListData
      }
    }
  }
}
${CustomerListDataFragmentDoc}`;

export const useCustomerListRemoveProductMutation = createMutationHook<CustomerListRemoveProductMutation, CustomerListRemoveProductMutationVariables>({ name: 'customerListRemoveProduct', document: CustomerListRemoveProductDocument });

export const CustomerListUpdateDocument = `mutation customerListUpdate($id: ID!, $input: CustomerListDetailInput!) {
  CustomerListOps {
    update(id: $id, input: $input) {
      customerList {
        ...CustomerListData
      }
    }
  }
}
${CustomerListDataFragmentDoc}`;

export const useCustomerListUpdateMutation = createMutationHook<CustomerListUpdateMutation, CustomerListUpdateMutationVariables>({ name: 'customerListUpdate', document: CustomerListUpdateDocument });

/**
 * The longer of the two queries on the detail field: through ProductListingData it also loads
 * filters, sorting and links. The filter chain alone accounts for five fragment texts.
 */
export const CustomerListsDetailDocument = `query customerListsDetail($uuid: ID!, $page: Int) {
  customerLists {
    detail(uuid: $uuid, page: $page) {
      ...CustomerListDetailData
    }
  }
}
${CustomerListDetailDataFragmentDoc}
${ProductListingDataFragmentDoc}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${ProductFilterDataFragmentDoc}
${ProductFilterItemDataFragmentDoc}
${ProductFilterCollectionDataFragmentDoc}
${ProductFilterCollectionItemDataFragmentDoc}
${ProductFilterCollectionItemIdDataFragmentDoc}
${ProductSortingItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${CustomerListDataFragmentDoc}`;

export const useCustomerListsDetailQuery = createQueryHook<CustomerListsDetailQuery, CustomerListsDetailQueryVariables>({ name: 'customerListsDetail', document: CustomerListsDetailDocument, requiresVariables: true });

export const useInfiniteCustomerListsDetailQuery = createInfiniteQueryHook<CustomerListsDetailQuery, CustomerListsDetailQueryVariables>({ name: 'customerListsDetail', document: CustomerListsDetailDocument, requiresVariables: true });

/**
 * The input object is mandatory even if it is empty, as the exclamation mark is on the input and
 * not on the page inside it. `{ input: {} }` is a valid set of variables, `{}` is not.
 */
export const CustomerListsListingDocument = `query customerListsListing($input: CustomerListListingInput!) {
  customerLists {
    listing(input: $input) {
      ...CustomerListListingData
    }
  }
}
${CustomerListListingDataFragmentDoc}
${CustomerListTagDataFragmentDoc}
${ProductSortingItemDataFragmentDoc}
${CustomerListTypeDataFragmentDoc}
${CustomerListDataFragmentDoc}`;

export const useCustomerListsListingQuery = createQueryHook<CustomerListsListingQuery, CustomerListsListingQueryVariables>({ name: 'customerListsListing', document: CustomerListsListingDocument, requiresVariables: true });

export const useInfiniteCustomerListsListingQuery = createInfiniteQueryHook<CustomerListsListingQuery, CustomerListsListingQueryVariables>({ name: 'customerListsListing', document: CustomerListsListingDocument, requiresVariables: true });

export const CustomerListsTagsDocument = `query customerListsTags {
  customerLists {
    tags {
      ...CustomerListTagData
    }
  }
}
${CustomerListTagDataFragmentDoc}`;

export const useCustomerListsTagsQuery = createQueryHook<CustomerListsTagsQuery, CustomerListsTagsQueryVariables>({ name: 'customerListsTags', document: CustomerListsTagsDocument });

export const useInfiniteCustomerListsTagsQuery = createInfiniteQueryHook<CustomerListsTagsQuery, CustomerListsTagsQueryVariables>({ name: 'customerListsTags', document: CustomerListsTagsDocument });

export const CustomerListsTopUsersDocument = `query customerListsTopUsers {
  customerLists {
    topUsers {
      ...CustomerListUserData
    }
  }
}
${CustomerListUserDataFragmentDoc}`;

export const useCustomerListsTopUsersQuery = createQueryHook<CustomerListsTopUsersQuery, CustomerListsTopUsersQueryVariables>({ name: 'customerListsTopUsers', document: CustomerListsTopUsersDocument });

export const useInfiniteCustomerListsTopUsersQuery = createInfiniteQueryHook<CustomerListsTopUsersQuery, CustomerListsTopUsersQueryVariables>({ name: 'customerListsTopUsers', document: CustomerListsTopUsersDocument });

/**
 * The url is nullable, so the query stays valid without it and the hooks carry no flag. A caller
 * that has no url yet should hold the query back itself.
 */
export const DetectDeeplinkRedirectDocument = `query detectDeeplinkRedirect($url: String) {
  detectDeeplinkRedirect(url: $url) {
    ...DeeplinkRedirectData
  }
}
${DeeplinkRedirectDataFragmentDoc}`;

export const useDetectDeeplinkRedirectQuery = createQueryHook<DetectDeeplinkRedirectQuery, DetectDeeplinkRedirectQueryVariables>({ name: 'detectDeeplinkRedirect', document: DetectDeeplinkRedirectDocument });

export const useInfiniteDetectDeeplinkRedirectQuery = createInfiniteQueryHook<DetectDeeplinkRedirectQuery, DetectDeeplinkRedirectQueryVariables>({ name: 'detectDeeplinkRedirect', document: DetectDeeplinkRedirectDocument });

export const ExtendPickupTimeDocument = `mutation extendPickupTime($orderId: ID!) {
  CartOps {
    extendPickupTime(orderId: $orderId) {
      reservedUntil
    }
  }
}`;

export const useExtendPickupTimeMutation = createMutationHook<ExtendPickupTimeMutation, ExtendPickupTimeMutationVariables>({ name: 'extendPickupTime', document: ExtendPickupTimeDocument });

/**
 * Takes no variables and returns cart and checkout together, so the outcome can be read from the
 * selected carrier, payment and addresses in the returned cart.
 */
export const FastCheckoutDocument = `mutation fastCheckout {
  CartOps {
    fastCheckout {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useFastCheckoutMutation = createMutationHook<FastCheckoutMutation, FastCheckoutMutationVariables>({ name: 'fastCheckout', document: FastCheckoutDocument });

/**
 * Returns the viewer only, which saves the CustomerEcommerceData fragment. The mutations for
 * brands and sizes are built alike.
 */
export const FollowBrandDocument = `mutation followBrand($id: ID!) {
  CustomerOps {
    followBrand(id: $id) {
      viewer {
        ...CustomerData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useFollowBrandMutation = createMutationHook<FollowBrandMutation, FollowBrandMutationVariables>({ name: 'followBrand', document: FollowBrandDocument });

export const ForgottenPasswordFormDocument = `query forgottenPasswordForm {
  formSchema {
    forgottenPassword
  }
}`;

export const useForgottenPasswordFormQuery = createQueryHook<ForgottenPasswordFormQuery, ForgottenPasswordFormQueryVariables>({ name: 'forgottenPasswordForm', document: ForgottenPasswordFormDocument });

export const useInfiniteForgottenPasswordFormQuery = createInfiniteQueryHook<ForgottenPasswordFormQuery, ForgottenPasswordFormQueryVariables>({ name: 'forgottenPasswordForm', document: ForgottenPasswordFormDocument });

export const ForgottenPasswordSetNewPasswordFormDocument = `query forgottenPasswordSetNewPasswordForm {
  formSchema {
    setNewPassword
  }
}`;

export const useForgottenPasswordSetNewPasswordFormQuery = createQueryHook<ForgottenPasswordSetNewPasswordFormQuery, ForgottenPasswordSetNewPasswordFormQueryVariables>({ name: 'forgottenPasswordSetNewPasswordForm', document: ForgottenPasswordSetNewPasswordFormDocument });

export const useInfiniteForgottenPasswordSetNewPasswordFormQuery = createInfiniteQueryHook<ForgottenPasswordSetNewPasswordFormQuery, ForgottenPasswordSetNewPasswordFormQueryVariables>({ name: 'forgottenPasswordSetNewPasswordForm', document: ForgottenPasswordSetNewPasswordFormDocument });

/**
 * The three branches depend on nineteen fragments, most of them through the products in each
 * category. `$input` covers event, filters and page at once, so a change in any of them is a new
 * request for the whole page.
 */
export const GiftGuideDocument = `query giftGuide($input: GiftGuideInput!) {
  giftGuide(input: $input) {
    event {
      ...EventData
    }
    uniqueSellingPropositions {
      ...UniqueSellingPropositionData
    }
    listing {
      ...GiftGuideListingData
    }
  }
}
${EventDataFragmentDoc}
${UniqueSellingPropositionDataFragmentDoc}
${GiftGuideListingDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${GiftGuideFilterItemDataFragmentDoc}
${GiftGuideFilterAdditionalButtonDataFragmentDoc}
${GiftGuideFilterCtaButtonDataFragmentDoc}
${GiftGuideFilterGroupDataFragmentDoc}`;

export const useGiftGuideQuery = createQueryHook<GiftGuideQuery, GiftGuideQueryVariables>({ name: 'giftGuide', document: GiftGuideDocument, requiresVariables: true });

export const useInfiniteGiftGuideQuery = createInfiniteQueryHook<GiftGuideQuery, GiftGuideQueryVariables>({ name: 'giftGuide', document: GiftGuideDocument, requiresVariables: true });

/**
 * Links and images are shared by banners, categories and header, yet each is appended once. The
 * appended order doesn't matter to GraphQL, which looks fragments up by name.
 */
export const GiftPageDocument = `query giftPage {
  pages {
    giftPage {
      ...GiftPageData
    }
  }
}
${GiftPageDataFragmentDoc}
${GiftPageBannerDataFragmentDoc}
${ImageDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${GiftPageCategoriesDataFragmentDoc}
${GiftPageHeaderDataFragmentDoc}
${GiftPageInfoStripeDataFragmentDoc}`;

export const useGiftPageQuery = createQueryHook<GiftPageQuery, GiftPageQueryVariables>({ name: 'giftPage', document: GiftPageDocument });

export const useInfiniteGiftPageQuery = createInfiniteQueryHook<GiftPageQuery, GiftPageQueryVariables>({ name: 'giftPage', document: GiftPageDocument });

export const GiftVouchersDocument = `query giftVouchers {
  giftVouchers {
    title
    items {
      ...LinkData
    }
    description
  }
}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useGiftVouchersQuery = createQueryHook<GiftVouchersQuery, GiftVouchersQueryVariables>({ name: 'giftVouchers', document: GiftVouchersDocument });

export const useInfiniteGiftVouchersQuery = createInfiniteQueryHook<GiftVouchersQuery, GiftVouchersQueryVariables>({ name: 'giftVouchers', document: GiftVouchersDocument });

/**
 * Passes the one gender variable to three arguments, which keeps the products and both campaign
 * groups in step. A fourth field that should follow the choice has to be given the argument as
 * well, since variables aren't inherited by nested fields.
 */
export const HomePageDocument = `query homePage($gender: SizeKind) {
  homepage(gender: $gender) {
    brands {
      ...BrandIconData
    }
    categories {
      ...CategoryTileData
    }
    latestProducts {
      ...ProductData
    }
  }
  campaigns {
    carousel(gender: $gender) {
      ...CampaignData
    }
    square(gender: $gender) {
      ...CampaignData
    }
  }
}
${BrandIconDataFragmentDoc}
${CategoryTileDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${CampaignDataFragmentDoc}
${CampaignAlignDataFragmentDoc}
${CampaignTextDataFragmentDoc}
${CampaignButtonDataFragmentDoc}`;

export const useHomePageQuery = createQueryHook<HomePageQuery, HomePageQueryVariables>({ name: 'homePage', document: HomePageDocument });

export const useInfiniteHomePageQuery = createInfiniteQueryHook<HomePageQuery, HomePageQueryVariables>({ name: 'homePage', document: HomePageDocument });

export const InStoreByOrderDocument = `query inStoreByOrder($orderId: ID!) {
  products {
    showcases {
      inStoreByOrder(orderId: $orderId) {
        ...ProductShowcaseData
      }
    }
  }
}
${ProductShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useInStoreByOrderQuery = createQueryHook<InStoreByOrderQuery, InStoreByOrderQueryVariables>({ name: 'inStoreByOrder', document: InStoreByOrderDocument, requiresVariables: true });

export const useInfiniteInStoreByOrderQuery = createInfiniteQueryHook<InStoreByOrderQuery, InStoreByOrderQueryVariables>({ name: 'inStoreByOrder', document: InStoreByOrderDocument, requiresVariables: true });

/**
 * The members of the union have different fields, so each gets its own inline fragment. If the
 * server returned a type not listed here, only __typename would arrive, which gives callers a
 * clear value for a default branch.
 */
export const InitSessionDocument = `mutation initSession($orderId: String!, $secureToken: String!, $returnUrl: String) {
  PaymentOps {
    initSession(orderId: $orderId, secureToken: $secureToken, returnUrl: $returnUrl) {
      __typename
      ... on AdyenPaymentSession {
        ...AdyenPaymentSessionData
      }
      ... on KlarnaPaymentSession {
        ...KlarnaPaymentSessionData
      }
      ... on PayPalPaymentSession {
        ...PayPalPaymentSessionData
      }
      ... on TwistoPaymentSession {
        ...TwistoPaymentSessionData
      }
      ... on RedirectPaymentSession {
        ...RedirectPaymentSessionData
      }
      ... on PaymentStatus {
        ...PaymentStatusData
      }
    }
  }
}
${AdyenPaymentSessionDataFragmentDoc}
${KlarnaPaymentSessionDataFragmentDoc}
${PayPalPaymentSessionDataFragmentDoc}
${TwistoPaymentSessionDataFragmentDoc}
${RedirectPaymentSessionDataFragmentDoc}
${PaymentStatusDataFragmentDoc}`;

export const useInitSessionMutation = createMutationHook<InitSessionMutation, InitSessionMutationVariables>({ name: 'initSession', document: InitSessionDocument });

/**
 * Maps the variable orderID to the argument orderId. The two names are independent in GraphQL: the
 * variables object uses the first, the server field the second.
 */
export const InitiatePickupDocument = `mutation initiatePickup($orderID: ID!) {
  OrderOps {
    initiatePickup(orderId: $orderID) {
      success
    }
  }
}`;

export const useInitiatePickupMutation = createMutationHook<InitiatePickupMutation, InitiatePickupMutationVariables>({ name: 'initiatePickup', document: InitiatePickupDocument });

/**
 * Loads the campaigns of a listing alone. The brand and category queries contain the same field
 * already, so this one is for cases where the products aren't needed.
 */
export const ListingMiddleDocument = `query listingMiddle($gender: SizeKind, $listingId: ID!, $listingType: ListingType!) {
  campaigns {
    listingMiddle(gender: $gender, listingId: $listingId, listingType: $listingType) {
      ...CampaignData
    }
  }
}
${CampaignDataFragmentDoc}
${CampaignAlignDataFragmentDoc}
${CampaignTextDataFragmentDoc}
${CampaignButtonDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useListingMiddleQuery = createQueryHook<ListingMiddleQuery, ListingMiddleQueryVariables>({ name: 'listingMiddle', document: ListingMiddleDocument, requiresVariables: true });

export const useInfiniteListingMiddleQuery = createInfiniteQueryHook<ListingMiddleQuery, ListingMiddleQueryVariables>({ name: 'listingMiddle', document: ListingMiddleDocument, requiresVariables: true });

/**
 * Unit and name search are both passed on when given. A variable that is left out makes its
 * argument absent too, which isn't the same as passing null.
 */
export const LocationsDocument = `query locations($country: String!, $unitId: ID, $nameSearch: String) {
  locations(country: $country, unitId: $unitId, nameSearch: $nameSearch) {
    ...GeographicalUnitData
  }
}
${GeographicalUnitDataFragmentDoc}
${GeographicalUnitBaseDataFragmentDoc}`;

export const useLocationsQuery = createQueryHook<LocationsQuery, LocationsQueryVariables>({ name: 'locations', document: LocationsDocument, requiresVariables: true });

export const useInfiniteLocationsQuery = createInfiniteQueryHook<LocationsQuery, LocationsQueryVariables>({ name: 'locations', document: LocationsDocument, requiresVariables: true });

/**
 * The external profile is selected field by field, with the access token among its fields. Treat
 * the response as confidential and keep it out of logs.
 */
export const LoginExternalDocument = `mutation loginExternal($input: ExternalLoginInput!, $device: DeviceInput) {
  CustomerOps {
    loginExternal(input: $input, device: $device) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
      externalUserData {
        type
        firstName
        lastName
        email
        accessToken
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useLoginExternalMutation = createMutationHook<LoginExternalMutation, LoginExternalMutationVariables>({ name: 'loginExternal', document: LoginExternalDocument });

export const LoginUserDocument = `mutation loginUser($input: LoginInput!, $device: DeviceInput) {
  CustomerOps {
    login(input: $input, device: $device) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useLoginUserMutation = createMutationHook<LoginUserMutation, LoginUserMutationVariables>({ name: 'loginUser', document: LoginUserDocument });

/**
 * The same money fragment serves the threshold and both voucher amounts. registrationVoucher holds
 * two limits: the value of the voucher and the order value from which it counts.
 */
export const LoyaltyDocument = `query loyalty {
  loyalty {
    vipThresholdScore {
      ...MoneyData
    }
    vipThresholdMonths
    registrationVoucher {
      minimalOrderValue {
        ...MoneyData
      }
      voucherValue {
        ...MoneyData
      }
    }
    benefits {
      ...LoyaltyBenefitData
    }
    faq {
      ...LoyaltyFaqData
    }
    cashbackPercentage
  }
}
${MoneyDataFragmentDoc}
${LoyaltyBenefitDataFragmentDoc}
${LoyaltyFaqDataFragmentDoc}`;

export const useLoyaltyQuery = createQueryHook<LoyaltyQuery, LoyaltyQueryVariables>({ name: 'loyalty', document: LoyaltyDocument });

export const useInfiniteLoyaltyQuery = createInfiniteQueryHook<LoyaltyQuery, LoyaltyQueryVariables>({ name: 'loyalty', document: LoyaltyDocument });

export const MakePaymentDocument = `mutation makePayment($input: MakePaymentInput!) {
  ReleasesRegistrationOps {
    makePayment(input: $input) {
      paymentData
    }
  }
}`;

export const useMakePaymentMutation = createMutationHook<MakePaymentMutation, MakePaymentMutationVariables>({ name: 'makePayment', document: MakePaymentDocument });

export const ManufacturersDocument = `query manufacturers {
  manufacturers {
    ...ManufacturerData
  }
}
${ManufacturerDataFragmentDoc}`;

export const useManufacturersQuery = createQueryHook<ManufacturersQuery, ManufacturersQueryVariables>({ name: 'manufacturers', document: ManufacturersDocument });

export const useInfiniteManufacturersQuery = createInfiniteQueryHook<ManufacturersQuery, ManufacturersQueryVariables>({ name: 'manufacturers', document: ManufacturersDocument });

/**
 * Six fragments follow the nesting of the menu from gender to item and on to the link. Each level
 * must be present, since a gap would leave the spread above it undefined.
 */
export const MenuDocument = `query menu {
  menu {
    ...MenuGenderData
  }
}
${MenuGenderDataFragmentDoc}
${MenuSectionDataFragmentDoc}
${MenuGroupDataFragmentDoc}
${MenuItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useMenuQuery = createQueryHook<MenuQuery, MenuQueryVariables>({ name: 'menu', document: MenuDocument });

export const useInfiniteMenuQuery = createInfiniteQueryHook<MenuQuery, MenuQueryVariables>({ name: 'menu', document: MenuDocument });

export const NavigationDocument = `query navigation {
  navigation {
    ...NavigationSectionData
  }
}
${NavigationSectionDataFragmentDoc}
${NavigationItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useNavigationQuery = createQueryHook<NavigationQuery, NavigationQueryVariables>({ name: 'navigation', document: NavigationDocument });

export const useInfiniteNavigationQuery = createInfiniteQueryHook<NavigationQuery, NavigationQueryVariables>({ name: 'navigation', document: NavigationDocument });

/**
 * The store is selected next to the fragment and not inside it, so it is available only in this
 * query. That adds StoreData to the list, giving eleven fragments.
 */
export const OrdersDetailDocument = `query ordersDetail($id: ID!) {
  orders {
    detail(id: $id) {
      ...OrderDetailData
      store {
        ...StoreData
      }
    }
  }
}
${OrderDetailDataFragmentDoc}
${OrderPricesDataFragmentDoc}
${MoneyDataFragmentDoc}
${OrderStateDataFragmentDoc}
${AddressDataFragmentDoc}
${OrderProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}
${PickupInfoDataFragmentDoc}
${StoreDataFragmentDoc}`;

export const useOrdersDetailQuery = createQueryHook<OrdersDetailQuery, OrdersDetailQueryVariables>({ name: 'ordersDetail', document: OrdersDetailDocument, requiresVariables: true });

export const useInfiniteOrdersDetailQuery = createInfiniteQueryHook<OrdersDetailQuery, OrdersDetailQueryVariables>({ name: 'ordersDetail', document: OrdersDetailDocument, requiresVariables: true });

/**
 * total and nextPage are selected here and not in a fragment, so the type has them inline too.
 * Both variables are nullable, hence no flag on the hooks.
 */
export const OrdersListingDocument = `query ordersListing($page: Int, $pickupAtStoreOnly: Boolean) {
  orders {
    listing(page: $page, pickupAtStoreOnly: $pickupAtStoreOnly) {
      total
      items {
        ...OrderListItemData
      }
      nextPage
    }
  }
}
${OrderListItemDataFragmentDoc}
${MoneyDataFragmentDoc}
${OrderStateDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useOrdersListingQuery = createQueryHook<OrdersListingQuery, OrdersListingQueryVariables>({ name: 'ordersListing', document: OrdersListingDocument });

export const useInfiniteOrdersListingQuery = createInfiniteQueryHook<OrdersListingQuery, OrdersListingQueryVariables>({ name: 'ordersListing', document: OrdersListingDocument });

/**
 * The filters bring their selected state and counts with them, so they depend on the current
 * input. Reload them with the items instead of keeping the first set.
 */
export const OutfitListingDocument = `query outfitListing($input: OutfitListingInput) {
  outfits {
    listing(input: $input) {
      nextPage
      total
      url
      filters {
        ...OutfitFilterData
      }
      items {
        id
        image
      }
    }
  }
}
${OutfitFilterDataFragmentDoc}
${OutfitFilterItemDataFragmentDoc}`;

export const useOutfitListingQuery = createQueryHook<OutfitListingQuery, OutfitListingQueryVariables>({ name: 'outfitListing', document: OutfitListingDocument });

export const useInfiniteOutfitListingQuery = createInfiniteQueryHook<OutfitListingQuery, OutfitListingQueryVariables>({ name: 'outfitListing', document: OutfitListingDocument });

/**
 * withMainProduct is the fixed value false, so the product that was asked about is left out of the
 * outfit's own list. To make it switchable, a variable is needed as in outfitsDetail.
 */
export const OutfitsByMainProductDocument = `query outfitsByMainProduct($productId: ID!) {
  outfits {
    byMainProduct(productId: $productId) {
      id
      image
      url
      products(withMainProduct: false) {
        ...OutfitProductData
      }
    }
  }
}
${OutfitProductDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useOutfitsByMainProductQuery = createQueryHook<OutfitsByMainProductQuery, OutfitsByMainProductQueryVariables>({ name: 'outfitsByMainProduct', document: OutfitsByMainProductDocument, requiresVariables: true });

export const useInfiniteOutfitsByMainProductQuery = createInfiniteQueryHook<OutfitsByMainProductQuery, OutfitsByMainProductQueryVariables>({ name: 'outfitsByMainProduct', document: OutfitsByMainProductDocument, requiresVariables: true });

/**
 * Returns a showcase of outfits with full products in them, fifteen fragments in total. The outer
 * link and the links of the products share the same two texts.
 */
export const OutfitsByTrovanaDocument = `query outfitsByTrovana($gender: Gender) {
  outfits {
    showcases {
      byTrovana(gender: $gender) {
        ...OutfitShowcaseData
      }
    }
  }
}
${OutfitShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${OutfitDataFragmentDoc}
${OutfitProductDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useOutfitsByTrovanaQuery = createQueryHook<OutfitsByTrovanaQuery, OutfitsByTrovanaQueryVariables>({ name: 'outfitsByTrovana', document: OutfitsByTrovanaDocument });

export const useInfiniteOutfitsByTrovanaQuery = createInfiniteQueryHook<OutfitsByTrovanaQuery, OutfitsByTrovanaQueryVariables>({ name: 'outfitsByTrovana', document: OutfitsByTrovanaDocument });

/**
 * Passes withMainProduct through as a variable. When it is omitted the argument isn't sent, so the
 * server's default applies; send true or false where the outcome matters.
 */
export const OutfitsDetailDocument = `query outfitsDetail($id: ID!, $withMainProduct: Boolean) {
  outfits {
    detail(id: $id) {
      id
      image
      url
      products(withMainProduct: $withMainProduct) {
        ...OutfitProductData
      }
    }
  }
}
${OutfitProductDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useOutfitsDetailQuery = createQueryHook<OutfitsDetailQuery, OutfitsDetailQueryVariables>({ name: 'outfitsDetail', document: OutfitsDetailDocument, requiresVariables: true });

export const useInfiniteOutfitsDetailQuery = createInfiniteQueryHook<OutfitsDetailQuery, OutfitsDetailQueryVariables>({ name: 'outfitsDetail', document: OutfitsDetailDocument, requiresVariables: true });

export const OutfitsFitProductDocument = `query outfitsFitProduct($id: ID!, $gender: Gender) {
  outfits {
    fitProduct(id: $id, gender: $gender) {
      ...FitProductData
    }
  }
}
${FitProductDataFragmentDoc}
${OutfitProductDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useOutfitsFitProductQuery = createQueryHook<OutfitsFitProductQuery, OutfitsFitProductQueryVariables>({ name: 'outfitsFitProduct', document: OutfitsFitProductDocument, requiresVariables: true });

export const useInfiniteOutfitsFitProductQuery = createInfiniteQueryHook<OutfitsFitProductQuery, OutfitsFitProductQueryVariables>({ name: 'outfitsFitProduct', document: OutfitsFitProductDocument, requiresVariables: true });

/**
 * The argument is a product's id, although the variable is just called id as in outfitsDetail,
 * where it belongs to an outfit. Both are strings, so a swap isn't noticed by the compiler.
 */
export const OutfitsProductDocument = `query outfitsProduct($id: ID!) {
  outfits {
    showcases {
      byProduct(id: $id) {
        ...OutfitShowcaseData
      }
    }
  }
}
${OutfitShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${OutfitDataFragmentDoc}
${OutfitProductDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useOutfitsProductQuery = createQueryHook<OutfitsProductQuery, OutfitsProductQueryVariables>({ name: 'outfitsProduct', document: OutfitsProductDocument, requiresVariables: true });

export const useInfiniteOutfitsProductQuery = createInfiniteQueryHook<OutfitsProductQuery, OutfitsProductQueryVariables>({ name: 'outfitsProduct', document: OutfitsProductDocument, requiresVariables: true });

export const PersonalizedSalesDocument = `query personalizedSales($gender: Gender) {
  products {
    showcases {
      personalizedSales(gender: $gender) {
        ...ProductShowcaseData
      }
    }
  }
}
${ProductShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const usePersonalizedSalesQuery = createQueryHook<PersonalizedSalesQuery, PersonalizedSalesQueryVariables>({ name: 'personalizedSales', document: PersonalizedSalesDocument });

export const useInfinitePersonalizedSalesQuery = createInfiniteQueryHook<PersonalizedSalesQuery, PersonalizedSalesQueryVariables>({ name: 'personalizedSales', document: PersonalizedSalesDocument });

export const PhoneCountryCodesDocument = `query phoneCountryCodes {
  phoneCountryCodes {
    ...PhoneCountryCodeData
  }
}
${PhoneCountryCodeDataFragmentDoc}`;

export const usePhoneCountryCodesQuery = createQueryHook<PhoneCountryCodesQuery, PhoneCountryCodesQueryVariables>({ name: 'phoneCountryCodes', document: PhoneCountryCodesDocument });

export const useInfinitePhoneCountryCodesQuery = createInfiniteQueryHook<PhoneCountryCodesQuery, PhoneCountryCodesQueryVariables>({ name: 'phoneCountryCodes', document: PhoneCountryCodesDocument });

export const PickupAtStoreStatusDocument = `query pickupAtStoreStatus($orderId: ID!) {
  orders {
    pickupAtStoreStatus(orderId: $orderId)
  }
}`;

export const usePickupAtStoreStatusQuery = createQueryHook<PickupAtStoreStatusQuery, PickupAtStoreStatusQueryVariables>({ name: 'pickupAtStoreStatus', document: PickupAtStoreStatusDocument, requiresVariables: true });

export const useInfinitePickupAtStoreStatusQuery = createInfiniteQueryHook<PickupAtStoreStatusQuery, PickupAtStoreStatusQueryVariables>({ name: 'pickupAtStoreStatus', document: PickupAtStoreStatusDocument, requiresVariables: true });

/**
 * Reads many statuses in one request, which spares a list of orders one pickupAtStoreStatus call
 * per row. `[ID!]!` means that neither the list nor an entry in it may be null.
 */
export const PickupAtStoreStatusesDocument = `query pickupAtStoreStatuses($orderIds: [ID!]!) {
  orders {
    pickupAtStoreStatuses(orderIds: $orderIds) {
      orderId
      status
    }
  }
}`;

export const usePickupAtStoreStatusesQuery = createQueryHook<PickupAtStoreStatusesQuery, PickupAtStoreStatusesQueryVariables>({ name: 'pickupAtStoreStatuses', document: PickupAtStoreStatusesDocument, requiresVariables: true });

export const useInfinitePickupAtStoreStatusesQuery = createInfiniteQueryHook<PickupAtStoreStatusesQuery, PickupAtStoreStatusesQueryVariables>({ name: 'pickupAtStoreStatuses', document: PickupAtStoreStatusesDocument, requiresVariables: true });

export const PickupPointDocument = `query pickupPoint($input: PickupPointDetailInput!) {
  checkout {
    pickupPoint(input: $input) {
      ...PickupPointData
    }
  }
}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}`;

export const usePickupPointQuery = createQueryHook<PickupPointQuery, PickupPointQueryVariables>({ name: 'pickupPoint', document: PickupPointDocument, requiresVariables: true });

export const useInfinitePickupPointQuery = createInfiniteQueryHook<PickupPointQuery, PickupPointQueryVariables>({ name: 'pickupPoint', document: PickupPointDocument, requiresVariables: true });

export const PickupPointsDocument = `query pickupPoints($input: PickupPointSearchInput!) {
  checkout {
    pickupPoints(input: $input) {
      ...PickupPointData
    }
  }
}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}`;

export const usePickupPointsQuery = createQueryHook<PickupPointsQuery, PickupPointsQueryVariables>({ name: 'pickupPoints', document: PickupPointsDocument, requiresVariables: true });

export const useInfinitePickupPointsQuery = createInfiniteQueryHook<PickupPointsQuery, PickupPointsQueryVariables>({ name: 'pickupPoints', document: PickupPointsDocument, requiresVariables: true });

/**
 * Twenty-four fragments, the product's own chain being half of them. The campaign part adds the
 * text and button fragments, while the deeplink they need is already there through the links.
 */
export const ProductDetailDocument = `query productDetail($id: ID!) {
  products {
    detail(id: $id) {
      ...ProductDetailData
    }
  }
}
${ProductDetailDataFragmentDoc}
${BrandDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${BundleDataFragmentDoc}
${ColorVariantsDataFragmentDoc}
${DeliveryDataFragmentDoc}
${TopBrandDataFragmentDoc}
${ProductPropertyGroupDataFragmentDoc}
${ProductAttributeColorDataFragmentDoc}
${ProductDetailCampaignDataFragmentDoc}
${CampaignTextDataFragmentDoc}
${CampaignButtonDataFragmentDoc}
${CustomizationDataFragmentDoc}`;

export const useProductDetailQuery = createQueryHook<ProductDetailQuery, ProductDetailQueryVariables>({ name: 'productDetail', document: ProductDetailDocument, requiresVariables: true });

export const useInfiniteProductDetailQuery = createInfiniteQueryHook<ProductDetailQuery, ProductDetailQueryVariables>({ name: 'productDetail', document: ProductDetailDocument, requiresVariables: true });

/**
 * The page applies to the inner reviews, while rating, distribution and total come with each page.
 * When pages are joined, append the reviews only and take the other numbers from one of them.
 */
export const ProductRatingDocument = `query productRating($productId: ID!, $page: Int, $perPage: Int) {
  reviews {
    productRating(productId: $productId, page: $page, perPage: $perPage) {
      reviews {
        ...ReviewData
      }
      rating
      nextPage
      ratingDistribution
      total
    }
  }
}
${ReviewDataFragmentDoc}`;

export const useProductRatingQuery = createQueryHook<ProductRatingQuery, ProductRatingQueryVariables>({ name: 'productRating', document: ProductRatingDocument, requiresVariables: true });

export const useInfiniteProductRatingQuery = createInfiniteQueryHook<ProductRatingQuery, ProductRatingQueryVariables>({ name: 'productRating', document: ProductRatingDocument, requiresVariables: true });

/**
 * listingType is written as an unquoted enum value, because it is part of the text and not a
 * variable. brandId fills listingId as well, which is why the campaigns can't drift apart from the
 * listing.
 */
export const ProductsBrandDocument = `query productsBrand($brandId: ID!, $input: ProductListingInput!, $gender: SizeKind) {
  products {
    listings {
      brand(brandId: $brandId, input: $input) {
        ...ProductListingData
        url
      }
    }
  }
  campaigns {
    listingMiddle(gender: $gender, listingId: $brandId, listingType: MANUFACTURER) {
      ...CampaignData
    }
  }
}
${ProductListingDataFragmentDoc}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${ProductFilterDataFragmentDoc}
${ProductFilterItemDataFragmentDoc}
${ProductFilterCollectionDataFragmentDoc}
${ProductFilterCollectionItemDataFragmentDoc}
${ProductFilterCollectionItemIdDataFragmentDoc}
${ProductSortingItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${CampaignDataFragmentDoc}
${CampaignAlignDataFragmentDoc}
${CampaignTextDataFragmentDoc}
${CampaignButtonDataFragmentDoc}`;

export const useProductsBrandQuery = createQueryHook<ProductsBrandQuery, ProductsBrandQueryVariables>({ name: 'productsBrand', document: ProductsBrandDocument, requiresVariables: true });

export const useInfiniteProductsBrandQuery = createInfiniteQueryHook<ProductsBrandQuery, ProductsBrandQueryVariables>({ name: 'productsBrand', document: ProductsBrandDocument, requiresVariables: true });

/**
 * Same structure as productsBrand, with CATEGORY in place of MANUFACTURER and the category field
 * in place of brand. Product data therefore lies under another key, listings.category, and shared
 * code has to be told which one to read.
 */
export const ProductsListingDocument = `query productsListing($categoryId: ID!, $input: ProductListingInput!, $gender: SizeKind) {
  products {
    listings {
      category(categoryId: $categoryId, input: $input) {
        ...ProductListingData
        url
      }
    }
  }
  campaigns {
    listingMiddle(gender: $gender, listingId: $categoryId, listingType: CATEGORY) {
      ...CampaignData
    }
  }
}
${ProductListingDataFragmentDoc}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${ProductFilterDataFragmentDoc}
${ProductFilterItemDataFragmentDoc}
${ProductFilterCollectionDataFragmentDoc}
${ProductFilterCollectionItemDataFragmentDoc}
${ProductFilterCollectionItemIdDataFragmentDoc}
${ProductSortingItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${CampaignDataFragmentDoc}
${CampaignAlignDataFragmentDoc}
${CampaignTextDataFragmentDoc}
${CampaignButtonDataFragmentDoc}`;

export const useProductsListingQuery = createQueryHook<ProductsListingQuery, ProductsListingQueryVariables>({ name: 'productsListing', document: ProductsListingDocument, requiresVariables: true });

export const useInfiniteProductsListingQuery = createInfiniteQueryHook<ProductsListingQuery, ProductsListingQueryVariables>({ name: 'productsListing', document: ProductsListingDocument, requiresVariables: true });

export const PromoStripeDocument = `query promoStripe($gender: SizeKind) {
  campaigns {
    promoStripe(gender: $gender) {
      ...PromoStripeData
    }
  }
}
${PromoStripeDataFragmentDoc}
${CampaignButtonDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const usePromoStripeQuery = createQueryHook<PromoStripeQuery, PromoStripeQueryVariables>({ name: 'promoStripe', document: PromoStripeDocument });

export const useInfinitePromoStripeQuery = createInfiniteQueryHook<PromoStripeQuery, PromoStripeQueryVariables>({ name: 'promoStripe', document: PromoStripeDocument });

/**
 * Four fragments: the raffle, its price, its size set and the sizes in it. The releases listing
 * uses the same ones, so an entry from the list already has the detail's fields.
 */
export const RaffleDocument = `query raffle($id: ID!) {
  releases {
    raffle(id: $id) {
      ...RaffleProductData
    }
  }
}
${RaffleProductDataFragmentDoc}
${MoneyDataFragmentDoc}
${SizeSetDataFragmentDoc}
${SizeDataFragmentDoc}`;

export const useRaffleQuery = createQueryHook<RaffleQuery, RaffleQueryVariables>({ name: 'raffle', document: RaffleDocument, requiresVariables: true });

export const useInfiniteRaffleQuery = createInfiniteQueryHook<RaffleQuery, RaffleQueryVariables>({ name: 'raffle', document: RaffleDocument, requiresVariables: true });

export const RaffleRegistrationDocument = `query raffleRegistration($countryIsoCode: String) {
  formSchema {
    raffleRegistration(countryIsoCode: $countryIsoCode)
  }
}`;

export const useRaffleRegistrationQuery = createQueryHook<RaffleRegistrationQuery, RaffleRegistrationQueryVariables>({ name: 'raffleRegistration', document: RaffleRegistrationDocument });

export const useInfiniteRaffleRegistrationQuery = createInfiniteQueryHook<RaffleRegistrationQuery, RaffleRegistrationQueryVariables>({ name: 'raffleRegistration', document: RaffleRegistrationDocument });

/**
 * `$productIds` has to be sent even if nothing has been viewed, as the list itself is non-null.
 * Holding the query back for an empty list avoids a request with nothing to look up.
 */
export const RecentlyViewedDocument = `query recentlyViewed($productIds: [ID!]!) {
  products {
    showcases {
      recentlyViewed(productIds: $productIds) {
        ...ProductShowcaseData
      }
    }
  }
}
${ProductShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useRecentlyViewedQuery = createQueryHook<RecentlyViewedQuery, RecentlyViewedQueryVariables>({ name: 'recentlyViewed', document: RecentlyViewedDocument, requiresVariables: true });

export const useInfiniteRecentlyViewedQuery = createInfiniteQueryHook<RecentlyViewedQuery, RecentlyViewedQueryVariables>({ name: 'recentlyViewed', document: RecentlyViewedDocument, requiresVariables: true });

/**
 * Returns the rebuilt cart and its checkout in one answer. Items may differ from the order, so
 * read the returned cart and its warnings instead of assuming the old contents.
 */
export const RecreateFromOrderDocument = `mutation recreateFromOrder($orderId: ID!, $secureKey: String!) {
  CartOps {
    recreateFromOrder(orderId: $orderId, secureKey: $secureKey) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useRecreateFromOrderMutation = createMutationHook<RecreateFromOrderMutation, RecreateFromOrderMutationVariables>({ name: 'recreateFromOrder', document: RecreateFromOrderDocument });

/**
 * The payload fragment is spread directly on the field, so registrationId and paymentDetail lie
 * right under save. Payment methods are typed objects here and need the third fragment.
 */
export const RegistrationSaveDocument = `mutation registrationSave($input: RaffleRegistrationInput!) {
  ReleasesRegistrationOps {
    save(input: $input) {
      ...SaveRaffleRegistrationPayloadData
    }
  }
}
${SaveRaffleRegistrationPayloadDataFragmentDoc}
${PaymentDetailDataFragmentDoc}
${PaymentMethodDataFragmentDoc}`;

export const useRegistrationSaveMutation = createMutationHook<RegistrationSaveMutation, RegistrationSaveMutationVariables>({ name: 'registrationSave', document: RegistrationSaveDocument });

/**
 * `Int!` makes the page mandatory, which is why the hooks carry requiresVariables although the
 * filter may be missing. Each page repeats the full raffle data.
 */
export const ReleasesListingDocument = `query releasesListing($page: Int!, $filter: RaffleFilter) {
  releases {
    listing(page: $page, filter: $filter) {
      raffles {
        ...RaffleProductData
      }
    }
  }
}
${RaffleProductDataFragmentDoc}
${MoneyDataFragmentDoc}
${SizeSetDataFragmentDoc}
${SizeDataFragmentDoc}`;

export const useReleasesListingQuery = createQueryHook<ReleasesListingQuery, ReleasesListingQueryVariables>({ name: 'releasesListing', document: ReleasesListingDocument, requiresVariables: true });

export const useInfiniteReleasesListingQuery = createInfiniteQueryHook<ReleasesListingQuery, ReleasesListingQueryVariables>({ name: 'releasesListing', document: ReleasesListingDocument, requiresVariables: true });

/**
 * Has no variable and no confirmation in the request, so asking the user has to happen before this
 * is called. The answer is a boolean in place of an object.
 */
export const RemoveAccountDocument = `mutation removeAccount {
  CustomerOps {
    delete
  }
}`;

export const useRemoveAccountMutation = createMutationHook<RemoveAccountMutation, RemoveAccountMutationVariables>({ name: 'removeAccount', document: RemoveAccountDocument });

export const RemoveAdditionalServiceDocument = `mutation removeAdditionalService($additionalService: ID!) {
  CartOps {
    removeAdditionalService(additionalService: $additionalService) {
      cart {
        ...CartData
      }
      checkout {
        ...CheckoutData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}
${CheckoutDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}`;

export const useRemoveAdditionalServiceMutation = createMutationHook<RemoveAdditionalServiceMutation, RemoveAdditionalServiceMutationVariables>({ name: 'removeAdditionalService', document: RemoveAdditionalServiceDocument });

export const RemoveAddressDocument = `mutation removeAddress($addressId: ID!) {
  CustomerOps {
    removeAddress(addressId: $addressId) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useRemoveAddressMutation = createMutationHook<RemoveAddressMutation, RemoveAddressMutationVariables>({ name: 'removeAddress', document: RemoveAddressDocument });

/**
 * Takes the same VoucherInput as adding does and also returns only the cart. Totals and gifts are
 * part of CartData and so arrive already updated with it.
 */
export const RemoveVoucherDocument = `mutation removeVoucher($input: VoucherInput!) {
  CartOps {
    removeVoucher(input: $input) {
      cart {
        ...CartData
      }
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}`;

export const useRemoveVoucherMutation = createMutationHook<RemoveVoucherMutation, RemoveVoucherMutationVariables>({ name: 'removeVoucher', document: RemoveVoucherDocument });

export const ResetPasswordDocument = `mutation resetPassword($input: ResetPasswordInput!) {
  CustomerOps {
    resetPassword(input: $input)
  }
}`;

export const useResetPasswordMutation = createMutationHook<ResetPasswordMutation, ResetPasswordMutationVariables>({ name: 'resetPassword', document: ResetPasswordDocument });

export const ScratchCardDocument = `query scratchCard {
  scratchCard {
    ...ScratchCardData
  }
}
${ScratchCardDataFragmentDoc}
${ScratchCardPrizeDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useScratchCardQuery = createQueryHook<ScratchCardQuery, ScratchCardQueryVariables>({ name: 'scratchCard', document: ScratchCardDocument });

export const useInfiniteScratchCardQuery = createInfiniteQueryHook<ScratchCardQuery, ScratchCardQueryVariables>({ name: 'scratchCard', document: ScratchCardDocument });

/**
 * __typename is requested inside each inline fragment and not above them. A result of a third type
 * would come back as an empty object without a name, so give new members a block of their own here
 * and a branch in the type.
 */
export const SearchDocument = `query search($query: String!, $input: ProductListingInput) {
  products {
    listings {
      search(query: $query, input: $input) {
        ... on ProductListing {
          __typename
          ...ProductListingData
          categories {
            ...SearchItemData
          }
          brands {
            ...SearchItemData
          }
        }
        ... on Redirect {
          __typename
          url
          deeplink {
            ...DeeplinkRedirectData
          }
        }
      }
    }
  }
}
${ProductListingDataFragmentDoc}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${ProductFilterDataFragmentDoc}
${ProductFilterItemDataFragmentDoc}
${ProductFilterCollectionDataFragmentDoc}
${ProductFilterCollectionItemDataFragmentDoc}
${ProductFilterCollectionItemIdDataFragmentDoc}
${ProductSortingItemDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${SearchItemDataFragmentDoc}`;

/**
 * query is the required variable, and the listing input is not. An empty text satisfies the flag
 * and the type, so a caller that wants no search for it has to check the length itself.
 */
export const useSearchQuery = createQueryHook<SearchQuery, SearchQueryVariables>({ name: 'search', document: SearchDocument, requiresVariables: true });

export const useInfiniteSearchQuery = createInfiniteQueryHook<SearchQuery, SearchQueryVariables>({ name: 'search', document: SearchDocument, requiresVariables: true });

/**
 * Takes no phone number, so the number must already be known to the server when the code is
 * requested. codeVerify is the second step and sends the code back.
 */
export const SendCodeDocument = `mutation sendCode {
  CartOps {
    phoneVerification {
      sendCode {
        resend
      }
    }
  }
}`;

export const useSendCodeMutation = createMutationHook<SendCodeMutation, SendCodeMutationVariables>({ name: 'sendCode', document: SendCodeDocument });

/**
 * The new password is accepted on the strength of the token alone; no address or old password is
 * part of the call. Both texts are required.
 */
export const SetNewPasswordDocument = `mutation setNewPassword($password: String!, $token: String!) {
  CustomerOps {
    setNewPassword(password: $password, token: $token)
  }
}`;

export const useSetNewPasswordMutation = createMutationHook<SetNewPasswordMutation, SetNewPasswordMutationVariables>({ name: 'setNewPassword', document: SetNewPasswordDocument });

/**
 * The arguments are passed by name, so their order is free, but each variable has to appear in the
 * head as well as in the call. A variable declared and not used would make the document invalid.
 */
export const SetStockAlertDocument = `mutation setStockAlert($productId: ID!, $attributeId: ID!, $email: String!, $phone: String) {
  setStockAlert(
    productId: $productId
    attributeId: $attributeId
    email: $email
    phone: $phone
  ) {
    success
  }
}`;

export const useSetStockAlertMutation = createMutationHook<SetStockAlertMutation, SetStockAlertMutationVariables>({ name: 'setStockAlert', document: SetStockAlertDocument });

export const SimilarProductsDocument = `query similarProducts($productId: ID!) {
  products {
    showcases {
      similar(productId: $productId) {
        ...ProductShowcaseData
      }
    }
  }
}
${ProductShowcaseDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}`;

export const useSimilarProductsQuery = createQueryHook<SimilarProductsQuery, SimilarProductsQueryVariables>({ name: 'similarProducts', document: SimilarProductsDocument, requiresVariables: true });

export const useInfiniteSimilarProductsQuery = createInfiniteQueryHook<SimilarProductsQuery, SimilarProductsQueryVariables>({ name: 'similarProducts', document: SimilarProductsDocument, requiresVariables: true });

export const SizeGuideDocument = `query sizeGuide($productId: ID!) {
  products {
    sizeGuide(productId: $productId) {
      ...SizeGuideData
    }
  }
}
${SizeGuideDataFragmentDoc}`;

export const useSizeGuideQuery = createQueryHook<SizeGuideQuery, SizeGuideQueryVariables>({ name: 'sizeGuide', document: SizeGuideDocument, requiresVariables: true });

export const useInfiniteSizeGuideQuery = createInfiniteQueryHook<SizeGuideQuery, SizeGuideQueryVariables>({ name: 'sizeGuide', document: SizeGuideDocument, requiresVariables: true });

export const SizesDocument = `query sizes {
  products {
    sizes {
      ...ProductSizeTypeData
    }
  }
}
${ProductSizeTypeDataFragmentDoc}
${ProductSizeGroupDataFragmentDoc}`;

export const useSizesQuery = createQueryHook<SizesQuery, SizesQueryVariables>({ name: 'sizes', document: SizesDocument });

export const useInfiniteSizesQuery = createInfiniteQueryHook<SizesQuery, SizesQueryVariables>({ name: 'sizes', document: SizesDocument });

export const StockAlertDocument = `query stockAlert {
  formSchema {
    stockAlert
  }
}`;

export const useStockAlertQuery = createQueryHook<StockAlertQuery, StockAlertQueryVariables>({ name: 'stockAlert', document: StockAlertDocument });

export const useInfiniteStockAlertQuery = createInfiniteQueryHook<StockAlertQuery, StockAlertQueryVariables>({ name: 'stockAlert', document: StockAlertDocument });

/**
 * images is selected here and again in ProductListItemData. GraphQL merges the sub-selections, so
 * a product arrives with cover and coverWoman from the fragment and with all, in its medium size,
 * from here.
 */
export const SuggestDocument = `query suggest($query: String!) {
  products {
    listings {
      suggest(query: $query) {
        brands {
          ...SearchItemData
        }
        products {
          ...ProductListItemData
          images {
            all {
              medium
            }
          }
        }
        productsCount
        categories {
          ...SearchItemData
        }
        brandsCount
        releasesCount
        releases {
          ...ReleaseSearchItemData
        }
      }
    }
  }
}
${SearchItemDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${ReleaseSearchItemDataFragmentDoc}`;

export const useSuggestQuery = createQueryHook<SuggestQuery, SuggestQueryVariables>({ name: 'suggest', document: SuggestDocument, requiresVariables: true });

export const useInfiniteSuggestQuery = createInfiniteQueryHook<SuggestQuery, SuggestQueryVariables>({ name: 'suggest', document: SuggestDocument, requiresVariables: true });

/**
 * The longest list of fragments here, thirty texts, because the order holds both full products and
 * cart lines. Money, address and badge are used by several branches but appended once.
 */
export const ThankYouDocument = `query thankYou($input: OrderSearchInput!) {
  thankYou(input: $input) {
    email
    registered
    fbEventId
    customerEcommerce {
      ...CustomerEcommerceData
    }
    rewardVoucher {
      ...MoneyData
    }
    transactionData {
      ...TransactionDataData
    }
    order {
      ...OrderData
    }
  }
}
${CustomerEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${MoneyDataFragmentDoc}
${TransactionDataDataFragmentDoc}
${OrderDataFragmentDoc}
${ProductDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${ManufacturerDataFragmentDoc}
${BadgeDataFragmentDoc}
${PublicVoucherDataFragmentDoc}
${ProductImageDataFragmentDoc}
${LinkedProductDataFragmentDoc}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${CountryDataFragmentDoc}
${CarrierDataFragmentDoc}
${StoreDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CartProductDataFragmentDoc}
${VoucherDataFragmentDoc}
${MessageDataFragmentDoc}
${OrderStateDataFragmentDoc}
${AdditionalServiceDataFragmentDoc}
${GiftDataFragmentDoc}`;

export const useThankYouQuery = createQueryHook<ThankYouQuery, ThankYouQueryVariables>({ name: 'thankYou', document: ThankYouDocument, requiresVariables: true });

export const useInfiniteThankYouQuery = createInfiniteQueryHook<ThankYouQuery, ThankYouQueryVariables>({ name: 'thankYou', document: ThankYouDocument, requiresVariables: true });

export const TranslateDocument = `query translate($reviewId: ID!, $language: String!) {
  reviews {
    translate(reviewId: $reviewId, language: $language) {
      original
      translation
    }
  }
}`;

export const useTranslateQuery = createQueryHook<TranslateQuery, TranslateQueryVariables>({ name: 'translate', document: TranslateDocument, requiresVariables: true });

export const useInfiniteTranslateQuery = createInfiniteQueryHook<TranslateQuery, TranslateQueryVariables>({ name: 'translate', document: TranslateDocument, requiresVariables: true });

/**
 * The arguments appear in another order than the variables in the head, which has no effect as
 * both are matched by name. The groups and places use the plain link fragment, so each can also
 * carry a deeplink.
 */
export const TrendingDocument = `query trending($placeSlug: String, $groupSlug: String) {
  products {
    trending(groupSlug: $groupSlug, placeSlug: $placeSlug) {
      title
      description
      groups {
        ...LinkData
      }
      places {
        ...LinkData
      }
      products {
        ...TrendingProductData
      }
    }
  }
}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}
${TrendingProductDataFragmentDoc}
${ProductImageDataFragmentDoc}`;

export const useTrendingQuery = createQueryHook<TrendingQuery, TrendingQueryVariables>({ name: 'trending', document: TrendingDocument });

export const useInfiniteTrendingQuery = createInfiniteQueryHook<TrendingQuery, TrendingQueryVariables>({ name: 'trending', document: TrendingDocument });

/**
 * Not built from CampaignData: this campaign has a single image address instead of an object with
 * sizes. A component for the other campaigns can't take it without mapping.
 */
export const TrendingCampaignDocument = `query trendingCampaign {
  campaigns {
    trending {
      title
      description
      image
      link {
        ...LinkData
      }
    }
  }
}
${LinkDataFragmentDoc}
${DeeplinkRedirectDataFragmentDoc}`;

export const useTrendingCampaignQuery = createQueryHook<TrendingCampaignQuery, TrendingCampaignQueryVariables>({ name: 'trendingCampaign', document: TrendingCampaignDocument });

export const useInfiniteTrendingCampaignQuery = createInfiniteQueryHook<TrendingCampaignQuery, TrendingCampaignQueryVariables>({ name: 'trendingCampaign', document: TrendingCampaignDocument });

export const UnfollowBrandDocument = `mutation unfollowBrand($id: ID!) {
  CustomerOps {
    unfollowBrand(id: $id) {
      viewer {
        ...CustomerData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useUnfollowBrandMutation = createMutationHook<UnfollowBrandMutation, UnfollowBrandMutationVariables>({ name: 'unfollowBrand', document: UnfollowBrandDocument });

export const UpcomingGiftGuideEventsDocument = `query upcomingGiftGuideEvents {
  homepage {
    upcomingGiftGuideEvents {
      id
      icon
      title
      description
      name
      date
    }
  }
}`;

export const useUpcomingGiftGuideEventsQuery = createQueryHook<UpcomingGiftGuideEventsQuery, UpcomingGiftGuideEventsQueryVariables>({ name: 'upcomingGiftGuideEvents', document: UpcomingGiftGuideEventsDocument });

export const useInfiniteUpcomingGiftGuideEventsQuery = createInfiniteQueryHook<UpcomingGiftGuideEventsQuery, UpcomingGiftGuideEventsQueryVariables>({ name: 'upcomingGiftGuideEvents', document: UpcomingGiftGuideEventsDocument });

/**
 * Sends the address as a whole input next to its id. The type allows a partial object, but it
 * doesn't say whether fields left out are kept or cleared, so send the complete address.
 */
export const UpdateAddressDocument = `mutation updateAddress($addressId: ID!, $input: AddressInput!) {
  CustomerOps {
    updateAddress(addressId: $addressId, input: $input) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useUpdateAddressMutation = createMutationHook<UpdateAddressMutation, UpdateAddressMutationVariables>({ name: 'updateAddress', document: UpdateAddressDocument });

/**
 * Hands over one list of brands, whereas followBrand and unfollowBrand change one brand per call.
 * Pass the complete selection here and not just the difference.
 */
export const UpdateBrandsDocument = `mutation updateBrands($ids: [ID!]!) {
  CustomerOps {
    updateBrands(ids: $ids) {
      viewer {
        ...CustomerData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useUpdateBrandsMutation = createMutationHook<UpdateBrandsMutation, UpdateBrandsMutationVariables>({ name: 'updateBrands', document: UpdateBrandsDocument });

/**
 * Setting the quantity is absolute: to go from 2 to 3, send 3 and not 1. Two quick changes should
 * therefore each be computed from the latest quantity, or the later one may undo the earlier.
 */
export const UpdateProductQuantityDocument = `mutation updateProductQuantity($input: UpdateProductQuantityInput!) {
  CartOps {
    updateProductQuantity(input: $input) {
      cart {
        ...CartData
      }
      fbEventId
    }
  }
}
${CartDataFragmentDoc}
${CartProductDataFragmentDoc}
${BadgeDataFragmentDoc}
${CarrierDataFragmentDoc}
${MoneyDataFragmentDoc}
${StoreDataFragmentDoc}
${VoucherDataFragmentDoc}
${CartEcommerceDataFragmentDoc}
${AddressDataFragmentDoc}
${PaymentDataFragmentDoc}
${PickupPointDataFragmentDoc}
${StoreAddressDataFragmentDoc}
${CoordinatesDataFragmentDoc}
${OpeningHourDataFragmentDoc}
${CountryDataFragmentDoc}
${GiftThresholdDataFragmentDoc}
${GiftDataFragmentDoc}
${CartWarningDataFragmentDoc}`;

export const useUpdateProductQuantityMutation = createMutationHook<UpdateProductQuantityMutation, UpdateProductQuantityMutationVariables>({ name: 'updateProductQuantity', document: UpdateProductQuantityDocument });

/**
 * Maps `$input` to the argument sizes. Renaming the argument to match the variable would break the
 * request, as the argument name belongs to the schema.
 */
export const UpdateSizesDocument = `mutation updateSizes($input: [SizeInput!]!) {
  CustomerOps {
    updateSizes(sizes: $input) {
      viewer {
        ...CustomerData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}`;

export const useUpdateSizesMutation = createMutationHook<UpdateSizesMutation, UpdateSizesMutationVariables>({ name: 'updateSizes', document: UpdateSizesDocument });

export const UpdateUserDocument = `mutation updateUser($input: UpdateCustomerInput!) {
  CustomerOps {
    update(input: $input) {
      viewer {
        ...CustomerData
      }
      viewerEcommerce {
        ...CustomerEcommerceData
      }
    }
  }
}
${CustomerDataFragmentDoc}
${AddressDataFragmentDoc}
${CustomerListDataFragmentDoc}
${MoneyDataFragmentDoc}
${CustomerEcommerceDataFragmentDoc}`;

export const useUpdateUserMutation = createMutationHook<UpdateUserMutation, UpdateUserMutationVariables>({ name: 'updateUser', document: UpdateUserDocument });

export const UserLoginFormDocument = `query userLoginForm {
  formSchema {
    login
  }
}`;

export const useUserLoginFormQuery = createQueryHook<UserLoginFormQuery, UserLoginFormQueryVariables>({ name: 'userLoginForm', document: UserLoginFormDocument });

export const useInfiniteUserLoginFormQuery = createInfiniteQueryHook<UserLoginFormQuery, UserLoginFormQueryVariables>({ name: 'userLoginForm', document: UserLoginFormDocument });

export const UserRegistrationDocument = `query userRegistration {
  formSchema {
    registration
  }
}`;

export const useUserRegistrationQuery = createQueryHook<UserRegistrationQuery, UserRegistrationQueryVariables>({ name: 'userRegistration', document: UserRegistrationDocument });

export const useInfiniteUserRegistrationQuery = createInfiniteQueryHook<UserRegistrationQuery, UserRegistrationQueryVariables>({ name: 'userRegistration', document: UserRegistrationDocument });

/**
 * Takes the same input type as registrationSave but only reports success. No reason for a failure
 * is selected, so a false can't be explained to the user from this response.
 */
export const ValidateDocument = `query validate($input: RaffleRegistrationInput!) {
  releases {
    validate(input: $input) {
      success
    }
  }
}`;

/**
 * The input is an object that changes with the form. Pass a finished one, since the type asks for
 * all contact fields, the delivery and the raffle id before the request compiles.
 */
export const useValidateQuery = createQueryHook<ValidateQuery, ValidateQueryVariables>({ name: 'validate', document: ValidateDocument, requiresVariables: true });

export const useInfiniteValidateQuery = createInfiniteQueryHook<ValidateQuery, ValidateQueryVariables>({ name: 'validate', document: ValidateDocument, requiresVariables: true });

/**
 * Spreads the list item fragment directly instead of ProductListingData, which leaves out the
 * filter, sorting and link texts and brings the list down to nine fragments.
 */
export const WishlistDetailDocument = `query wishlistDetail($uuid: ID!, $page: Int!) {
  customerLists {
    detail(uuid: $uuid, page: $page) {
      products {
        total
        nextPage
        items {
          ...ProductListItemData
        }
      }
      customerList {
        ...CustomerListData
      }
    }
  }
}
${ProductListItemDataFragmentDoc}
${BadgeDataFragmentDoc}
${ColorDataFragmentDoc}
${CategoryDataFragmentDoc}
${ProductPriceDataFragmentDoc}
${ProductPriceSaleDataFragmentDoc}
${MoneyDataFragmentDoc}
${ProductImageDataFragmentDoc}
${CustomerListDataFragmentDoc}`;

export const useWishlistDetailQuery = createQueryHook<WishlistDetailQuery, WishlistDetailQueryVariables>({ name: 'wishlistDetail', document: WishlistDetailDocument, requiresVariables: true });

/**
 * nextPage in the result and the required page variable fit together for loading further pages.
 * The list's own data comes with each page again, so it can be taken from whichever page is at
 * hand.
 */
export const useInfiniteWishlistDetailQuery = createInfiniteQueryHook<WishlistDetailQuery, WishlistDetailQueryVariables>({ name: 'wishlistDetail', document: WishlistDetailDocument, requiresVariables: true });
