/*
 * Fetches a wishlist's products by their ids and shows up to four cover pictures in a row.
 * Skeletons hold the place during the first load, and a list without ids takes no room.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { gqlClient, useRecentlyViewedQuery } from 'core-api';
import { Image, Row, Skeleton } from 'core-ui';
import { isString } from 'core-utils';
import { useWindowDimensions } from 'react-native';

const SHOWN = 4;

/** The first products of a list. */
export function WishlistListItemImages({ productIds }: { productIds?: string[] | null }) {
  const { width } = useWindowDimensions();
  const ids = productIds?.filter(isString) ?? [];
  const { data, isLoading } = useRecentlyViewedQuery(
    gqlClient,
    { productIds: ids },
    { gcTime: 0, staleTime: 0, placeholderData: keepPreviousData, enabled: ids.length > 0 },
  );
  // A width of 390 gives 77.5 for each picture, leaving 80 for sides and gaps.
  const size = width / SHOWN - 20;
  // Must stay below the hooks, which have to run on each render.
  if (ids.length === 0) return null;
  // Products without a cover drop out before the cut, so later ones can fill their places.
  const pictures = (data?.products?.showcases?.recentlyViewed?.products ?? [])
    .map((product) => product?.images?.cover?.[0]?.medium)
    .filter(isString)
    .slice(0, SHOWN);
  return (
    <Row px="s16" gap="s16">
      {isLoading
        ? ['1', '2', '3', '4'].map((place) => <Skeleton key={place} w={size} h={size} />)
        : pictures.map((uri) => <Image key={uri} source={uri} width={size} height={size} />)}
    </Row>
  );
}
