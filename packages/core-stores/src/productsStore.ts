import { Logger } from 'core-utils';

import { createPersistedStore, type Slice } from './createStore';

const MAX_VIEWED = 10;

export interface ProductsState {
  /** Ids of the products viewed most recently, the newest first. */
  viewedProducts: string[] | null;
  /** A product viewed again keeps its place. */
  setViewProduct: (id?: string | null) => void;
}

export const productsSlice: Slice<ProductsState> = (set) => ({
  viewedProducts: null,
  setViewProduct: (id) => {
    if (!id) {
      Logger.sentry.captureMessage('Detail store setLastSeenProduct: id is undefined');
      return;
    }
    set((state) => {
      const viewed = state.viewedProducts ?? [];
      if (!viewed.includes(id)) state.viewedProducts = [id, ...viewed].slice(0, MAX_VIEWED);
    });
  },
});

export const useProductsStore = createPersistedStore(productsSlice, {
  name: '@products-store',
  version: 1,
  examples: { viewedProducts: [''] },
});
