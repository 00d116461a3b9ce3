import type { DeeplinkRedirectDataFragment, OrderWay } from 'core-api';
import type { StackName } from 'core-routes';
import type { Draft } from 'immer';

import { createStore } from './createStore';

/** Filters that have screens and switches of their own. */
export const STATIC_FILTERS_KEYS = { manufacturer: 'manufacturer', size: 'size' } as const;
const PRICE = 'price';

/** A price bound carries its name ("min_price", "max_price"), a size its name and type. */
export interface FilterValue {
  value: string;
  name?: string;
  type?: string;
}

export interface FilterEntry {
  type: string;
  values: FilterValue[];
}

/** By filter key. An entry has at least one value. */
export type FiltersMap = Map<string, FilterEntry>;

export interface SortOrder {
  orderBy: string | null;
  orderWay: OrderWay | null;
}

interface Filters {
  filtersMap: FiltersMap;
  sortBy: SortOrder | null;
  isMyBrandsActive: boolean;
  isMySizesActive: boolean;
  /** What the switches of saved brands and sizes stand for. */
  savedValues: FiltersMap;
  /** What they have put in themselves, so that they take out just that. */
  addedValues: FiltersMap;
  /** The listing that a link has brought these filters for, until it shows. */
  awaitedBy: string | null;
}

/** Changes one stack's filters. Handed to the operations below. */
export type FiltersDispatch = (change: (filters: Draft<Filters>) => void) => void;
export type FiltersSlice = Filters & { dispatch: FiltersDispatch };

const FILTER_STACKS = ['Home', 'HomeSearch', 'Shopping', 'ShoppingSearch', 'Outfits'] as const satisfies StackName[];
export type FiltersStackName = (typeof FILTER_STACKS)[number];
type FiltersState = Record<FiltersStackName, FiltersSlice>;

/** Screens and links carry the name of any tab stack, or none. Listings of those without filters use the Home stack's. */
export const toFiltersStack = (stack: unknown): FiltersStackName =>
  FILTER_STACKS.find((name) => name === stack) ?? 'Home';

const createFilters = (): Filters => ({
  filtersMap: new Map(),
  sortBy: null,
  isMyBrandsActive: false,
  isMySizesActive: false,
  savedValues: new Map(),
  addedValues: new Map(),
  awaitedBy: null,
});

/** The filters and the sort order of the listing open in each tab stack. */
export const useFiltersStore = createStore<FiltersState>((set) => {
  const createSlice = (stack: FiltersStackName): FiltersSlice => ({
    ...createFilters(),
    dispatch: (change) => set((state) => change(state[stack])),
  });
  return Object.fromEntries(FILTER_STACKS.map((stack) => [stack, createSlice(stack)])) as FiltersState;
});

export const selectorFiltersMap = (stack: FiltersStackName) => (state: FiltersState) => state[stack].filtersMap;
export const selectorFiltersSortBy = (stack: FiltersStackName) => (state: FiltersState) => state[stack].sortBy;
export const selectorFiltersDispatch = (stack: FiltersStackName) => (state: FiltersState) => state[stack].dispatch;
export const selectorIsMyBrandsActive = (stack: FiltersStackName) => (state: FiltersState) =>
  state[stack].isMyBrandsActive;
export const selectorIsMySizesActive = (stack: FiltersStackName) => (state: FiltersState) =>
  state[stack].isMySizesActive;

const isSame = (a: FilterValue) => (b: FilterValue) => a.value === b.value && a.name === b.name && a.type === b.type;

/** A price has one lower and one upper bound; of anything else there may be many, each once. */
const replaces = (filterKey: string, value: FilterValue) =>
  filterKey === PRICE ? (known: FilterValue) => known.name === value.name : isSame(value);

