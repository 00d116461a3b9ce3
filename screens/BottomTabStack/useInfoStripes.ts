import { gqlClient, usePromoStripeQuery } from 'core-api';
import { useAppLoaderStore, useCampaignsStore, useUserStore } from 'core-stores';

const CART_TAB = 3;

/** The first stripe that the shopper has neither used nor closed since the app started. */
export function useInfoStripes(tab: number) {
  const gender = useUserStore.use.gender();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const seen = useCampaignsStore.use.seenPromoStripes();
  const { data: answer, isLoading } = usePromoStripeQuery(gqlClient, { gender });
  const stripes = answer?.campaigns?.promoStripe;
  // The shop sends what its editors made of it.
  const data = Array.isArray(stripes) ? stripes.find((stripe) => stripe && !seen.includes(stripe.id ?? '')) : undefined;
  return {
    data,
    isExcluded: tab === CART_TAB,
    isLoading,
    showInfoStripes: !isLoading && isLoaded && Boolean(data),
  };
}
