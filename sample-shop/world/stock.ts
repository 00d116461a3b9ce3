import { findProduct } from '../data/catalogue';
import type { Product, Variant } from '../data/types';
import type { World } from '../world';

export function findVariant(id: string): { product: Product; variant: Variant } | undefined {
  const product = findProduct(id.slice(0, -2));
  const variant = product?.variants.find((candidate) => candidate.id === id);
  return product && variant && { product, variant };
}

/** What can still be ordered online: an order takes its pieces away from everybody else. */
export const piecesLeft = ({ sold }: World, { id, online }: Variant) => Math.max(0, online - (sold.get(id) ?? 0));
