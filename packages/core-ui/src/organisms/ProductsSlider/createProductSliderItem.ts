import { productToViewItemListParams } from 'core-analytics';
import type { BadgeDataFragment, ProductDataFragment, SizeKind } from 'core-api';
import { pickImageByPixelRatio } from 'core-utils';

/** One card of a slider. */
export interface ProductSliderItem {
  id: string;
  title: string;
  category?: string;
  image?: string;
  price?: number | null;
  currency?: string | null;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
  salePercentage?: number | null;
  doubleDiscountPriceAmount?: number | null;
  doubleDiscountPriceCurrency?: string | null;
  badges: BadgeDataFragment[];
  /** What analytics hears when the card is seen. */
  viewItemList: ReturnType<typeof productToViewItemListParams>;
}

/** A product that is complete enough to be sold. */
type CompleteProduct = ProductDataFragment & { id: string; fullName: string };

const createItem = (listName: string, cover: 'cover' | 'coverWoman') => {
  return (product: CompleteProduct): ProductSliderItem => {
    const { price, retailPrice, sale, doubleDiscountPrice } = product.price ?? {};
    return {
      id: product.id,
      title: product.fullName,
      category: product.mainCategory?.shortName || undefined,
      image: pickImageByPixelRatio(product.images?.[cover]?.[0]),
      price: price?.amount,
      currency: price?.currency,
      retailPriceAmount: retailPrice?.amount,
      retailPriceCurrency: retailPrice?.currency,
      salePercentage: sale?.percentage,
      doubleDiscountPriceAmount: doubleDiscountPrice?.amount,
      doubleDiscountPriceCurrency: doubleDiscountPrice?.currency,
      badges: product.productBadges ?? [],
      viewItemList: productToViewItemListParams(listName, product),
    };
  };
};

/** Makes the cards of a list that analytics knows by `listName`. Women see the products in women's pictures. */
export const createProductSliderItem = (listName: string, sizeKind?: SizeKind | null) =>
  createItem(listName, sizeKind === 'WOMEN' ? 'coverWoman' : 'cover');

/** The same for a gender that the server names, such as "men". */
export const createProductSliderGenderItem = (listName: string, gender?: string | null) =>
  createItem(listName, !gender || gender === 'men' ? 'cover' : 'coverWoman');
