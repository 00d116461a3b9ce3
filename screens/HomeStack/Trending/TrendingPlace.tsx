/*
 * Loads and lists the products of one place's chart. The place comes from the tab as a prop but
 * the group from the provider, so choosing a group changes the chart in every tab that is drawn.
 */
import { FlashList } from '@shopify/flash-list';
import { gqlClient, isTrendingProduct, useTrendingQuery } from 'core-api';
import { spacing } from 'core-theme';
import { Box, Divider, InfoPanelError, Loaded } from 'core-ui';

import { TrendingPlaceItem } from './TrendingPlaceItem';
import { useTrendingState } from './TrendingProvider';
import { TrendingPlaceSkeleton } from './TrendingSkeleton';

/** The chart of one place, or of none where the tab names none. */
export function TrendingPlace({ placeSlug }: { placeSlug: string }) {
  const { groupSlug } = useTrendingState();
  // An empty slug is sent as `undefined`, so the query names no place at all. A chart without
  // products becomes an empty list, which brings up the list's empty panel.
  const query = useTrendingQuery(
    gqlClient,
    { groupSlug, placeSlug: placeSlug || undefined },
    { select: ({ products }) => products?.trending?.products?.filter(isTrendingProduct) ?? [] },
  );
  return (
    <Loaded query={query} skeleton={<TrendingPlaceSkeleton />}>
      {(products) => (
        <Box flex={1} minH={96}>
          <FlashList
            data={products}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <TrendingPlaceItem {...item} />}
            ItemSeparatorComponent={Divider}
            ListEmptyComponent={<InfoPanelError type="empty-listing" hideLogo />}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingBottom: spacing.s144 }}
          />
        </Box>
      )}
    </Loaded>
  );
}
