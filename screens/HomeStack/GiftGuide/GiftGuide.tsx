import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useBottomTabHeight, useParams, useTopNavigationHeight } from 'core-hooks';
import { spacing } from 'core-theme';
import { Box, FailedPage, InfoPanelError, ListingTitle } from 'core-ui';
import { type ComponentType, type ReactElement, type Ref, useRef } from 'react';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { BannerHorizontalList } from './BannerHorizontalList';
import { GiftGuideError } from './GiftGuideError';
import { GiftGuideFooter } from './GiftGuideFooter';
import { GiftGuideProductsSkeleton, GiftGuideSkeleton } from './GiftGuideSkeleton';
import { GiftGuideItemsType, type GiftGuideListItem } from './giftGuideItems';
import { Header } from './Header';
import { InfoHorizontalList } from './InfoHorizontalList';
import { ProductsHorizontalList } from './ProductsHorizontalList';
import { TopNavigation } from './TopNavigation';
import { useGiftGuide } from './useGiftGuide';
import { useOnViewableItemsChanged, viewabilityConfig } from './useOnViewableItemsChanged';

// Making a component animated loses that it is a generic one.
type AnimatedList = (
  props: Omit<FlashListProps<GiftGuideListItem>, 'onScroll'> & {
    onScroll: unknown;
    ref?: Ref<FlashListRef<GiftGuideListItem>>;
  },
) => ReactElement;
const List = Animated.createAnimatedComponent(FlashList as ComponentType) as unknown as AnimatedList;

function renderRow({ item, index }: { item: GiftGuideListItem; index: number }) {
  switch (item.type) {
    case GiftGuideItemsType.Info:
      return <InfoHorizontalList uniqueSellingProposition={item.uniqueSellingProposition} />;
    case GiftGuideItemsType.ListingTitle:
      return <ListingTitle title={item.title} />;
    case GiftGuideItemsType.Products:
      return <ProductsHorizontalList {...item} index={index} />;
    case GiftGuideItemsType.Banner:
      return <BannerHorizontalList vouchers={item.vouchers} />;
    case GiftGuideItemsType.Skeleton:
      return <GiftGuideProductsSkeleton />;
    case GiftGuideItemsType.Empty:
      return <InfoPanelError type="empty-listing" hideLogo />;
  }
}

/** The row of the listing's heading, below what the shop is good at. */
const RESULTS = 1;

function Guide(guide: ReturnType<typeof useGiftGuide>) {
  const { height: barHeight } = useTopNavigationHeight();
  const { height: tabHeight } = useBottomTabHeight();
  const reportViews = useOnViewableItemsChanged();
  const list = useRef<FlashListRef<GiftGuideListItem>>(null);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // A frame later: the list measures its header as it draws the new choice, and the header may have been unfolded.
  const showResults = () =>
    requestAnimationFrame(
      () => void list.current?.scrollToIndex({ index: RESULTS, animated: true, viewOffset: -barHeight }),
    );

  return (
    <Box flex={1} bg="background">
      <List
        ref={list}
        data={guide.giftGuideItems}
        renderItem={renderRow}
        keyExtractor={({ type }, index) => `${type}-${index}`}
        getItemType={({ type }) => type}
        ListHeaderComponent={<Header {...guide} scrollY={scrollY} />}
        ListFooterComponent={<FailedPage query={guide.query} />}
        onEndReached={guide.fetchNextPage}
        onScroll={onScroll}
        scrollEventThrottle={16}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={reportViews}
        contentContainerStyle={{ paddingBottom: tabHeight + spacing.s16 }}
      />
      {!guide.isLoading && <TopNavigation translateY={scrollY} title={guide.title} />}
      <GiftGuideSkeleton isLoading={guide.isLoading} />
      <GiftGuideFooter ctaButton={guide.ctaButton} scrollTo={showResults} />
    </Box>
  );
}

/** Gifts for one event of the year, narrowed by whom they are for. */
export function GiftGuide() {
  const { eventName } = useParams('TrovanaGiftGuide');
  const guide = useGiftGuide();
  // After a failure the guide begins anew, at its top.
  return guide.error || guide.isMissing || !eventName ? <GiftGuideError {...guide} /> : <Guide {...guide} />;
}
