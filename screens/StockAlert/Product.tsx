import { Loaded, ProductPanel } from 'core-ui';

import type { useWatchedProduct } from './useWatchedProduct';

/** Says which product the alert is about. */
export const Product = ({ query }: { query: ReturnType<typeof useWatchedProduct>['product'] }) => (
  <Loaded query={query} skeleton={<ProductPanel.Skeleton />} failure="button">
    {(answer) => {
      const { product, attributes } = answer.products?.detail ?? {};
      return product ? (
        <ProductPanel
          imageUrl={product.images?.all?.[0]?.medium}
          title={product.name}
          category={product.mainCategory?.shortName}
          subtitle={attributes?.color?.title}
          amount={product.price?.price?.amount}
          currency={product.price?.price?.currency}
        />
      ) : null;
    }}
  </Loaded>
);
