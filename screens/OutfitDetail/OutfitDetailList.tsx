import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { useOpenProduct } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Device } from 'core-theme';
import { Box, Loaded, type LoadedQuery, Skeleton } from 'core-ui';
import type { ComponentType } from 'react';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import type { OutfitProduct } from './createProducts';
import { OutfitDetailHeader } from './OutfitDetailHeader';
import { OutfitDetailListItem } from './OutfitDetailListItem';

const AnimatedList = Animated.createAnimatedComponent(FlashList as ComponentType<FlashListProps<OutfitProduct>>);

interface Props {
  query: LoadedQuery<unknown>;
  data: OutfitProduct[];
  uri?: string | null;
  /** The picture that was pressed, until the outfit's own arrives. */
  placeholderImage?: string;
  stack?: StackName;
}

const Rows = () => (
  <Box p="s16" gap="s16">
    <Skeleton wide h={112} />
    <Skeleton wide h={112} />
  </Box>
);

export function OutfitDetailList({ query, data, uri, placeholderImage, stack }: Props) {
  const openProduct = useOpenProduct();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  const hasPicture = Boolean(uri || placeholderImage || !query.error);
  return (
    <AnimatedList
      data={data}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={({ item }) => <OutfitDetailListItem {...item} stack={stack} openProduct={openProduct} />}
      ListHeaderComponent={
        hasPicture ? <OutfitDetailHeader scrollY={scrollY} uri={uri} placeholderImage={placeholderImage} /> : null
      }
      ListEmptyComponent={
        <Box bg="background">
          <Loaded query={query} skeleton={<Rows />} failure="section">
            {() => null}
          </Loaded>
        </Box>
      }
      // Empty, but not see-through: the photo stays behind it.
      ListFooterComponent={<Box h={Device.widthPercentage(60)} bg="background" />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    />
  );
}
