import { Logger } from 'core-utils';

import { createPersistedStore, type Slice } from './createStore';

export interface PromoStripeState {
  /** Ids of the stripes that the user followed or closed, the newest first. */
  seenPromoStripes: string[];
  setPromoStripeAsSeen: (id?: string | null) => void;
  resetPromoStripes: () => void;
}

export const promoStripeSlice: Slice<PromoStripeState> = (set) => ({
  seenPromoStripes: [],
  setPromoStripeAsSeen: (id) => {
    if (!id) {
      Logger.sentry.captureMessage('Campaigns store setPromoStripeAsSeen: id is undefined');
      return;
    }
    set(({ seenPromoStripes }) => {
      if (!seenPromoStripes.includes(id)) seenPromoStripes.unshift(id);
    });
  },
  resetPromoStripes: () =>
    set((state) => {
      if (state.seenPromoStripes.length > 0) state.seenPromoStripes = [];
    }),
});

export const useCampaignsStore = createPersistedStore(promoStripeSlice, {
  name: '@campaigns-store',
  version: 1,
  examples: { seenPromoStripes: [''] },
});
