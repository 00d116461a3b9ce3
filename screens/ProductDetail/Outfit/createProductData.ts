import type { ProductDataFragment } from 'core-api';

type Piece = ProductDataFragment & { id: string; fullName: string };

/** A card of the outfit's sheet. Its price goes without the product's voucher. */
export function createProductData(product: Piece) {
  const { price, retailPrice, sale } = product.price ?? {};
  return {
    id: product.id,
    title: product.fullName,
    category: product.mainCategory?.shortName || undefined,
    image: product.images?.cover?.[0]?.medium,
    price: price?.amount,
    currency: price?.currency,
    retailPriceAmount: retailPrice?.amount,
    retailPriceCurrency: retailPrice?.currency,
    salePercentage: sale?.percentage,
    badges: product.productBadges,
  };
}

export type OutfitProduct = ReturnType<typeof createProductData>;
