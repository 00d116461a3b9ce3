import { FlashList } from '@shopify/flash-list';
import {
  useBottomTabHeight,
  useBottomTabVisibility,
  useEffectOnce,
  useSafeGoBack,
  useTopNavigationHeight,
} from 'core-hooks';
import { Box, StatusBar, TopNavigation } from 'core-ui';
import { Logger } from 'core-utils';

import { DATA } from './data';
import { Header } from './Header';
import { Item } from './Item';
import { usePrefetchWishListDetail } from './usePrefetchWishListDetail';

/** Outfits of people whom many follow, each with the way to their public list. */
export function Inspiration() {
  const { height } = useBottomTabHeight();
  const { top } = useTopNavigationHeight();
  const scrollHandlers = useBottomTabVisibility();
  const prefetchLists = usePrefetchWishListDetail();
  useEffectOnce(() => void prefetchLists(DATA).catch(Logger.sentry.captureException));
  return (
    <Box flex={1} bg="primary.base">
      <StatusBar isDarkAtTop />
      <FlashList
        data={DATA}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) => <Item {...item} />}
        ListHeaderComponent={Header}
        contentContainerStyle={{ paddingBottom: height }}
        showsVerticalScrollIndicator={false}
        {...scrollHandlers}
      />
      {/* The clock is white, and so are parts of the list. */}
      <Box absolute top={0} left={0} right={0} h={top} bg="primary.base" />
      <Box absolute top={0} left={0}>
        <TopNavigation
          transparent
          accessoryLeft={
            // Seen only once the white parts of the list pass below it.
            <Box bg="primary.base" borderRadius="r24">
              <TopNavigation.BackArrow color="singletons.white" onPress={useSafeGoBack()} />
            </Box>
          }
        />
      </Box>
    </Box>
  );
}
