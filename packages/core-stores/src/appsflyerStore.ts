import { isObject } from 'core-utils';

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
}

const CAMPAIGN: (keyof AttributionParams)[] = [
  'pid',
  'campaign',
  'deep_link_sub1',
  'deep_link_sub2',
  'deep_link_sub3',
  'deep_link_sub9',
  'deep_link_sub10',
];

/**
 * The service also hands over a link's whole address and each part of it, which can be the key of an order or of a new
 * password. Those stay out of the phone's files.
 */
const pickCampaign = (data: unknown): AttributionParams | null =>
  isObject(data) ? Object.fromEntries(CAMPAIGN.filter((name) => name in data).map((name) => [name, data[name]])) : null;

export interface AppsflyerState {
  params: AttributionParams | null;
  /** The affiliate click id of the latest link that had one. */
  cjEventServer: string | null;
  /** Counts the affiliate cookies written: the next one gets the version after it. */
  version: number;
  setParams: (data: Record<string, unknown> | null | undefined) => void;
  setCJEventServer: (id: string) => void;
  incrementVersion: () => void;
}

export const appsflyerSlice: Slice<AppsflyerState> = (set) => ({
  params: null,
  cjEventServer: null,
  version: 0,
  setParams: (data) =>
    set((state) => {
      state.params = pickCampaign(data);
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
  version: 2,
  migrate: (stored) => {
    const state = stored as AppsflyerState;
    return { ...state, params: pickCampaign(state.params) };
  },
  examples: { params: {}, cjEventServer: '' },
});
