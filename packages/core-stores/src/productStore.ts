import { STACK_NAMES, type StackName } from 'core-routes';

import { createStore } from './createStore';

export interface SelectedSize {
  /** The variant's id. */
  id: string;
  /** What the size is called. */
  name: string;
  /** The id of the size attribute. */
  sizeId?: string | null;
  /** The size system in which it was picked. */
  tabName?: string | null;
}

/** The print that is drawn on the product's picture. */
export interface ProductCustomization {
  name: string | null;
  number: string | null;
}

interface Product {
  /** The size sheet is open. */
  isOpen: boolean;
  selectedSizeId: string | null;
  selectedSizeName: string | null;
  sizeId: string | null;
  /** Another product is about to take the place of the one shown. */
  showOverlay: boolean;
  customization: ProductCustomization;
  isOutfitsBottomSheetOpen: boolean;
}

export const ProductActionType = { SELECT_SIZE: 'SELECT_SIZE', UPDATE: 'UPDATE' } as const;

type ProductAction =
  /** Without a size none is selected. */
  | ({ type: typeof ProductActionType.SELECT_SIZE } & Partial<SelectedSize>)
  | { type: typeof ProductActionType.UPDATE; fields: Partial<Product> };

export type ProductDispatch = (action: ProductAction) => void;
export type ProductSlice = Product & { dispatch: ProductDispatch };
/** A tab stack with product screens, or the stock-alert screen. */
export type ProductStoreKey = StackName | 'StockAlert';
type ProductState = Record<ProductStoreKey, ProductSlice>;

const NO_CUSTOMIZATION: ProductCustomization = { name: null, number: null };

const NO_SIZE = { selectedSizeId: null, selectedSizeName: null, sizeId: null };

const createProduct = (): Product => ({
  ...NO_SIZE,
  isOpen: false,
  showOverlay: false,
  customization: NO_CUSTOMIZATION,
  isOutfitsBottomSheetOpen: false,
});

function getChanges(action: ProductAction): Partial<Product> {
  if (action.type !== ProductActionType.SELECT_SIZE) return action.fields;
  const { id = null, name = null, sizeId = null } = action;
  return { selectedSizeId: id, selectedSizeName: name, sizeId, isOpen: false };
}

/** What the product screen of each tab stack keeps while it is open. Components follow it through `useProductState`. */
export const productStore = createStore<ProductState>((set) => {
  const createSlice = (key: ProductStoreKey): ProductSlice => ({
    ...createProduct(),
    dispatch: (action) =>
      set((state) => {
        Object.assign(state[key], getChanges(action));
      }),
  });
  const keys: ProductStoreKey[] = [...STACK_NAMES, 'StockAlert'];
  return Object.fromEntries(keys.map((key) => [key, createSlice(key)])) as ProductState;
});

/** `useProductState(selectorCustomization(stack))`: the compiler knows hooks by their names, and only those. */
export const useProductState = productStore;

export const selectorProductDispatch = (key: ProductStoreKey) => (state: ProductState) => state[key].dispatch;
export const selectorProductShowOverlay = (key: ProductStoreKey) => (state: ProductState) => state[key].showOverlay;
export const selectorCustomization = (key: ProductStoreKey) => (state: ProductState) => state[key].customization;
export const selectorProductOutfitsBottomSheetIsOpen = (key: ProductStoreKey) => (state: ProductState) =>
  state[key].isOutfitsBottomSheetOpen;

const update = (dispatch: ProductDispatch, fields: Partial<Product>) =>
  dispatch({ type: ProductActionType.UPDATE, fields });
const selectSize = (dispatch: ProductDispatch, size: SelectedSize) =>
  dispatch({ ...size, type: ProductActionType.SELECT_SIZE });

export const openOutfitsBottomSheet = (dispatch: ProductDispatch) =>
  update(dispatch, { isOutfitsBottomSheetOpen: true });
export const closeOutfitsBottomSheet = (dispatch: ProductDispatch) =>
  update(dispatch, { isOutfitsBottomSheetOpen: false });

/** The slice's fields, with what the size picker needs to change them. */
export function useProductStore(key: ProductStoreKey) {
  const { dispatch, ...fields } = useProductState((state) => state[key]);
  const dispatchStockAlert = useProductState(selectorProductDispatch('StockAlert'));
  return {
    ...fields,
    handleOpenBottomSheet: () => update(dispatch, { isOpen: true }),
    handleCloseBottomSheet: () => update(dispatch, { isOpen: false }),
    handleSelectSize: (size: SelectedSize) => selectSize(dispatch, size),
    handleSelectSizeForStockAlert: (size: SelectedSize) => selectSize(dispatchStockAlert, size),
    /** Once it is in the cart: only its size goes, since the shopper may have opened something else by then. */
    resetProduct: () => update(dispatch, NO_SIZE),
  };
}

export function useProductStoreSelectSize(key: ProductStoreKey) {
  const dispatch = useProductState(selectorProductDispatch(key));
  return (size: SelectedSize) => selectSize(dispatch, size);
}

const resetProductStore = (key: ProductStoreKey) => update(productStore.getState()[key].dispatch, createProduct());

/** Gives a function that returns a slice to its start, before the screen of another product opens. */
export const useResetProductStore = () => resetProductStore;

export function useProductOverlayDispatch(key: ProductStoreKey) {
  const dispatch = useProductState(selectorProductDispatch(key));
  return {
    show: () => update(dispatch, { showOverlay: true }),
    hide: () => update(dispatch, { showOverlay: false }),
  };
}

type CustomizationField = keyof ProductCustomization;

export function useCustomizationDispatch(key: ProductStoreKey) {
  const dispatch = useProductState(selectorProductDispatch(key));
  const setMany = (fields: readonly { key: CustomizationField; value: string | null }[]) => {
    const changes = Object.fromEntries(fields.map((field) => [field.key, field.value]));
    update(dispatch, { customization: { ...productStore.getState()[key].customization, ...changes } });
  };
  return {
    set: (field: CustomizationField, value: string | null) => setMany([{ key: field, value }]),
    setMany,
    reset: () => update(dispatch, { customization: NO_CUSTOMIZATION }),
  };
}
