import { createPromotion } from 'core-analytics';
import { push, useAppNavigation, useTranslation, useViewPromotions } from 'core-hooks';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';
import { Box, HorizontalList, type ReleaseCardData, SectionTitle } from 'core-ui';
import { compositionKey } from 'core-utils';
import type { ViewToken } from 'react-native';

import { prefetchReleasesDetail } from '../prefetchReleasesDetail';
import { RELEASE_CARD_HEIGHT, RELEASE_CARD_IMAGE_HEIGHT, RELEASE_CARD_WIDTH, ReleaseCard } from './ReleaseCard';

const viewabilityConfig = { itemVisiblePercentThreshold: 90, minimumViewTime: 100, waitForInteraction: true };

const Placeholder = () => (
  <Box w={RELEASE_CARD_WIDTH} h={RELEASE_CARD_HEIGHT}>
    <Box bg="backgroundDark" w={RELEASE_CARD_WIDTH} h={RELEASE_CARD_IMAGE_HEIGHT} />
    <Box bg="backgroundDark" w={RELEASE_CARD_WIDTH * 0.6} h="s18" mt="s36" />
  </Box>
);

export function Releases({ data }: { data: ReleaseCardData[] }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const seen = useViewPromotions();

  const showAll = () => {
    Firebase.Analytics.logEvent('releases_discover');
    push(navigation, Routes.RELEASES);
  };

  // The page reports the first release, and loads its detail.
  const reportViews = ({ viewableItems }: { viewableItems: ViewToken<ReleaseCardData>[] }) => {
    for (const { item, index, isViewable } of viewableItems) {
      if (!isViewable || !index || !item.id || seen.has(item.id)) continue;
      seen.add(item.id);
      void prefetchReleasesDetail([item.id]);
      const promotion = createPromotion({ creative_name: item.title, creative_slot: index }, 'homepageReleases');
      Firebase.Analytics.logEvent('view_promotion', promotion);
    }
  };

  return (
    <Box wide minH={350} mt="s36" py="s36" bg="primary.base">
      <Box px="s16" pb="s20">
        <SectionTitle
          inverse
          title={t('general.releases')}
          subtitle={t('screens.home.releases.subtitle')}
          accessoryRight={<SectionTitle.ViewAll inverse onPress={showAll} />}
        />
      </Box>
      <Box minH={RELEASE_CARD_HEIGHT}>
        <HorizontalList
          data={data}
          keyExtractor={({ id }, index) => id ?? compositionKey(index)}
          renderItem={({ item, index }) => <ReleaseCard {...item} index={index} />}
          ListEmptyComponent={Placeholder}
          initialNumToRender={3}
          windowSize={3}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={reportViews}
        />
      </Box>
    </Box>
  );
}
