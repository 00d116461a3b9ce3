import { createStore, type Slice } from './createStore';

export interface AppLoaderState {
  /** The start-up animation has ended. Prompts wait for it. */
  isLoaded: boolean;
  setIsLoaded: (isLoaded: boolean) => void;
}

export const appLoaderSlice: Slice<AppLoaderState> = (set) => ({
  isLoaded: false,
  setIsLoaded: (isLoaded) =>
    set((state) => {
      state.isLoaded = isLoaded;
    }),
});

export const useAppLoaderStore = createStore(appLoaderSlice);
