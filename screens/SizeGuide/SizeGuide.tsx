import { gqlClient, useSizeGuideQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { Loaded, Missing, Screen } from 'core-ui';

import { Guide } from './Guide';

/** The product's chart of sizes, and how to measure for it. */
export function SizeGuide() {
  const { productId = '' } = useParams('SizeGuide');
  const query = useSizeGuideQuery(gqlClient, { productId }, { enabled: Boolean(productId) });
  return (
    <Screen exit="Close" modal>
      <Loaded query={query}>
        {({ products }) => (products?.sizeGuide ? <Guide {...products.sizeGuide} /> : <Missing />)}
      </Loaded>
    </Screen>
  );
}
