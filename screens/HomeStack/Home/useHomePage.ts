import { keepPreviousData } from '@tanstack/react-query';
import {
  Gender,
  gqlClient,
  sizeKindToGender,
  useBestSellingQuery,
  useHomePageQuery,
  useOrdersListingQuery,
  usePersonalizedSalesQuery,
  useReleasesListingQuery,
  useScratchCardQuery,
  useTrendingCampaignQuery,
  useUpcomingGiftGuideEventsQuery,
} from 'core-api';
import { byBrand, Config } from 'core-config';
import {
  useDelayRender,
  useIsUserAuthenticated,
  useLatest,
  useRecentlyViewed,
  useRefreshOnFocus,
  useUnchanged,
} from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

import { type HomeSection, SectionBuilder } from './sectionBuilder';

/** Each visit asks anew, and shows the answer before until the new one is there. */
const OPTIONS = { gcTime: 0, staleTime: 0, placeholderData: keepPreviousData };

/** How long the page waits for answers that belong near its top, in milliseconds. */
const PATIENCE = 1500;

export function useHomePage() {
  const gender = useUserStore.use.gender();
  const isSignedIn = useIsUserAuthenticated();

  const homePage = useHomePageQuery(gqlClient, { gender }, OPTIONS);
  const scratchCard = useScratchCardQuery(gqlClient, undefined, OPTIONS);
  const recentlyViewed = useRecentlyViewed({ gcTime: 0, staleTime: 0 });
  const releases = useReleasesListingQuery(gqlClient, { page: 1 }, { ...OPTIONS, enabled: Config.IS_TROVANA });
  const bestSelling = useBestSellingQuery(gqlClient, { boost: false, count: 10 }, OPTIONS);
  const sales = usePersonalizedSalesQuery(
    gqlClient,
    { gender: gender ? sizeKindToGender[gender] : Gender.Undisclosed },
    OPTIONS,
  );
  const events = useUpcomingGiftGuideEventsQuery(gqlClient, undefined, OPTIONS);
  const pickups = useOrdersListingQuery(
    gqlClient,
    { page: 1, pickupAtStoreOnly: true },
    { ...OPTIONS, enabled: isSignedIn },
  );
  const trending = useTrendingCampaignQuery(gqlClient, undefined, OPTIONS);
  useRefreshOnFocus(pickups.refetch, isSignedIn);

  const { homepage, campaigns } = homePage.data ?? {};
  const { personalizedSales } = sales.data?.products?.showcases ?? {};

  const buildMainBrand = () =>
    SectionBuilder.create()
      .buildCarousel(campaigns?.carousel)
      .buildPersonalPickups(isSignedIn ? pickups.data?.orders?.listing?.items : [])
      .buildGiftGuide(events.data?.homepage?.upcomingGiftGuideEvents)
      .buildScratchCard(scratchCard.data?.scratchCard)
      .buildShopByCategory(homepage?.categories)
      .buildShopByBrand(homepage?.brands)
      .buildTrending(trending.data?.campaigns?.trending)
      .buildSeenProducts(recentlyViewed.data?.products?.showcases?.recentlyViewed?.products)
      .buildOutfits()
      .buildDiscountedForYou(personalizedSales?.products, personalizedSales?.link)
      .buildInspiration()
      .buildNewArrivals(homepage?.latestProducts)
      .buildReleases(releases.data?.releases?.listing?.raffles)
      .buildBanners(campaigns?.square)
      .buildBestSelling(bestSelling.data?.products?.showcases?.bestsellers?.products)
      .build();

  const buildSecondBrand = () =>
    SectionBuilder.create()
      .buildCarousel(campaigns?.carousel)
      .buildGiftGuide(events.data?.homepage?.upcomingGiftGuideEvents)
      .buildScratchCard(scratchCard.data?.scratchCard)
      .buildShopByCategory(homepage?.categories)
      .buildShopByBrand(homepage?.brands)
      .buildTrending(trending.data?.campaigns?.trending)
      .buildSeenProducts(recentlyViewed.data?.products?.showcases?.recentlyViewed?.products)
      .buildDiscountedForYou(personalizedSales?.products, personalizedSales?.link)
      .buildNewArrivals(homepage?.latestProducts)
      .buildBanners(campaigns?.square)
      .buildBestSelling(bestSelling.data?.products?.showcases?.bestsellers?.products)
      .build();

  const sections: HomeSection[] = byBrand({ trovana: buildMainBrand, lumisse: buildSecondBrand })();

  // Right below the hero stands what would push everything else down if it came later.
  const isPatienceOver = useDelayRender(PATIENCE);
  const isTopMissing = [pickups, events, scratchCard].some(({ isLoading }) => isLoading);

  const refetch = useLatest(async () => {
    const always = [homePage, scratchCard, ...(Config.IS_TROVANA ? [releases] : [])];
    // A lost network takes the other sections along: they come back with the page.
    const lost = [recentlyViewed, bestSelling, sales, events, pickups, trending].filter(({ isError }) => isError);
    const queries = [...always, ...lost];
    const ends = await Promise.allSettled(queries.map((query) => query.refetch({ throwOnError: true })));
    for (const end of ends) if (end.status === 'rejected') Logger.sentry.captureException(end.reason);
  });

  return {
    error: homePage.error,
    isLoading: homePage.isPending,
    refetch,
    sections: useUnchanged(isTopMissing && !isPatienceOver ? sections.slice(0, 1) : sections),
  };
}
