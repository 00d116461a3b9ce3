import { Box, LastSeenProducts } from 'core-ui';

import { useLastSeenProducts } from '../hooks/useLastSeenProducts';
import { useProductDetailParams } from '../hooks/useProductDetailParams';

export function LastProducts() {
  const { productId, stack } = useProductDetailParams();
  const products = useLastSeenProducts(productId);
  return products.length > 0 ? (
    <Box pb="s36">
      <LastSeenProducts data={products} stack={stack} />
    </Box>
  ) : null;
}
