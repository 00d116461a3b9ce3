/*
 * Remembers which scratch cards were opened, apart for each customer on the phone. The visible
 * list holds bare ids, so a change of owner turns them into owned records, divides these together
 * with the ones set aside, and turns the new owner's share back into ids.
 */
import { createPersistedStore, type Slice } from './createStore';
import { divideByOwner, type Entries, followOwner, type Owned, type Owner, withoutOwner } from './owner';

export interface LuckyCardsState {
  /** Ids of the scratch cards that the current customer has scratched. */
  openedLuckyCards: string[];
  /** Whose they are: null for a guest's. */
  customerId: string | null;
  cardsOfOthers: Entries<Owned>;
  setOpenedLuckyCards: (id: string) => void;
  showCardsOf: (owner: Owner) => void;
  deleteCardsOf: (customerId: string) => void;
}

export const luckyCardsSlice: Slice<LuckyCardsState> = (set) => ({
  openedLuckyCards: [],
  customerId: null,
  cardsOfOthers: [],
  setOpenedLuckyCards: (id) =>
    set(({ openedLuckyCards }) => {
      if (!openedLuckyCards.includes(id)) openedLuckyCards.push(id);
    }),
  showCardsOf: ({ customerId }) =>
    set((state) => {
      // The ids get the owner still in the state, so this must happen before `customerId` is
      // overwritten below. A guest's cards get null, which fits whoever comes next, and so they
      // pass to the customer who signs in.
      const opened = state.openedLuckyCards.map((id): [string, Owned] => [id, { customerId: state.customerId }]);
      const { own, others } = divideByOwner([...state.cardsOfOthers, ...opened], { customerId });
      Object.assign(state, { openedLuckyCards: [...own.keys()], customerId, cardsOfOthers: others });
    }),
  deleteCardsOf: (customerId) =>
    set((state) => {
      // The bare ids have one common owner, so they go all together or not at all.
      if (state.customerId === customerId) state.openedLuckyCards = [];
      state.cardsOfOthers = withoutOwner(state.cardsOfOthers, customerId);
    }),
});

export const useLuckyCardsStore = createPersistedStore(luckyCardsSlice, {
  name: '@lucky-cards-store',
  version: 1,
  examples: { openedLuckyCards: [''], customerId: '', cardsOfOthers: [['', {}]] },
});

followOwner(useLuckyCardsStore.getState().showCardsOf);
