import { createStore, type Slice } from './createStore';
import { isChanged } from './selection';

export interface SavedSize {
  /** The size system or group, such as "EU". */
  name: string;
  /** The kind of goods, such as "footwear". */
  type: string;
  value: string;
}

export const createSaveMySizeKey = ({ name, type, value }: SavedSize) => JSON.stringify([type, name, value]);

export interface SaveMySizesState {
  /** The sizes chosen in the editor, by key. */
  sizes: Map<string, SavedSize>;
  /** What the customer's record held when the editor opened. */
  initialSizes: Map<string, SavedSize> | null;
  /** There is a change to save. */
  showFooter: boolean;
  setInitialSizes: (sizes: Map<string, SavedSize>) => void;
  setSize: (size: SavedSize) => void;
  removeSize: (size: SavedSize) => void;
  resetSizes: () => void;
}

export const saveMySizesSlice: Slice<SaveMySizesState> = (set) => ({
  sizes: new Map(),
  initialSizes: null,
  showFooter: false,
  setInitialSizes: (sizes) =>
    set((state) => {
      state.sizes = new Map(sizes);
      state.initialSizes = new Map(sizes);
      state.showFooter = false;
    }),
  setSize: (size) =>
    set((state) => {
      state.sizes.set(createSaveMySizeKey(size), size);
      state.showFooter = isChanged(state.initialSizes, state.sizes);
    }),
  removeSize: (size) =>
    set((state) => {
      state.sizes.delete(createSaveMySizeKey(size));
      state.showFooter = isChanged(state.initialSizes, state.sizes);
    }),
  resetSizes: () =>
    set((state) => {
      state.sizes = new Map();
      state.initialSizes = null;
      state.showFooter = false;
    }),
});

export const useSaveMySizesStore = createStore(saveMySizesSlice);
