import { useScrollToTop } from '@react-navigation/native';
import { useRefreshByUser, useTopNavigationHeight } from 'core-hooks';
import { RefreshControl, useInteraction } from 'core-ui';
import { compositionKey } from 'core-utils';
import { type ComponentProps, useDeferredValue, useEffect, useRef } from 'react';
import { FlatList, type ScrollView } from 'react-native';
import { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';

import { CategoriesSkeleton } from './HomeSkeleton';
import { useOnViewableItemsChanged, viewabilityConfig } from './promotions';
import { SectionRow } from './SectionRow';
import { type HomeSection, SectionItemType } from './sectionBuilder';

interface Props {
  sections: HomeSection[];
  refetch: () => Promise<void>;
  /** Follows the list's scroll offset. */
  scrollY: SharedValue<number>;
}

/** Counted within its type: a section that appears above changes no other row's key, and so builds none anew. */
const createKeyExtractor =
  (sections: HomeSection[]) =>
  ({ type }: HomeSection, index: number) =>
    compositionKey(type, sections.slice(0, index).filter((section) => section.type === type).length);

/** What the shopper looks at stays where it is when a section appears above. Browsers do so by themselves. */
const KEEP_PLACE = { minIndexForVisible: 0 };

/**
 * The first screen is there at once. What lies below is drawn between the frames, so that nothing that moves has to wait
 * for it.
 */
function Row(props: ComponentProps<typeof SectionRow>) {
  const isDrawn = useDeferredValue(true, props.section.type === SectionItemType.Carousel);
  return isDrawn ? <SectionRow {...props} /> : null;
}

/** The offset goes straight to the display side: scrolling draws nothing again. */
function useFollowedList(scrollY: SharedValue<number>) {
  const list = useRef<FlatList<HomeSection>>(null);
  const scroller = useAnimatedRef<ScrollView>();
  useEffect(() => {
    scroller((list.current?.getNativeScrollRef() as ScrollView | undefined) ?? null);
    return () => scrollY.set(0);
  }, [scroller, scrollY]);
  useScrollOffset(scroller, scrollY);
  useScrollToTop(list);
  return list;
}

export function HomeList({ sections, refetch, scrollY }: Props) {
  const list = useFollowedList(scrollY);
  const { top } = useTopNavigationHeight();
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);
  const reportViews = useOnViewableItemsChanged();
  const onScroll = useInteraction(list);

  return (
    <FlatList
      ref={list}
      data={sections}
      keyExtractor={createKeyExtractor(sections)}
      maintainVisibleContentPosition={KEEP_PLACE}
      renderItem={({ item }) => <Row section={item} scrollY={scrollY} />}
      // The page is short. All its rows stay once they are drawn: building them anew would hold up the scrolling.
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={21}
      ListFooterComponent={sections.length === 1 ? CategoriesSkeleton : undefined}
      contentContainerStyle={{ paddingBottom: 36 }}
      refreshControl={
        <RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} progressViewOffset={top} />
      }
      onScroll={onScroll}
      scrollEventThrottle={16}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={reportViews}
    />
  );
}
