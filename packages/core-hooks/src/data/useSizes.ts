import { type AvailabilityQuery, gqlClient, type ProductVariantDataFragment, useAvailabilityQuery } from 'core-api';
import { Logger, nonNullableArray } from 'core-utils';
import { useMemo } from 'react';

/** How a size is in stock. */
export type SizeType = 'available' | 'last-availability' | 'unavailable-online';

/** "unavailable" leaves only the sizes that are out of stock, for whoever wants to hear of their return. */
export type SizeFilter = 'all' | 'unavailable';

/** A size as one size system calls it. */
export interface ProductSize {
  /** The variant's id: sizes of several systems share it. */
  id: string;
  /** The size system, such as "EU". */
  name: string;
  value: string;
  /** The id of the size attribute. */
  sizeId: string;
  type: SizeType;
  /** Pieces in stock online. */
  count: number;
  /** It comes from an external warehouse. */
  delay: boolean;
}

/** The sizes of each size system, in the server's order. */
export type SizeGroups = ReadonlyMap<string, ProductSize[]>;

type Variant = ProductVariantDataFragment;
type SizeEntry = NonNullable<NonNullable<Variant['sizes']>[number]>;
type NamedSize = SizeEntry & { name: string; value: string };

/** Up to here the shopper is told how many pieces are left. */
const LAST_PIECES = 4;

const isProductSize = (size: SizeEntry): size is NamedSize => Boolean(size.name && size.value);

const filterNullableSizes = (sizes: readonly SizeEntry[]) => sizes.filter(isProductSize);

export const getOnlineQuantity = ({ quantity }: Variant) => quantity?.online ?? 0;

interface SizeStock {
  variantIsOnline: boolean;
  variantQuantity: number;
  filter: SizeFilter;
}

export function getSizeType({ variantIsOnline, variantQuantity, filter }: SizeStock): SizeType {
  if (filter === 'unavailable') return 'available';
  if (!variantIsOnline) return 'unavailable-online';
  return variantQuantity <= LAST_PIECES ? 'last-availability' : 'available';
}

/** Sorts what is in stock into size systems, and counts the variants that can be chosen. */
export function groupVariants(variants: readonly Variant[], filter: SizeFilter = 'all') {
  const groups = new Map<string, ProductSize[]>();
  let countAvailableSizes = 0;

  for (const variant of variants) {
    const count = getOnlineQuantity(variant);
    const variantIsOnline = count > 0;
    if (filter === 'unavailable' && variantIsOnline) continue;

    const { id, sizeId, delay } = variant;
    if (!variant.sizes || !id || !sizeId) {
      Logger.sentry.captureMessage(
        'ProductDetail: groupVariants: sizes is undefined or variantId is undefined or variantSizeId is undefined',
      );
      continue;
    }
    const sizes = filterNullableSizes(variant.sizes);
    if (sizes.length === 0) {
      Logger.sentry.captureMessage('ProductDetail: sizes is undefined or null');
      continue;
    }

    const type = getSizeType({ variantIsOnline, variantQuantity: count, filter });
    if (type !== 'unavailable-online') countAvailableSizes += 1;
    for (const { name, value } of sizes) {
      const size = { id, name, value, sizeId, type, count, delay: Boolean(delay) };
      groups.set(name, [...(groups.get(name) ?? []), size]);
    }
  }
  return { countAvailableSizes, groups: groups as SizeGroups };
}

type Options = Parameters<typeof useAvailabilityQuery<AvailabilityQuery>>[2];

/** The sizes of a product with their stock. Without an answer, or for a product without variants, there are none. */
export function useSizes(productId: string | undefined, options?: Options, filter: SizeFilter = 'all') {
  const query = useAvailabilityQuery(
    gqlClient,
    { id: productId ?? '' },
    { ...options, enabled: Boolean(productId) && (options?.enabled ?? true) },
  );
  const variants = query.data?.products?.availability?.variants;
  // What is wrong with a variant is reported once an answer, not at every drawing.
  const sizes = useMemo(
    () => (nonNullableArray(variants) ? groupVariants(variants, filter) : null),
    [variants, filter],
  );
  return { ...query, sizes: sizes?.groups, countAvailableSizes: sizes?.countAvailableSizes ?? 0 };
}
