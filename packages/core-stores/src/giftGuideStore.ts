/*
 * Keeps two lists of chips for a gift guide event, the pressed ones and the confirmed ones, so
 * that pressing chips leaves the confirmed choice alone until it is committed. Opening an event
 * resets both lists. Pressing and removing then change the pressed list and compare it with the
 * confirmed one to decide on the footer, and committing copies it over, derives the gender from it
 * and logs what was confirmed.
 */
import type { GiftGuideFilterType } from 'core-api';
import { Logger } from 'core-utils';

import { createStore, type Slice } from './createStore';
import { logEvent } from './eventLogger';

export interface GiftGuideFilter {
  id: string;
  type: GiftGuideFilterType;
}

type PressedFilter = Pick<GiftGuideFilter, 'id'> & { type?: GiftGuideFilterType | null };

export interface GiftGuideState {
  /** The event that all of this belongs to. */
  eventName: string | null;
  /** Chips pressed since the last confirmation. */
  tempFilters: GiftGuideFilter[];
  /** The confirmed chips, which the listing is asked for with. */
  selectedFilters: GiftGuideFilter[];
  /** Id of the confirmed gender chip. */
  gender: string | null;
  /** The pressed chips differ from the confirmed ones. */
  showFooter: boolean;
  isLoading: boolean;
  /** Another event has other filters: nothing stays of the last one's. */
  openEvent: (eventName: string) => void;
  setFilter: (filter: PressedFilter, isMultiple?: boolean) => void;
  removeFilter: (filter: PressedFilter) => void;
  clearFilters: () => void;
  commitFilters: () => void;
  setIsLoading: (isLoading: boolean) => void;
}

const isSame = (a: PressedFilter) => (b: PressedFilter) => a.id === b.id && a.type === b.type;

/**
 * Compares the lists as sets, so the order of pressing does not count. Both directions are needed:
 * with A pressed and A and B confirmed, the first check finds nothing missing, and the second one
 * notices B.
 */
const differ = ({ tempFilters, selectedFilters }: Pick<GiftGuideState, 'tempFilters' | 'selectedFilters'>) =>
  !tempFilters.every((filter) => selectedFilters.some(isSame(filter))) ||
  !selectedFilters.every((filter) => tempFilters.some(isSame(filter)));

const untouched = () => ({ tempFilters: [], selectedFilters: [], gender: null, showFooter: false, isLoading: false });

export const giftGuideSlice: Slice<GiftGuideState> = (set) => ({
  eventName: null,
  ...untouched(),
  openEvent: (eventName) =>
    set((state) => {
      // Overwrites the data fields and leaves the actions in place. Opening the same event again
      // resets it as well.
      Object.assign(state, untouched(), { eventName });
    }),
  setFilter: ({ id, type }, isMultiple) =>
    set((state) => {
      if (!type) {
        Logger.sentry.captureMessage('GiftGuide Filter type is required');
        return;
      }
      // Pressing a chip twice does not toggle it; taking it out goes through `removeFilter`.
      if (state.tempFilters.some(isSame({ id, type }))) return;
      // A single choice replaces the chips of its own type: with GENDER a and another type's x
      // pressed, GENDER b leaves x and b.
      if (!isMultiple) state.tempFilters = state.tempFilters.filter((filter) => filter.type !== type);
      state.tempFilters.push({ id, type });
      state.showFooter = differ(state);
    }),
  removeFilter: (filter) =>
    set((state) => {
      if (!state.tempFilters.some(isSame(filter))) return;
      state.tempFilters = state.tempFilters.filter((pressed) => !isSame(filter)(pressed));
      state.showFooter = differ(state);
    }),
  clearFilters: () =>
    set((state) => {
      if (state.tempFilters.length > 0) state.tempFilters = [];
    }),
  commitFilters: () =>
    set((state) => {
      state.selectedFilters = [...state.tempFilters];
      // With several gender chips the one pressed first counts; without one the gender goes back
      // to null.
      state.gender = state.selectedFilters.find(({ type }) => type === 'GENDER')?.id ?? null;
      state.showFooter = false;
      for (const { type } of state.selectedFilters) {
        logEvent('filters_update', { filters_action: 'confirm', filters_location: 'gift_guide', filters_type: type });
      }
    }),
  setIsLoading: (isLoading) =>
    set((state) => {
      state.isLoading = isLoading;
    }),
});

export const useGiftGuideStore = createStore(giftGuideSlice);
