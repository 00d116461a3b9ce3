import { useIsRestDrawn } from 'core-hooks';
import { useAppLoaderStore } from 'core-stores';
import { Device } from 'core-theme';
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
 * The home page's hero: full-width slides that begin again after the last one. At the app's start the first one is drawn
 * alone, and lies over the others until the cover is gone: their pictures fade in meanwhile.
 */
export function InfiniteCarousel({ data, scrollY }: Props) {
  const page = useSharedValue(0);
  const isRestDrawn = useIsRestDrawn();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const hasPages = data.length > 1;
  const [first] = data;
  return (
    <Box style={SIZE}>
      <Box absolute left={0} right={0} bottom={0} h={SLIDE_HEIGHT + ROOM_ABOVE} justify="flex-end" overflow="hidden">
        {first && isRestDrawn && (
          <Carousel
            data={data}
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
        {first && !isLoaded && (
          <Box absolute left={0} bottom={0} style={SIZE} pointerEvents="none">
            <Slide {...first} video={undefined} index={0} scrollX={page} scrollY={scrollY} />
          </Box>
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
