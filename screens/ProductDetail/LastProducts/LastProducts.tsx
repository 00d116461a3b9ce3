import { LastSeenProducts } from 'core-ui';

import { useLastSeenProducts } from '../hooks/useLastSeenProducts';
import { useProductDetailParams } from '../hooks/useProductDetailParams';

export function LastProducts() {
  const { productId, stack } = useProductDetailParams();
  return <LastSeenProducts data={useLastSeenProducts(productId)} stack={stack} />;
}
