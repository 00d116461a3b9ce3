import { createPromotion } from 'core-analytics';
import { useViewPromotions } from 'core-hooks';
import { Firebase } from 'core-services';
import type { ViewToken } from 'react-native';

import { prefetchReleasesDetail } from './prefetchReleasesDetail';
import type { HomeSection } from './sectionBuilder';

type ListName = Parameters<typeof createPromotion>[1];

/** What analytics calls the sections. The hero and the categories report nothing. */
export const firebasePromotions: Partial<Record<HomeSection['promotionsId'], ListName>> = {
  Banners: 'homepageFirstBanners',
  BestSelling: 'homepageBestSellers',
  Brand: 'homepageBrands',
  DiscountedForYou: 'homepageDiscountedForYou',
  GiftGuide: 'homepageGiftGuide',
  Inspiration: 'homepageInspiration',
  LastSeenProducts: 'homepageLastSeenProducts',
  NewArrivals: 'homepageNews',
  Outfits: 'homepageShopTheLookCarousel',
  PersonalPickups: 'homepagePersonalPickups',
  Releases: 'homepageReleases',
  ScratchCard: 'homepageScratchCard',
  Trending: 'homepageTrending',
};

/** Nothing counts as seen before the shopper has moved the page. */
export const viewabilityConfig = { itemVisiblePercentThreshold: 90, waitForInteraction: true };

function reportSection({ promotions, promotionsId }: HomeSection, index: number) {
  const listName = firebasePromotions[promotionsId];
  if (!listName) return;
  for (const { item_id, ...promotion } of promotions) {
    if (item_id) void prefetchReleasesDetail([item_id]);
    const parameters = createPromotion({ creative_slot: index, ...promotion }, listName);
    Firebase.Analytics.logEvent('view_promotion', parameters);
  }
}

/** Reports each section once, until the shopper leaves the page or the app and comes back. */
export function useOnViewableItemsChanged() {
  const seen = useViewPromotions();
  return ({ viewableItems }: { viewableItems: ViewToken<HomeSection>[] }) => {
    for (const { item, index, key, isViewable } of viewableItems) {
      if (!isViewable || seen.has(key)) continue;
      seen.add(key);
      reportSection(item, index ?? 0);
    }
  };
}
