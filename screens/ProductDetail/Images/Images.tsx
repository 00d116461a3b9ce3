import { useIsFocused } from '@react-navigation/native';
import { Box } from 'core-ui';
import { useState } from 'react';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { MediaItem } from '../hooks/media';
import { PRODUCT_IMAGE_HEIGHT } from '../sizes';
import { ImagesItem } from './ImagesItem';
import { ImagesOverlay } from './ImagesOverlay';
import { ImagesPaginator } from './ImagesPaginator';
import { VideoItem } from './VideoItem';

const PAGE = PRODUCT_IMAGE_HEIGHT;

interface Props {
  images: MediaItem[];
  /** The page's scroll offset. */
  translateY: SharedValue<number>;
  /** The first picture shows the print that the shopper chooses. */
  hasCustomization: boolean;
  /** The product's, for readers of the screen. */
  name?: string | null;
}

const getKey = (_: MediaItem, index: number) => String(index);
const getItemLayout = (_: unknown, index: number) => ({ length: PAGE, offset: PAGE * index, index });

/** The page that fills the window. While none does, the last one stays. */
function usePageInView(translateX: SharedValue<number>) {
  const [place, setPlace] = useState(0);
  useAnimatedReaction(
    () => translateX.get() / PAGE,
    (position) => {
      const nearest = Math.round(position);
      // Phones stop at whole pixels, which need not be the page's exact start.
      if (Math.abs(position - nearest) < 0.01) scheduleOnRN(setPlace, nearest);
    },
  );
  return place;
}

/** The product's pictures and films, a page each. */
export function Images({ images, translateY, hasCustomization, name }: Props) {
  const isFocused = useIsFocused();
  const translateX = useSharedValue(0);
  const follow = useAnimatedScrollHandler((event) => translateX.set(event.contentOffset.x));
  const inView = usePageInView(translateX);

  const renderItem = ({ item, index }: { item: MediaItem; index: number }) => {
    const label = [name, `${index + 1} / ${images.length}`].filter(Boolean).join(', ');
    return item.type === 'video' ? (
      <VideoItem uri={item.uri} poster={item.poster} isFocus={isFocused && index === inView} label={label} />
    ) : (
      <ImagesItem url={item.uri} place={item.place} index={index} hasCustomization={hasCustomization} label={label} />
    );
  };

  return (
    <Box w={PAGE} h={PAGE}>
      <Animated.FlatList
        horizontal
        pagingEnabled
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEnabled={images.length > 1}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={16}
        data={images}
        extraData={renderItem}
        keyExtractor={getKey}
        getItemLayout={getItemLayout}
        renderItem={renderItem}
        initialNumToRender={1}
        windowSize={3}
      />
      <ImagesOverlay translateY={translateY} />
      <ImagesPaginator translateX={translateX} length={images.length} />
    </Box>
  );
}
