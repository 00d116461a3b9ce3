import { createStore, type Slice } from './createStore';

export interface AppLoaderState {
  /** The first screen stands, below the cover. What it can do without is drawn from now on. */
  isFirstScreenDrawn: boolean;
  setFirstScreenDrawn: () => void;
  /** The start-up animation has ended. Prompts wait for it. */
  isLoaded: boolean;
  setIsLoaded: (isLoaded: boolean) => void;
  /** This start has asked its shopper something by itself. */
  hasAsked: boolean;
  setHasAsked: () => void;
}

export const appLoaderSlice: Slice<AppLoaderState> = (set) => ({
  isFirstScreenDrawn: false,
  setFirstScreenDrawn: () =>
    set((state) => {
      state.isFirstScreenDrawn = true;
    }),
  isLoaded: false,
  setIsLoaded: (isLoaded) =>
    set((state) => {
      state.isLoaded = isLoaded;
    }),
  hasAsked: false,
  setHasAsked: () =>
    set((state) => {
      state.hasAsked = true;
    }),
});

export const useAppLoaderStore = createStore(appLoaderSlice);
