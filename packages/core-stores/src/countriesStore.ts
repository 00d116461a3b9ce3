import type { ShopRedirect } from 'core-api';

import { createStore, type Slice } from './createStore';

export interface CountriesState {
  isModalOpen: boolean;
  /** The server's answer to a delivery country that another country shop serves. */
  shopRedirect: ShopRedirect | null;
  /** The country's name in the headline of the modal. */
  country: string | null;
  openModal: () => void;
  closeModal: () => void;
  setShopRedirect: (redirect: ShopRedirect | null, modal?: { isModalOpen?: boolean; title?: string | null }) => void;
}

export const countriesSlice: Slice<CountriesState> = (set) => ({
  isModalOpen: false,
  shopRedirect: null,
  country: null,
  openModal: () =>
    set((state) => {
      state.isModalOpen = true;
    }),
  closeModal: () =>
    set((state) => {
      state.isModalOpen = false;
    }),
  setShopRedirect: (redirect, modal) =>
    set((state) => {
      state.shopRedirect = redirect;
      if (!modal) return;
      state.isModalOpen = modal.isModalOpen ?? true;
      state.country = modal.title ?? null;
    }),
});

export const useCountriesStore = createStore(countriesSlice);
