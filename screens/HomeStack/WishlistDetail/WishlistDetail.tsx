/*
 * Shows a public wishlist as a grid of two columns that slides over a picture fixed behind it.
 * Hero, list and header are siblings drawn in this order, so the list covers the picture and the
 * bar covers the list. They share `scrollY`: the list's scroll handler writes it, and the hero and
 * the header read it for their animations. Products, name and picture come from
 * `useWishlistDetail`.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import {
  useBottomTabHeight,
  useNextPage,
  useParams,
  useStackHome,
  useTopNavigationHeight,
  useUserWishlist,
} from 'core-hooks';
import { spacing } from 'core-theme';
import { Box, Center, InfoPanelError, ProductCard, Row, Screen, Skeleton, StatusBar, WishlistManager } from 'core-ui';
import type { ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Header } from './Header';
import { Hero } from './Hero';
import { getCardHeight, HERO_TITLE_HEIGHT } from './sizes';
import { type ListingCardData, useWishlistDetail } from './useWishlistDetail';

/**
 * Made once, outside the component, since a new type on each render would mount the list afresh.
 * The cast fixes the item type, which would otherwise be lost in the wrapping.
 */
const AnimatedList = Animated.createAnimatedComponent(FlashList as ComponentType<FlashListProps<ListingCardData>>);

function Item({ index, wishlistIds, card }: { index: number; wishlistIds: string[]; card: ListingCardData }) {
  const { goProductDetail } = useStackHome();
  const { width } = useWindowDimensions();
  // Even indexes stand in the left column, and the wider padding goes to the outer edge of the
  // screen.
  const isLeft = index % 2 === 0;
  // A card without an id has no page to open, so the press does nothing.
  const open = () => {
    if (card.id) goProductDetail(card.id, 'Home', card.image ?? '');
  };
  return (
    <Box
      wide
      minH={getCardHeight(width)}
      bg="surface.light"
      pl={isLeft ? 's16' : 's5'}
      pr={isLeft ? 's5' : 's16'}
      pb="s16"
    >
      <ProductCard
        {...card}
        wishlistIds={wishlistIds}
        renderWishlistButton={(product) => <WishlistManager.Button {...product} />}
        onPress={open}
      />
    </Box>
  );
}

const CARDS = ['1', '2', '3', '4'];

function Cards() {
  const { width } = useWindowDimensions();
  return (
    <Row wrap="wrap" px="s16" gap="s10" pt="s16">
      {CARDS.map((card) => (
        <Skeleton key={card} w="48%" h={getCardHeight(width)} />
      ))}
    </Row>
  );
}

/** Somebody's list that all may see. */
export function WishlistDetail() {
  const { uuid } = useParams('TrovanaWishlistDetail');
  const { width } = useWindowDimensions();
  const { height: barHeight } = useTopNavigationHeight();
  const { height: tabHeight } = useBottomTabHeight();
  // Goes to the list as `extraData` too, because the rows depend on these ids while `products`
  // need not change with them.
  const [{ ids }] = useUserWishlist();
  const { query, products, customerList } = useWishlistDetail(uuid);
  const loadNextPage = useNextPage(query);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  // The title block ends at `width`, the lower edge of the square picture, and after this way that
  // edge reaches the bar: a width of 390 and a bar of 90 give 300.
  const way = width - barHeight;

  // Only when nothing has loaded: an error on a later page leaves the earlier ones on the screen.
  if (query.error && !query.data) {
    return (
      <Screen>
        <Center flex={1}>
          <InfoPanelError error={query.error} onPress={() => void query.refetch()} isLoading={query.isFetching} />
        </Center>
      </Screen>
    );
  }
  return (
    <Box flex={1} bg="background" mb={tabHeight}>
      <StatusBar />
      <Box absolute top={0} left={0}>
        <Hero scrollY={scrollY} size={width} picture={customerList?.picture} />
        <Hero.Surface scrollY={scrollY} way={way} />
      </Box>
      <AnimatedList
        data={products}
        extraData={ids}
        numColumns={2}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item, index }) => <Item index={index} wishlistIds={ids} card={item} />}
        ListHeaderComponent={<Hero.Title name={customerList?.name} text={customerList?.text} />}
        ListEmptyComponent={query.isLoading ? Cards : <InfoPanelError type="empty-wishlist" hideLogo />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onEndReached={loadNextPage}
        onEndReachedThreshold={0.9}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: width - HERO_TITLE_HEIGHT, paddingBottom: spacing.s48 }}
      />
      <Header scrollY={scrollY} way={way} title={customerList?.name} />
    </Box>
  );
}
