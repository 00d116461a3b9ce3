import { releaseToEventParams } from 'core-analytics';
import { useParams, useRelease, useSafeGoBack } from 'core-hooks';
import { Firebase } from 'core-services';
import { spacing } from 'core-theme';
import { ABox, AScrollView, Box, Loaded, Missing, mapRafflesDataToRaffle, Sharing, TopNavigation } from 'core-ui';
import { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { isCloseToBottom } from './isCloseToBottom';
import { pickImagesForRaffle } from './pickImagesForRaffle';
import { ProductCode, ProductDetail } from './sections/ProductDetail';
import { ProductFooter } from './sections/ProductFooter';
import { ProductImage } from './sections/ProductImage';
import { ProductImages } from './sections/ProductImages';
import { ProductInfo } from './sections/ProductInfo';

const SCROLL_VIEW_BOTTOM_OFFSET = spacing.s112;

/** The footer makes room near the end of the page. */
function useHidingFooter() {
  const hidden = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => {
    hidden.set(withTiming(isCloseToBottom(event, SCROLL_VIEW_BOTTOM_OFFSET) ? 1 : 0));
  });
  // By its own height, which depends on the language.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: `${100 * hidden.get()}%` }] }));
  return { onScroll, slide };
}

/** One limited release, and while it is open the way to take part. */
export function ReleaseDetail() {
  const { releaseId = '' } = useParams('ReleaseDetail');
  const goBack = useSafeGoBack();
  const query = useRelease(releaseId);
  const { data: release, isPending } = query;
  const { onScroll, slide } = useHidingFooter();
  const isRegistrationOpen = release?.status === 'OPEN';
  const { primaryImage, secondaryImage, gallery } = pickImagesForRaffle(release?.images);
  const image = { releaseId, title: release?.title, isLoading: isPending };

  const logStart = () =>
    Firebase.Analytics.logEvent(
      'releases_registration_start',
      releaseToEventParams({ ...(release && mapRafflesDataToRaffle(release)), id: releaseId }),
    );

  return (
    <Box flex={1} bg="background">
      {release === null || (query.error && !release) ? (
        <Loaded query={query}>{() => <Missing />}</Loaded>
      ) : (
        <AScrollView
          bounces={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={{ paddingBottom: SCROLL_VIEW_BOTTOM_OFFSET }}
        >
          <ProductImage uri={primaryImage} index={0} {...image} />
          <ProductInfo
            id={releaseId}
            title={release?.title}
            subtitle={release?.subtitle}
            value={release?.price?.amount}
            currency={release?.price?.currency}
            closedAt={release?.closedAt}
            status={release?.status}
            isRegistrationOpen={isRegistrationOpen}
            isLoading={isPending}
          />
          {secondaryImage && <ProductImage uri={secondaryImage} index={1} {...image} />}
          <ProductDetail description={release?.description} />
          <ProductCode code={release?.code} />
          {gallery.length > 2 && <ProductImages images={gallery} releaseId={releaseId} title={release?.title} />}
        </AScrollView>
      )}
      <Box absolute top={0} left={0} right={0}>
        <TopNavigation
          surface={<TopNavigation.Fade />}
          accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
          accessoryRight={release?.title && <Sharing title={release.title} url={release.url} />}
        />
      </Box>
      {isRegistrationOpen && (
        <ABox absolute left={0} right={0} bottom={0} style={slide}>
          <ProductFooter closedAt={release.closedAt} releaseId={releaseId} onStartRegistration={logStart} />
        </ABox>
      )}
    </Box>
  );
}
