import { createPersistedStore, type Slice } from './createStore';

export interface NetworkState {
  isConnected: boolean;
  /** The kind of connection, such as "wifi". */
  connectionType: string | null;
  setNetwork: (connectionType: string, isConnected: boolean) => void;
}

export const networkSlice: Slice<NetworkState> = (set) => ({
  isConnected: false,
  connectionType: null,
  setNetwork: (connectionType, isConnected) =>
    set((state) => {
      state.connectionType = connectionType;
      state.isConnected = isConnected;
    }),
});

export interface AppStateState {
  /** "active", "background" or "inactive", as the platform says it. */
  appState: string | null;
  setAppState: (appState: string) => void;
}

export const appStateSlice: Slice<AppStateState> = (set) => ({
  appState: null,
  setAppState: (appState) =>
    set((state) => {
      state.appState = appState;
    }),
});

export interface ThemeState {
  theme: 'light' | 'dark' | null;
  setTheme: (theme: 'light' | 'dark') => void;
}

export const themeSlice: Slice<ThemeState> = (set) => ({
  theme: null,
  setTheme: (theme) =>
    set((state) => {
      state.theme = theme;
    }),
});

export interface AppVersionState {
  /** The newest app version that was announced to the user, who then closed or followed the message. */
  latestMobileAppVersion: string | null;
  setLatestMobileAppVersion: (version: string) => void;
}

export const appVersionSlice: Slice<AppVersionState> = (set) => ({
  latestMobileAppVersion: null,
  setLatestMobileAppVersion: (version) =>
    set((state) => {
      state.latestMobileAppVersion = version;
    }),
});

export type DeviceState = NetworkState & AppStateState & ThemeState & AppVersionState;

export const useDeviceStore = createPersistedStore<DeviceState>(
  (set) => ({ ...networkSlice(set), ...appStateSlice(set), ...themeSlice(set), ...appVersionSlice(set) }),
  { name: '@device-store', version: 1, examples: { connectionType: '', appState: '', latestMobileAppVersion: '' } },
);
