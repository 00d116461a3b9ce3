import { type AvailabilityQuery, gqlClient, useSizeGuideQuery } from 'core-api';
import { getOnlineQuantity, useSizes } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { type SelectedSize, useProductStoreSelectSize } from 'core-stores';

/** Each visit asks anew. */
const OPTIONS = { gcTime: 0, staleTime: 0 };

/** The size that needs no choice, since no other is in stock. */
export function findOnlySize(answer: AvailabilityQuery): SelectedSize | undefined {
  const variants = answer.products?.availability?.variants?.filter((variant) => getOnlineQuantity(variant) > 0) ?? [];
  const [variant] = variants;
  const { name, value } = variant?.sizes?.[0] ?? {};
  if (variants.length !== 1 || !variant?.id || !variant.sizeId || !name || !value) return undefined;
  const label = (variant.sizes?.length ?? 0) > 1 ? `${name} ${value}` : value;
  return { id: variant.id, name: label, sizeId: variant.sizeId, tabName: name };
}

/**
 * Which sizes of the product can be bought. The sizes of one product are never shown for another: while a new answer is
 * on its way they count as loading.
 */
export function useAvailability({ stack, productId }: { stack: StackName; productId?: string }) {
  const selectSize = useProductStoreSelectSize(stack);
  const { sizes, countAvailableSizes, data, error, isFetching, refetch } = useSizes(productId, {
    ...OPTIONS,
    onSuccess: (answer) => {
      const size = findOnlySize(answer);
      if (size) selectSize(size);
    },
  });
  const sizeGuide = useSizeGuideQuery(
    gqlClient,
    { productId: productId ?? '' },
    { ...OPTIONS, enabled: Boolean(productId) },
  );

  return {
    data,
    error,
    isFetching,
    refetch,
    sizes,
    countAvailableSizes,
    /** Only an answer can say so: a failed question is no empty shelf. */
    isSoldOut: data !== undefined && countAvailableSizes === 0,
    hasSizeGuide: Boolean(sizeGuide.data?.products?.sizeGuide),
  };
}

export type ProductAvailability = ReturnType<typeof useAvailability>;
