import { createStore, type Slice } from './createStore';
import { isChanged } from './selection';

export interface SavedBrand {
  id: string;
  name: string;
}

export const createSaveMyBrandKey = ({ id }: Pick<SavedBrand, 'id'>) => id;

export interface SaveMyBrandsState {
  /** The brands chosen in the editor, by key. */
  brands: Map<string, SavedBrand>;
  /** What the customer's record held when the editor opened. */
  initialBrands: Map<string, SavedBrand> | null;
  /** There is a change to save. */
  showFooter: boolean;
  setInitialBrands: (brands: Map<string, SavedBrand>) => void;
  setBrand: (brand: SavedBrand) => void;
  removeBrand: (brand: Pick<SavedBrand, 'id'>) => void;
  resetBrands: () => void;
}

export const saveMyBrandsSlice: Slice<SaveMyBrandsState> = (set) => ({
  brands: new Map(),
  initialBrands: null,
  showFooter: false,
  setInitialBrands: (brands) =>
    set((state) => {
      state.brands = new Map(brands);
      state.initialBrands = new Map(brands);
      state.showFooter = false;
    }),
  setBrand: (brand) =>
    set((state) => {
      state.brands.set(createSaveMyBrandKey(brand), brand);
      state.showFooter = isChanged(state.initialBrands, state.brands);
    }),
  removeBrand: (brand) =>
    set((state) => {
      state.brands.delete(createSaveMyBrandKey(brand));
      state.showFooter = isChanged(state.initialBrands, state.brands);
    }),
  resetBrands: () =>
    set((state) => {
      state.brands = new Map();
      state.initialBrands = null;
      state.showFooter = false;
    }),
});

export const useSaveMyBrandsStore = createStore(saveMyBrandsSlice);
