import { FlashList } from '@shopify/flash-list';
import type { ProductListItemDataFragment } from 'core-api';
import { spacing } from 'core-theme';
import { Box, Center, Divider, InfoPanelError, Row, Skeleton } from 'core-ui';

import { WishlistListDetailListItem } from './WishlistListDetailListItem';

interface Props {
  data: ProductListItemDataFragment[];
  customerListId?: string | null;
  fetchNextPage: () => void;
  hasNextPage: boolean;
}

/** Stand at the end for as long as there is more to come. */
const WAITING = ['1-skeleton', '2-skeleton', '3-skeleton', '4-skeleton'].map((id) => ({
  id,
  isWaiting: true as const,
}));

const WishlistListDetailListSkeleton = () => (
  <Box h={140}>
    <Row flex={1} px="s16" gap="s10" align="center">
      <Skeleton w="s80" h="s80" />
      <Box flex={1}>
        <Skeleton w="50%" h={18.4} />
      </Box>
    </Row>
    <Divider />
  </Box>
);

const WishlistListDetailListEmpty = () => (
  <Center flex={1} pt="s80">
    <InfoPanelError type="empty-wishlist" hideLogo />
  </Center>
);

export const WishlistListDetailList = ({ data, customerListId, fetchNextPage, hasNextPage }: Props) => (
  <Box flex={1} minH={140}>
    <FlashList
      data={hasNextPage ? [...data, ...WAITING] : data}
      keyExtractor={({ id }, index) => id ?? String(index)}
      getItemType={(item) => ('isWaiting' in item ? 'skeleton' : 'product')}
      renderItem={({ item }) =>
        'isWaiting' in item ? (
          <WishlistListDetailListSkeleton />
        ) : (
          <WishlistListDetailListItem product={item} customerListId={customerListId} />
        )
      }
      ListEmptyComponent={WishlistListDetailListEmpty}
      onEndReached={hasNextPage ? fetchNextPage : undefined}
      onEndReachedThreshold={0.5}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing.s84 }}
    />
  </Box>
);

WishlistListDetailList.Skeleton = WishlistListDetailListSkeleton;
