import { createPromotion } from 'core-analytics';
import { Firebase } from 'core-services';
import type { ViewToken } from 'react-native';

import type { GiftGuideListItem } from './giftGuideItems';

export const viewabilityConfig = { itemVisiblePercentThreshold: 90, minimumViewTime: 1000, waitForInteraction: true };

function reportViews({ viewableItems }: { viewableItems: ViewToken<GiftGuideListItem>[] }) {
  for (const { item, isViewable } of viewableItems) {
    if (!isViewable || !('promotions' in item)) continue;
    for (const promotion of item.promotions) {
      Firebase.Analytics.logEvent('view_promotion', createPromotion(promotion, 'giftGuide'));
    }
  }
}

/** The list takes one function for the screen's whole life. */
export const useOnViewableItemsChanged = () => reportViews;
