import { productToViewItemListParams } from 'core-analytics';
import type { BadgeDataFragment, ProductDataFragment, SizeKind } from 'core-api';
import { pickCover } from 'core-utils';

import { type CardPrices, toCardPrices } from '../../molecules/ProductCard';

/** One card of a slider. */
export interface ProductSliderItem extends CardPrices {
  id: string;
  title: string;
  category?: string;
  image?: string;
  badges: BadgeDataFragment[];
  /** What analytics hears when the card is seen. */
  viewItemList: ReturnType<typeof productToViewItemListParams>;
}

/** A product that is complete enough to be sold. */
type CompleteProduct = ProductDataFragment & { id: string; fullName: string };

const createItem =
  (listName: string, isForWomen: boolean) =>
  (product: CompleteProduct): ProductSliderItem => ({
    id: product.id,
    title: product.fullName,
    category: product.mainCategory?.shortName || undefined,
    image: pickCover(product.images, isForWomen),
    badges: product.productBadges ?? [],
    ...toCardPrices(product.price),
    viewItemList: productToViewItemListParams(listName, product),
  });

/** Makes the cards of a list that analytics knows by `listName`. Women see the products in women's pictures. */
export const createProductSliderItem = (listName: string, sizeKind?: SizeKind | null) =>
  createItem(listName, sizeKind === 'WOMEN');

/** The same for a gender that the server names, such as "men". */
export const createProductSliderGenderItem = (listName: string, gender?: string | null) =>
  createItem(listName, Boolean(gender) && gender !== 'men');
