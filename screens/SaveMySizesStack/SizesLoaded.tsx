import { gqlClient, type ProductSizeTypeDataFragment, useSizesQuery } from 'core-api';
import { Box, Link, Loaded } from 'core-ui';
import type { ReactNode } from 'react';

/** All sizes that the shop knows. */
export function SizesLoaded({ children }: { children: (catalogue: ProductSizeTypeDataFragment[]) => ReactNode }) {
  const query = useSizesQuery(gqlClient);
  return (
    <Box flex={1} bg="backgroundLight">
      <Loaded query={query} skeleton={<Link.Skeletons length={5} />}>
        {({ products }) => children(products?.sizes ?? [])}
      </Loaded>
    </Box>
  );
}
