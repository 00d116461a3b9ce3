import { Box, Loaded, ProductPanel, Row, Skeleton } from 'core-ui';

import type { useWatchedProduct } from './useWatchedProduct';

const skeleton = (
  <Row gap="s16">
    <Skeleton w="s64" h="s64" />
    <Box flex={1} justify="center" gap="s8">
      <Skeleton w="70%" h="s16" />
      <Skeleton w="30%" h="s16" />
    </Box>
  </Row>
);

/** Says which product the alert is about. */
export const Product = ({ query }: { query: ReturnType<typeof useWatchedProduct>['product'] }) => (
  <Loaded query={query} skeleton={skeleton} failure="button">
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
