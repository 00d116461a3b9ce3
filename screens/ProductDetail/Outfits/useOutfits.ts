import { gqlClient, useOutfitsProductQuery } from 'core-api';

/** The outfits that the product is a part of. */
export function useOutfits(productId?: string | null) {
  const { data, error, isLoading } = useOutfitsProductQuery(
    gqlClient,
    { id: productId ?? '' },
    { enabled: Boolean(productId) },
  );
  const outfits = data?.outfits?.showcases?.byProduct?.outfits ?? [];
  return { data: outfits.map(({ id, image }) => ({ id, image })), error, isLoading };
}
