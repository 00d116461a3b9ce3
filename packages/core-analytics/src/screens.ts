/*
 * Builds the parameters of screen views and promotions. Both take currency from the user store at
 * the moment of the call, so a later change of shop shows up only in later events. Names are
 * looked up in shared maps.
 */
import { Config } from 'core-config';
import { analyticsScreensMap, promotionNames } from 'core-services';
import { useUserStore } from 'core-stores';
import { Device } from 'core-theme';

type Screen = { screenKey?: string | null; screenName?: string | null; screenUrl?: string | null };

/**
 * An empty or unknown screen name gives a null type instead of failing.
 */
export function screeViewParams({ screenKey, screenName, screenUrl }: Screen) {
  const { currency, language, site } = useUserStore.getState();
  return {
    currency: currency ?? null,
    device: 'mobile',
    environment: Config.STAGE,
    language: language ?? null,
    platform: Device.platformOs,
    screen_id: screenKey ?? null,
    screen_type: (screenName && analyticsScreensMap[screenName]?.screenType) || null,
    screen_url: screenUrl ?? null,
    site: site ?? null,
  };
}

type Promotion = { creative_name?: string | null; creative_slot?: number | string | null };

/**
 * A slot of 0 is kept, since only null and undefined fall back to null.
 */
export const createPromotion = (
  { creative_name, creative_slot }: Promotion,
  placement: keyof typeof promotionNames,
) => ({
  creative_name: creative_name ?? null,
  creative_slot: creative_slot ?? null,
  currency: useUserStore.getState().currency ?? null,
  promotion_name: promotionNames[placement] ?? null,
});
