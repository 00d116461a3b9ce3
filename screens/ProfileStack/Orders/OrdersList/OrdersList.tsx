import { FlashList } from '@shopify/flash-list';
import { useBottomTabHeight, useNextPage, useRefreshByUser, useTranslation } from 'core-hooks';
import { Device, duration, spacing } from 'core-theme';
import { ABox, Box, Center, CustomersOnly, Divider, InfoPanelError, LazySkeleton, RefreshControl, Text } from 'core-ui';
import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { type OrderRow, SectionType } from './orderRows';
import { SectionItem } from './SectionItem';
import { SectionSkeleton } from './SectionSkeleton';
import { SectionTitle, SectionTitleLast } from './SectionTitle';
import { useOrdersList } from './useOrdersList';

/** Stand at the end for as long as there is more to come. */
const WAITING: OrderRow[] = ['1', '2'].map((title) => ({ type: SectionType.Skeleton, title }));

const getKey = (row: OrderRow) => ('order' in row ? String(row.order.id) : `${row.type}-${row.title}`);

function renderRow({ item }: { item: OrderRow }) {
  switch (item.type) {
    case SectionType.SectionItem:
      return <SectionItem {...item.order} showState={false} />;
    case SectionType.SectionItemLast:
      return <SectionItem {...item.order} showState />;
    case SectionType.SectionTitle:
      return <SectionTitle title={item.title} />;
    case SectionType.SectionTitleLast:
      return <SectionTitleLast />;
    case SectionType.Skeleton:
      return <SectionSkeleton />;
  }
}

function SectionEmpty() {
  const { t } = useTranslation();
  const { height } = useBottomTabHeight();
  const window = useWindowDimensions();
  return (
    <Center h={window.height - height - spacing.s40}>
      <Text pb="s36">{t('screens.orders.list.empty')}</Text>
    </Center>
  );
}

function Orders() {
  const { data, stickyHeaderIndices, ...query } = useOrdersList();
  const { isPending, error, hasNextPage, isFetching, refetch } = query;
  const loadNextPage = useNextPage(query);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);
  const { height } = useBottomTabHeight();

  if (error) {
    return (
      <Center flex={1} style={{ marginBottom: height }}>
        <InfoPanelError error={error} onPress={refetch} isLoading={isFetching} />
      </Center>
    );
  }
  return (
    <>
      {!isPending && (
        <ABox flex={1} entering={FadeIn.duration(duration.d600)}>
          <FlashList
            data={hasNextPage ? [...data, ...WAITING] : data}
            renderItem={renderRow}
            keyExtractor={getKey}
            getItemType={({ type }) => type}
            stickyHeaderIndices={stickyHeaderIndices}
            ItemSeparatorComponent={Divider}
            ListEmptyComponent={SectionEmpty}
            onEndReached={loadNextPage}
            onEndReachedThreshold={Device.isApple ? 0.9 : 0.5}
            refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingBottom: spacing.s100 }}
          />
        </ABox>
      )}
      <LazySkeleton isLoading={isPending}>
        <SectionSkeleton />
        <SectionSkeleton />
        <SectionSkeleton />
      </LazySkeleton>
    </>
  );
}

export const OrdersList = () => (
  <Box flex={1} bg="backgroundLight">
    <CustomersOnly>
      <Orders />
    </CustomersOnly>
  </Box>
);
