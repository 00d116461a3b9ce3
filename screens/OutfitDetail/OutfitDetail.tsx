import { gqlClient, useOutfitsDetailQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { Box, Missing, Screen, Sharing } from 'core-ui';

import { createProducts } from './createProducts';
import { OutfitDetailList } from './OutfitDetailList';

/** A look, and the products that it is made of. */
export function OutfitDetail() {
  const { id = '', image, stack } = useParams('TrovanaOutfitDetail');
  const query = useOutfitsDetailQuery(
    gqlClient,
    { id, withMainProduct: true },
    { enabled: id !== '', select: ({ outfits }) => outfits?.detail ?? null },
  );
  const outfit = query.data;
  return (
    <Screen accessoryRight={<Sharing url={outfit?.url} />}>
      <Box flex={1} minH={140}>
        {!id || outfit === null ? (
          <Missing />
        ) : (
          <OutfitDetailList
            query={query}
            data={createProducts(outfit?.products)}
            uri={outfit?.image}
            placeholderImage={image}
            stack={stack}
          />
        )}
      </Box>
    </Screen>
  );
}
