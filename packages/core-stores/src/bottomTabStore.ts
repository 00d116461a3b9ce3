import { createStore, type Slice } from './createStore';

export interface BottomTabState {
  /** The tab bar makes room while a list scrolls. */
  visibility: 'visible' | 'scrolling';
  setVisibility: (visibility: BottomTabState['visibility']) => void;
}

export const bottomTabSlice: Slice<BottomTabState> = (set) => ({
  visibility: 'visible',
  setVisibility: (visibility) =>
    set((state) => {
      state.visibility = visibility;
    }),
});

export const useBottomTabStore = createStore(bottomTabSlice);
