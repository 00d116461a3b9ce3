/*
 * Puts the gift page together from one query, whose header, banners and categories go to the three
 * sections. One scroll handler writes the offset into a shared value that the navigation bar
 * reads. The link handler is made here once, for the stack the screen was opened in, and passed to
 * each section.
 */
import { gqlClient, useGiftPageQuery } from 'core-api';
import { useDeepLinkNavigation, useParams, useTopNavigationHeight } from 'core-hooks';
import { AScrollView, Box, Center, InfoPanelError, StatusBar } from 'core-ui';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Categories } from './Categories';
import { Gifts } from './Gifts';
import { Hero } from './Hero';
import { Navigation } from './Navigation';

/** Gift ideas that the shop puts together. */
export function TipsForGifts() {
  const { stack } = useParams('TipsForGifts');
  const { top } = useTopNavigationHeight();
  const follow = useDeepLinkNavigation(stack);
  // The selection takes the gift page out of the answer, so data can be empty after a successful
  // request as well.
  const { data, error, isPending, isFetching, refetch } = useGiftPageQuery(gqlClient, undefined, {
    select: ({ pages }) => pages?.giftPage,
  });
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  // An empty answer and a failed first load both end in the error panel. If a later request fails,
  // data that is already there stays on show.
  const hasNothing = !isPending && !data;

  return (
    <Box flex={1} bg="primary.base" style={{ paddingTop: top }}>
      <StatusBar isDarkAtTop />
      <Navigation scrollY={scrollY} title={data?.header?.title} hasHero={Boolean(data?.header?.image?.mobile)} />
      {hasNothing ? (
        <Center flex={1} bg="background">
          <InfoPanelError type="not-found" error={error} onPress={() => void refetch()} isLoading={isFetching} />
        </Center>
      ) : (
        <AScrollView bounces={false} onScroll={onScroll} scrollEventThrottle={16}>
          <Hero {...data?.header} isLoading={isPending} follow={follow} />
          <Gifts data={data?.banners ?? []} isLoading={isPending} follow={follow} />
          {data?.categories && <Categories {...data.categories} follow={follow} />}
        </AScrollView>
      )}
    </Box>
  );
}
