import { useLatest } from 'core-hooks';
import { Device } from 'core-theme';
import { memo } from 'react';
import { Marker as PlatformMarker } from 'react-native-maps';

import { Box } from '../Box';
import { Center } from '../Center';
import { WaveCircle } from '../WaveCircle';
import type { MarkerProps } from './Map.types';
import { getMarkerPicture, isCoarse } from './markerPicture';

const Wave = () => (
  <Box absolute zIndex={-1} inset={0} h={isCoarse ? 84 : 66} w={isCoarse ? 74 : 66}>
    <Center wide tall>
      <WaveCircle />
    </Center>
  </Box>
);

/** Redrawing a marker makes it flicker, so only a change of its place or its picture does. */
const Pin = memo(
  ({ iconName, isActive, ...props }: MarkerProps) => (
    <PlatformMarker image={getMarkerPicture(iconName)} stopPropagation style={{ zIndex: 1 }} {...props}>
      {Device.isApple && isActive && <Wave />}
    </PlatformMarker>
  ),
  (last, next) =>
    last.coordinate.latitude === next.coordinate.latitude &&
    last.coordinate.longitude === next.coordinate.longitude &&
    last.id === next.id &&
    last.iconName === next.iconName &&
    last.isActive === next.isActive,
);

export const Marker = ({ onPress, ...props }: MarkerProps) => <Pin {...props} onPress={useLatest(onPress)} />;
