import type { useSizes } from 'core-hooks';
import { useProductStore } from 'core-stores';
import { Loaded, ProductSizePicker, Skeleton } from 'core-ui';

interface Props {
  productId: string;
  query: ReturnType<typeof useSizes>;
}

/** The size to wait for. */
export function Sizes({ productId, query }: Props) {
  const choice = useProductStore('StockAlert');
  return (
    <Loaded query={query} skeleton={<Skeleton wide h="s48" />} failure="button">
      {() => (
        <ProductSizePicker
          {...choice}
          productId={productId}
          sizes={query.sizes}
          countAvailableSizes={query.countAvailableSizes}
        />
      )}
    </Loaded>
  );
}
