import { Device } from 'core-theme';
import { Marker as PlatformMarker } from 'react-native-maps';

import { useLatest } from '../../useLatest';
import { Box } from '../Box';
import { Center } from '../Center';
import { WaveCircle } from '../WaveCircle';
import type { MarkerProps } from './Map.types';
import { getMarkerPicture, isCoarse } from './markerPicture';

const Wave = () => (
  <Box absolute zIndex={-1} top="s0" bottom="s0" left="s0" right="s0" h={isCoarse ? 84 : 66} w={isCoarse ? 74 : 66}>
    <Center wide tall>
      <WaveCircle />
    </Center>
  </Box>
);

/** Redrawing a marker makes it flicker, so one that changed in nothing but its press handler stays as it is. */
export function Marker({ iconName, isActive = false, coordinate, onPress, ...props }: MarkerProps) {
  const { latitude, longitude } = coordinate;
  const press = useLatest(onPress);
  return (
    <PlatformMarker
      image={getMarkerPicture(iconName)}
      stopPropagation
      style={{ zIndex: 1 }}
      {...props}
      coordinate={{ latitude, longitude }}
      onPress={press}
    >
      {Device.isApple && isActive && <Wave />}
    </PlatformMarker>
  );
}
