import { createPersistedStore, type Slice } from './createStore';

/** What the attribution service tells about the install or the link that led here. */
export interface AttributionParams {
  /** The media source. */
  pid?: string | null;
  campaign?: string | null;
  deep_link_sub1?: string | null;
  deep_link_sub2?: string | null;
  deep_link_sub3?: string | null;
  deep_link_sub9?: string | null;
  /** The affiliate click id. */
  deep_link_sub10?: string | null;
  [other: string]: unknown;
}

export interface AppsflyerState {
  params: AttributionParams | null;
  /** The affiliate click id of the latest link that had one. */
  cjEventServer: string | null;
  /** Counts the affiliate cookies written: the next one gets the version after it. */
  version: number;
  setParams: (params: AttributionParams | null | undefined) => void;
  setCJEventServer: (id: string) => void;
  incrementVersion: () => void;
}

export const appsflyerSlice: Slice<AppsflyerState> = (set) => ({
  params: null,
  cjEventServer: null,
  version: 0,
  setParams: (params) =>
    set((state) => {
      state.params = params ?? null;
    }),
  setCJEventServer: (id) =>
    set((state) => {
      state.cjEventServer = id;
    }),
  incrementVersion: () =>
    set((state) => {
      state.version += 1;
    }),
});

export const useAppsflyerStore = createPersistedStore(appsflyerSlice, {
  name: '@appsflyer-store',
  version: 1,
  examples: { params: {}, cjEventServer: '' },
});
