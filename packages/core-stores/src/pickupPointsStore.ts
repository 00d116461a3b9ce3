import { createStore, type Slice } from './createStore';

/** A part of the map, in degrees. */
export interface MapRegion {
  lat: number;
  lon: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

type Coordinates = Pick<MapRegion, 'lat' | 'lon'>;

export interface PickupPointsLocation extends MapRegion {
  viewport: { bottomLeft: Coordinates; topRight: Coordinates };
}

export interface SelectedPickupPoint {
  id: string;
  pickupPointCarrierId: string;
}

export interface PickupPointsState {
  /** Codes of the networks whose points are on the map. */
  carriers: string[];
  pickupPoint: SelectedPickupPoint | null;
  location: PickupPointsLocation | null;
  /** Whether the phone may tell its position. */
  permission: string | null;
  /** Where the list sheet rests: low or high. */
  bottomSheetIndex: 0 | 1;
  isLoading: boolean;
  selectCarriers: (carriers: string[]) => void;
  selectPickupPoint: (point: SelectedPickupPoint) => void;
  unselectPickupPoint: () => void;
  setBottomSheetIndex: (index: 0 | 1) => void;
  setPermission: (permission: string) => void;
  /** Sets the flag to what is given. */
  toggleIsLoading: (isLoading: boolean) => void;
  /** Takes the region that the map shows. Until the permission is settled, the map moves by itself. */
  updateLocation: (region: MapRegion | null) => void;
}

export const calculateMapViewport = ({ lat, lon, latitudeDelta, longitudeDelta }: MapRegion) => ({
  viewport: {
    bottomLeft: { lat: lat - latitudeDelta / 2, lon: lon - longitudeDelta / 2 },
    topRight: { lat: lat + latitudeDelta / 2, lon: lon + longitudeDelta / 2 },
  },
});

const REGION = ['lat', 'lon', 'latitudeDelta', 'longitudeDelta'] as const;

const isSameRegion = (a: MapRegion | null, b: MapRegion | null) =>
  a === b || (a !== null && b !== null && REGION.every((part) => a[part] === b[part]));

export const pickupPointsSlice: Slice<PickupPointsState> = (set) => ({
  carriers: [],
  pickupPoint: null,
  location: null,
  permission: null,
  bottomSheetIndex: 0,
  isLoading: false,
  selectCarriers: (carriers) =>
    set((state) => {
      state.pickupPoint = null;
      state.carriers = carriers;
    }),
  selectPickupPoint: (point) =>
    set((state) => {
      state.pickupPoint = point;
      state.bottomSheetIndex = 1;
    }),
  unselectPickupPoint: () =>
    set((state) => {
      if (!state.pickupPoint) return;
      state.pickupPoint = null;
      state.bottomSheetIndex = 0;
    }),
  setBottomSheetIndex: (index) =>
    set((state) => {
      state.bottomSheetIndex = index;
    }),
  setPermission: (permission) =>
    set((state) => {
      state.permission = permission;
    }),
  toggleIsLoading: (isLoading) =>
    set((state) => {
      state.isLoading = isLoading;
    }),
  updateLocation: (region) =>
    set((state) => {
      if (state.permission === null) return;
      const { location } = state;
      if (isSameRegion(region, location)) {
        state.isLoading = false;
        return;
      }
      // Points are asked for around the centre: zooming alone brings no answer that would end the loading.
      state.isLoading = region?.lat !== location?.lat || region?.lon !== location?.lon;
      state.location = region && {
        lat: region.lat,
        lon: region.lon,
        latitudeDelta: region.latitudeDelta,
        longitudeDelta: region.longitudeDelta,
        ...calculateMapViewport(region),
      };
    }),
});

export const usePickupPointsStore = createStore(pickupPointsSlice);