function addValues({ filtersMap }: Filters, filterKey: string, filters: readonly FilterValue[]) {
  const values = [...(filtersMap.get(filterKey)?.values ?? [])];
  for (const filter of filters) {
    const place = values.findIndex(replaces(filterKey, filter));
    values.splice(place < 0 ? values.length : place, 1, filter);
  }
  if (values.length > 0) filtersMap.set(filterKey, { type: filterKey, values });
}

type SwitchFlag = 'isMyBrandsActive' | 'isMySizesActive';
const SWITCHES: Partial<Record<string, SwitchFlag>> = {
  [STATIC_FILTERS_KEYS.manufacturer]: 'isMyBrandsActive',
  [STATIC_FILTERS_KEYS.size]: 'isMySizesActive',
};

/** A switch is off once none of its values is left, whoever has put them in. */
function removeValues(slice: Filters, filterKey: string, isRemoved: (value: FilterValue) => boolean) {
  const { filtersMap, savedValues, addedValues } = slice;
  const values = filtersMap.get(filterKey)?.values ?? [];
  const rest = values.filter((value) => !isRemoved(value));
  if (rest.length === values.length) return;
  if (rest.length === 0) filtersMap.delete(filterKey);
  else filtersMap.set(filterKey, { type: filterKey, values: rest });

  const flag = SWITCHES[filterKey];
  const saved = savedValues.get(filterKey)?.values ?? [];
  if (!flag || rest.some((value) => saved.some(isSame(value)))) return;
  slice[flag] = false;
  savedValues.delete(filterKey);
  addedValues.delete(filterKey);
}

interface AddedFilters {
  filterKey: string;
  filters: readonly FilterValue[];
}

export const addFilters = (dispatch: FiltersDispatch, { filterKey, filters }: AddedFilters) =>
  dispatch((slice) => addValues(slice, filterKey, filters));

export const addFilter = (
  dispatch: FiltersDispatch,
  { filterKey, filter }: { filterKey: string; filter: FilterValue },
) => addFilters(dispatch, { filterKey, filters: [filter] });

/**
 * A size with its name and type leaves those of other systems alone: US 9 is not UK 9. What is missing on either side
 * fits everything, since links bring some sizes by their value alone.
 */
export function isSameChoice(wanted: string | FilterValue) {
  const { value, name, type }: FilterValue = typeof wanted === 'string' ? { value: wanted } : wanted;
  return (known: FilterValue) =>
    known.value === value &&
    (!name || !known.name || known.name === name) &&
    (!type || !known.type || known.type === type);
}

export const removeFilters = (
  dispatch: FiltersDispatch,
  { filterKey, filterValues }: { filterKey: string; filterValues: readonly (string | FilterValue)[] },
) =>
  dispatch((slice) =>
    removeValues(slice, filterKey, (known) => filterValues.some((value) => isSameChoice(value)(known))),
  );

export const removeFilter = (
  dispatch: FiltersDispatch,
  { filterKey, filterValue }: { filterKey: string; filterValue: string | FilterValue },
) => removeFilters(dispatch, { filterKey, filterValues: [filterValue] });

export const removePriceFilter = (dispatch: FiltersDispatch) =>
  dispatch(({ filtersMap }) => {
    filtersMap.delete(PRICE);
  });

/** Leaves the stack as at the start, also without sort order, for the next listing that opens in it. */
export const removeAllFilters = (dispatch: FiltersDispatch) =>
  dispatch((slice) => {
    Object.assign(slice, createFilters());
  });

interface SortBy {
  orderBy?: string | null;
  orderWay?: string | null;
}

const isOrderWay = (text: unknown): text is OrderWay => text === 'ASC' || text === 'DESC';

export const addSortBy = (dispatch: FiltersDispatch, { sortBy: { orderBy, orderWay } }: { sortBy: SortBy }) =>
  dispatch((slice) => {
    slice.sortBy = { orderBy: orderBy ?? null, orderWay: isOrderWay(orderWay) ? orderWay : null };
  });

export const removeSortBy = (dispatch: FiltersDispatch) =>
  dispatch((slice) => {
    slice.sortBy = null;
  });

