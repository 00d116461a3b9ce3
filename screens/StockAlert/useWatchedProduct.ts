import { gqlClient, useProductDetailQuery } from 'core-api';
import { useSizes } from 'core-hooks';

/** Each visit asks anew. */
const OPTIONS = { gcTime: 0, staleTime: 0 };

/** What the alert is about, and the sizes that are out of stock. */
export function useWatchedProduct(productId: string) {
  const product = useProductDetailQuery(gqlClient, { id: productId }, { ...OPTIONS, enabled: Boolean(productId) });
  const sizes = useSizes(productId, OPTIONS, 'unavailable');
  return {
    product,
    sizes: {
      ...sizes,
      /** Whoever tries again wants all that is missing. */
      refetch: () => {
        if (product.isError) void product.refetch();
        return sizes.refetch();
      },
    },
  };
}
