import type { FilterBarState } from 'core-navigation';
import { Box, ListProducts } from 'core-ui';
import type { ReactElement } from 'react';

import type { Listing } from './useListing';

interface Props extends Listing {
  /** What the filter screens filter. */
  subject: Omit<FilterBarState, 'stack'>;
  /** Scrolls with the products. */
  header?: ReactElement;
}

/** The frame of all product listings. The list begins anew with each question, what stands around it stays. */
export const ListingPage = ({ subject, header, isLoading, error, onRefresh, ...listing }: Props) => (
  <Box flex={1} bg="background">
    <ListProducts.TopNavigation
      isLoading={isLoading}
      title={listing.title}
      total={listing.total || (error ? undefined : 0)}
      url={listing.url}
    />
    <ListProducts.FilterBar data={listing.filters} state={{ ...subject, stack: listing.stack }} isLoading={isLoading} />
    <Box flex={1}>
      {!error && !isLoading && (
        <ListProducts
          key={listing.recyclingKey}
          data={listing.listing}
          onEndReached={listing.fetchNextPage}
          isLoading={isLoading}
          ListHeaderComponent={header}
          nestedScrollEnabled={Boolean(header)}
        />
      )}
      <ListProducts.Loading2X isLoading={isLoading} />
      <ListProducts.Error isLoading={isLoading} error={error} onRefresh={onRefresh} />
    </Box>
  </Box>
);
