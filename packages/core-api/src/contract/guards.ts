import { anything, flag, type Guard, guard, isObject, listOf, number, present, record } from 'core-utils';

import { Gender, type SizeKind } from './generated';

const listStartingWith = (passes: Guard<unknown>) =>
  guard<unknown[]>((value) => Array.isArray(value) && passes(value[0]));

const typeName = <TName extends string>(name: TName) =>
  guard<{ __typename: TName }>((value) => isObject(value) && value.__typename === name);

export const isMoney = record({ amount: present, currency: present });
export const isCountry = record({ isoCode: present, name: present });

export const isDeeplinkRedirect = record({ link: present });
export const isLink = record({ deeplink: isDeeplinkRedirect, url: present, title: present });

export const isCartWarning = record({ message: present });
export const isCartWarnings = listOf(isCartWarning);
export const isAdditionalService = record({
  name: present,
  id: present,
  description: present,
  price: isMoney,
  type: record({ name: present }),
});

const sale = record({ discountWithoutTax: isMoney, percentage: present });

export const isProductImage = record({ large: present, medium: present });
const priced = {
  id: present,
  fullName: present,
  price: record({ price: isMoney, sale, retailPrice: isMoney }),
};
export const isProduct = record({
  ...priced,
  images: record({ cover: listStartingWith(record({ medium: present })) }),
});
/** Lists of outfits also take products without a picture. */
export const isOutfitPiece = record({ ...priced, images: record({ cover: listOf(anything) }) });
export const isProductListItem = record({
  id: present,
  images: present,
  fullName: present,
  productPrice: record({ price: isMoney, sale, retailPrice: isMoney }),
});
export const isPublicVoucher = record({
  code: present,
  resultPrice: present,
  discountPercent: present,
  id: present,
  margin: present,
  resultPriceWithoutVat: present,
  currencyCode: present,
});
export const isBundle = record({ id: present, shortName: present, longName: present, description: present });
export const isProductPropertyGroup = record({
  name: present,
  properties: listOf(record({ id: present, label: present, items: listOf(record({ value: present, id: present })) })),
});
export const isReview = record({ id: present, name: present, date: present, rating: present });
export const isTrendingProduct = record({
  id: present,
  title: present,
  colorway: present,
  position: number,
  link: isLink,
  image: isProductImage,
});
export const isOutfitProduct = record({ id: present, image: present, similar: flag, product: isProduct, url: present });

export const isProductListing = typeName('ProductListing');
export const searchQueryIsProductListing = isProductListing;
export const isProductFilter = record({ name: present, type: present, collections: anything, items: anything });
export const isOutfitFilter = record({ name: present, type: present, items: anything });
/** A product filter is an outfit filter with collections. */
export const isValidFilter = isOutfitFilter;
export const isProductFilterItem = record({ name: present, id: present, selected: anything });
export const isProductFilterCollectionItem = record({ id: anything, name: anything });
export const isProductFilterCollectionItemId = record({ name: present, type: present, value: present });

export const isBrand = record({ id: present, image: present, slug: present });
export const isCategory = record({ id: present, image: present, name: present });
export const isCampaign = record({
  id: present,
  image: present,
  text: record({ title: present }),
  button: record({ action: present }),
});

export const isAdyenPaymentSession = typeName('AdyenPaymentSession');
export const isKlarnaPaymentSession = typeName('KlarnaPaymentSession');
export const isPayPalPaymentSession = typeName('PayPalPaymentSession');
export const isPaymentStatus = typeName('PaymentStatus');
export const isPaymentAction = typeName('PaymentAction');

/** The gender to ask for when the shopper browses this section of the shop. */
export const sizeKindToGender: Record<SizeKind, Gender> = {
  KIDS: Gender.Undisclosed,
  WOMEN: Gender.Female,
  MEN: Gender.Male,
  UNISEX: Gender.Undisclosed,
};
