import { createPersistedStore, type Slice } from './createStore';

export interface LuckyCardsState {
  /** Ids of the scratch cards that the user has scratched. */
  openedLuckyCards: string[];
  setOpenedLuckyCards: (id: string) => void;
}

export const luckyCardsSlice: Slice<LuckyCardsState> = (set) => ({
  openedLuckyCards: [],
  setOpenedLuckyCards: (id) =>
    set(({ openedLuckyCards }) => {
      if (!openedLuckyCards.includes(id)) openedLuckyCards.push(id);
    }),
});

export const useLuckyCardsStore = createPersistedStore(luckyCardsSlice, {
  name: '@lucky-cards-store',
  version: 1,
  examples: { openedLuckyCards: [''] },
});
