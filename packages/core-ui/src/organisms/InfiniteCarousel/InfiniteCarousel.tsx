import { useIsRestDrawn } from 'core-hooks';
import { Device } from 'core-theme';
import { useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';

import { Box } from '../../atoms/Box';
import { type HomeCarouselItem, PaginatorIndicator, Slide, SlideEmpty } from '../Slides';
import { SLIDE_HEIGHT, SLIDE_WIDTH } from '../Slides/sizes';

interface Props {
  data: HomeCarouselItem[];
  /** The page's vertical scroll offset. */
  scrollY: SharedValue<number>;
}

const SIZE = { width: SLIDE_WIDTH, height: SLIDE_HEIGHT };
const VISIBLE = { overflow: 'visible' } as const;

/** A pulled page shows what of the pictures reaches above the slides. Below and beside them they are cut off. */
const ROOM_ABOVE = Device.isApple ? SLIDE_HEIGHT : 0;

/** Only a sideways move turns the slides: any other scrolls the page. */
function configure(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}

/**
 * The home page's hero: full-width slides that begin again after the last one. At the app's start the first one stands
 * alone, and goes when the others have come with another like it.
 */
export function InfiniteCarousel({ data, scrollY }: Props) {
  const page = useSharedValue(0);
  const isRestDrawn = useIsRestDrawn();
  const [areAllThere, setAreAllThere] = useState(isRestDrawn);
  const hasPages = data.length > 1;
  const [first] = data;
  return (
    <Box style={SIZE}>
      <Box absolute left={0} right={0} bottom={0} h={SLIDE_HEIGHT + ROOM_ABOVE} justify="flex-end" overflow="hidden">
        {first && !areAllThere && (
          <Box absolute left={0} bottom={0} style={SIZE}>
            <Slide {...first} video={undefined} index={0} scrollX={page} scrollY={scrollY} />
          </Box>
        )}
        {first && isRestDrawn && (
          <Carousel
            data={data}
            onLayout={() => setAreAllThere(true)}
            loop={hasPages}
            scrollEnabled={hasPages}
            progress={page}
            onConfigurePanGesture={configure}
            style={[SIZE, VISIBLE]}
            contentContainerStyle={VISIBLE}
            renderItem={({ item, index, relativeProgress }) => (
              <Slide {...item} index={index} scrollX={relativeProgress} scrollY={scrollY} />
            )}
          />
        )}
        {!first && (
          <Box h={SLIDE_HEIGHT}>
            <SlideEmpty />
          </Box>
        )}
      </Box>
      {hasPages && isRestDrawn && <PaginatorIndicator length={data.length} scrollX={page} scrollY={scrollY} />}
    </Box>
  );
}