/** The listing filters by the saved values, too, beside what was ticked by hand. */
const switchOn =
  (flag: SwitchFlag) =>
  (dispatch: FiltersDispatch, { filterKey, filters }: AddedFilters) =>
    dispatch((slice) => {
      const former = slice.addedValues.get(filterKey)?.values ?? [];
      removeValues(slice, filterKey, (value) => former.some(isSame(value)));
      const ticked = slice.filtersMap.get(filterKey)?.values ?? [];
      const values = filters.filter((filter) => !ticked.some(isSame(filter)));
      slice.savedValues.set(filterKey, { type: filterKey, values: [...filters] });
      slice.addedValues.set(filterKey, { type: filterKey, values });
      addValues(slice, filterKey, values);
      slice[flag] = true;
    });

/** What the user has ticked by hand since stays. */
const switchOff = (flag: SwitchFlag, filterKey: string) => (dispatch: FiltersDispatch) =>
  dispatch((slice) => {
    slice[flag] = false;
    const added = slice.addedValues.get(filterKey)?.values ?? [];
    removeValues(slice, filterKey, (value) => added.some(isSame(value)));
    slice.savedValues.delete(filterKey);
    slice.addedValues.delete(filterKey);
  });

export const setMyBrandsActive = switchOn('isMyBrandsActive');
export const setMyBrandsNotActive = switchOff('isMyBrandsActive', STATIC_FILTERS_KEYS.manufacturer);
export const setMySizesActive = switchOn('isMySizesActive');
export const setMySizesNotActive = switchOff('isMySizesActive', STATIC_FILTERS_KEYS.size);

type LinkFilters = DeeplinkRedirectDataFragment['filters'];
type LinkValue = NonNullable<NonNullable<NonNullable<LinkFilters>[number]>['values']>[number];

/** Values ticked by hand carry a name and a type only where they need them, and the same value must look the same. */
function toFilterValue(filterKey: string, link: LinkValue): FilterValue[] {
  const { value, name, type } = link ?? {};
  if (!value) return [];
  if (filterKey === PRICE) return [{ name: name ?? undefined, value }];
  if (filterKey === STATIC_FILTERS_KEYS.size) return [{ name: name ?? undefined, type: type ?? undefined, value }];
  return [{ value }];
}

/** The listing behind a link opens with the link's filters alone. */
export const addDeepLinkFilters = (
  dispatch: FiltersDispatch,
  { selectedFilters }: { selectedFilters: LinkFilters | undefined },
) =>
  dispatch((slice) => {
    Object.assign(slice, createFilters());
    for (const { name, values } of selectedFilters ?? []) {
      if (!name) continue;
      addValues(
        slice,
        name,
        (values ?? []).flatMap((value) => toFilterValue(name, value)),
      );
    }
  });

/** What a listing shows, as its parameters name it. */
export interface ListingSubject {
  categoryId?: unknown;
  brandId?: unknown;
  query?: unknown;
}

const nameListing = ({ categoryId, brandId, query }: ListingSubject) => JSON.stringify([categoryId, brandId, query]);

/**
 * A link writes its filters before its listing shows, and that may end others of the stack, which take their filters
 * with them. These stay.
 */
export const keepFiltersFor = (dispatch: FiltersDispatch, listing: ListingSubject) =>
  dispatch((slice) => {
    slice.awaitedBy = nameListing(listing);
  });

/** For a listing that shows: from now on the filters end with any listing of the stack. */
export const claimFilters = (dispatch: FiltersDispatch) =>
  dispatch((slice) => {
    slice.awaitedBy = null;
  });

/** For a listing that ends. */
export const leaveFilters = (dispatch: FiltersDispatch, listing: ListingSubject) =>
  dispatch((slice) => {
    if (slice.awaitedBy === null || slice.awaitedBy === nameListing(listing)) Object.assign(slice, createFilters());
  });
