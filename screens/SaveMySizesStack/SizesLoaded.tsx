import { gqlClient, type ProductSizeTypeDataFragment, useSizesQuery } from 'core-api';
import { useUserSizes } from 'core-hooks';
import { useSaveMySizesStore } from 'core-stores';
import { Box, Link, Loaded } from 'core-ui';
import type { ReactNode } from 'react';

/** All sizes that the shop knows. Without the customer’s own none can be changed, so their failure shows here, too. */
export function SizesLoaded({ children }: { children: (catalogue: ProductSizeTypeDataFragment[]) => ReactNode }) {
  const query = useSizesQuery(gqlClient);
  const { failure } = useUserSizes();
  const isFilled = useSaveMySizesStore.use.initialSizes() !== null;
  return (
    <Box flex={1} bg="backgroundLight">
      <Loaded query={(!isFilled && failure) || query} skeleton={<Link.Skeletons length={5} />}>
        {({ products }) => children(products?.sizes ?? [])}
      </Loaded>
    </Box>
  );
}
