import { Device } from 'core-theme';
import { Box, Map as KitMap } from 'core-ui';
import { useSharedValue } from 'react-native-reanimated';

import { PickupPointsList } from './List/PickupPointsList';
import { Marker } from './Marker';
import { MyLocation } from './MyLocation';
import { SearchPickupPoints } from './Search/SearchPickupPoints';
import { useSearchPickupPoints } from './Search/useSearchPickupPoints';
import { MAP_VIEW_HEIGHT } from './sizes';
import { useCarriers } from './useCarriers';
import { useGeolocationPermissions } from './useGeolocationPermissions';
import { usePickupPoint } from './usePickupPoint';

/** Where a parcel can be picked up: on a map, and in a list over its lower part. */
export function PickupPoints() {
  const map = usePickupPoint();
  const { onSelectMarker, animateToRegion } = map;
  const { carrier, options } = useCarriers();
  const { currentPosition, status } = useGeolocationPermissions(animateToRegion);
  const search = useSearchPickupPoints();
  const sheetTop = useSharedValue(Device.window.height);
  return (
    <Box flex={1} bg="background">
      {/* Readers of the screen have the list, which does all that the map does. */}
      <Box
        wide
        h={MAP_VIEW_HEIGHT}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        accessibilityElementsHidden
      >
        <KitMap.View
          ref={map.mapRef}
          initialRegion={map.initialRegion}
          mapType="standard"
          onPanDrag={map.onDrag}
          onRegionChangeComplete={map.onRegionChangeComplete}
          showsUserLocation={status === 'granted'}
          userLocationUpdateInterval={10_000}
        >
          {map.markers.map((marker) => (
            <Marker
              key={marker.id}
              {...marker}
              carrier={carrier[marker.pickupPointCarrierId]}
              onSelectMarker={onSelectMarker}
            />
          ))}
        </KitMap.View>
      </Box>
      <MyLocation currentPosition={currentPosition} animateToRegion={animateToRegion} sheetTop={sheetTop} />
      {/* Android would lift the sheet with the keyboard. */}
      {(Device.isApple || !search.isSearchOpen) && (
        <PickupPointsList
          data={map.pickupPoints}
          error={map.error}
          refetch={map.refetch}
          isLoading={map.isLoading}
          options={options}
          carrier={carrier}
          onSelectMarker={onSelectMarker}
          onChange={map.toggleMap}
          sheetTop={sheetTop}
        />
      )}
      <SearchPickupPoints animateToRegion={animateToRegion} {...search} />
    </Box>
  );
}
