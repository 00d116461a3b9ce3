import { gqlClient, useSizeGuideQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { Center, InfoPanelError, Loaded, Screen } from 'core-ui';

import { Guide } from './Guide';

/** The product's chart of sizes, and how to measure for it. */
export function SizeGuide() {
  const { productId = '' } = useParams('SizeGuide');
  const query = useSizeGuideQuery(gqlClient, { productId }, { enabled: Boolean(productId) });
  return (
    <Screen exit="Close" modal>
      <Loaded query={query}>
        {({ products }) =>
          products?.sizeGuide ? (
            <Guide {...products.sizeGuide} />
          ) : (
            <Center flex={1}>
              <InfoPanelError type="not-found" />
            </Center>
          )
        }
      </Loaded>
    </Screen>
  );
}
