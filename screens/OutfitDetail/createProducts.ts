import { isOutfitProduct, type OutfitProductDataFragment } from 'core-api';
import { pickImageByPixelRatio } from 'core-utils';

/** The rows of an outfit. What can't be sold is left out. */
export const createProducts = (products?: OutfitProductDataFragment[] | null) =>
  (products ?? []).filter(isOutfitProduct).map(({ product: { id, name, mainCategory, images, price } }) => ({
    id,
    name,
    category: mainCategory?.shortName || undefined,
    image: pickImageByPixelRatio(images?.cover?.[0]),
    amount: price?.price?.amount,
    currency: price?.price?.currency,
    retailPriceAmount: price?.retailPrice?.amount,
    retailPriceCurrency: price?.retailPrice?.currency,
    salePercentage: price?.sale?.percentage,
  }));

export type OutfitProduct = ReturnType<typeof createProducts>[number];
