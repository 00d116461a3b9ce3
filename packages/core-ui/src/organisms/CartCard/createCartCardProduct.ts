import type { CartProductDataFragment } from 'core-api';

import type { CartCardProduct } from './cartCardState';

export function createCartCardProduct(line: CartProductDataFragment): CartCardProduct {
  const { product, variant } = line;
  const prices = product?.price;
  return {
    id: product?.id,
    image: product?.images?.cover?.[0]?.medium,
    name: product?.name,
    category: product?.mainCategory?.shortName || undefined,
    attributes: line.attributes,
    count: line.quantity,
    amount: prices?.price?.amount,
    currency: prices?.price?.currency,
    saleAmount: prices?.retailPrice?.amount,
    saleCurrency: prices?.retailPrice?.currency,
    salePercentage: prices?.sale?.percentage,
    unit: variant?.size,
    variantId: variant?.id,
    customizationSessionId: line.customizationSessionId,
    notes: line.notes,
  };
}

/** The same variant can be in a cart twice: once plain and once with a print. */
export function createCartLineKey({ variant, customizationSessionId }: CartProductDataFragment, index: number) {
  if (!variant?.id) return String(index);
  return customizationSessionId ? `${customizationSessionId}-${variant.id}` : variant.id;
}
