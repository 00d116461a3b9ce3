import { createPromotion } from 'core-analytics';
import { useDeepLinkNavigation } from 'core-hooks';
import { Firebase } from 'core-services';
import { Device } from 'core-theme';
import { Logger } from 'core-utils';
import { memo } from 'react';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { PlatformPressable } from '../../styling/PlatformPressable';
import { testID } from '../../testID';
import { SlideHeadline } from './SlideHeadline';
import { SlideImage } from './SlideImage';
import { SlideVideo } from './SlideVideo';
import { IMAGE_OFFSET, SLIDE_HEIGHT, SLIDE_WIDTH } from './sizes';
import type { HomeCarouselItem, SlidePosition } from './types';

interface Props extends HomeCarouselItem, SlidePosition {
  index: number;
}

/** Without it browsers paint the whole picture anew for every step of the scrolling. The phones' types don't know it. */
const OWN_LAYER = Device.isApple ? null : ({ willChange: 'transform' } as object);

/** The picture moves at half the speed of the page, and grows while the page is pulled down. */
function useParallax({ scrollX, scrollY }: SlidePosition) {
  return useAnimatedStyle(() => {
    const y = scrollY.get();
    const translateY = interpolate(
      y,
      [-SLIDE_HEIGHT, -SLIDE_HEIGHT / 2, 0, SLIDE_HEIGHT],
      [-SLIDE_HEIGHT, SLIDE_HEIGHT / 10, 0, SLIDE_HEIGHT / 2],
      'clamp',
    );
    if (Device.isAndroid || scrollX.get() !== 0) return { transform: [{ translateY }] };
    const scale = interpolate(y, [-SLIDE_HEIGHT / 2, 20 - IMAGE_OFFSET], [1.6, 1], 'clamp');
    return { transform: [{ translateY }, { scale }] };
  });
}

/** One campaign: a picture or a silent film with a headline, and a link into the app. */
export const Slide = memo(function Slide({
  action,
  image,
  video,
  uptitle,
  title,
  subtitle,
  gradient = true,
  index,
  scrollX,
  scrollY,
}: Props) {
  const follow = useDeepLinkNavigation();
  const parallax = useParallax({ scrollX, scrollY });
  const veil = useAnimatedStyle(() => ({ opacity: interpolate(scrollX.get(), [-1, 0, 1], [0.5, 0, 0.5], 'clamp') }));
  const videoUrl = video?.mobileApp || video?.mobile;

  const press = () => {
    if (!action) return Logger.sentry.captureMessage('Slide: action is not defined');
    follow(action)();
    if (!title) return;
    const promotion = createPromotion({ creative_name: title, creative_slot: index }, 'homepageFirstCarousel');
    Firebase.Analytics.logEvent('select_promotion', promotion);
  };

  return (
    <Box w={SLIDE_WIDTH}>
      <ABox w={SLIDE_WIDTH} style={[OWN_LAYER, parallax]}>
        <PlatformPressable
          accessibilityRole="button"
          accessibilityLabel={[uptitle, title, subtitle].filter(Boolean).join(', ')}
          onPress={press}
          testID={testID.home.carousel(index)}
        >
          {videoUrl && image ? (
            <SlideVideo videoUrl={videoUrl} posterUrl={image} index={index} />
          ) : (
            <SlideImage image={image} index={index} />
          )}
        </PlatformPressable>
        <ABox absolute inset={0} bg="singletons.black" pointerEvents="none" style={veil} />
      </ABox>
      <SlideHeadline uptitle={uptitle} title={title} subtitle={subtitle} gradient={gradient} scrollX={scrollX} />
    </Box>
  );
});
