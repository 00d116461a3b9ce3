import { useLatest } from 'core-hooks';
import { Device } from 'core-theme';
import { memo } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { Marker as PlatformMarker } from 'react-native-maps';

import { Center } from '../Center';
import { WaveCircle } from '../WaveCircle';
import type { MarkerProps } from './Map.types';
import { getMarkerPicture, PIN } from './markerPicture';

/** iPhones don't load a marker's `image`, but draw what is in the marker. */
const ApplePicture = ({ source, isActive }: { source: ImageSourcePropType; isActive?: boolean }) => (
  <Center w={PIN.width} h={PIN.height} collapsable={false}>
    {isActive && (
      <Center absolute inset={0}>
        <WaveCircle />
      </Center>
    )}
    <Image source={source} />
  </Center>
);

/** Redrawing a marker makes it flicker, so only a change of its place or its picture does. */
const Pin = memo(
  ({ iconName, isActive, ...props }: MarkerProps) => {
    const picture = getMarkerPicture(iconName);
    const isDrawn = Device.isApple && picture !== undefined;
    return (
      <PlatformMarker
        image={isDrawn ? undefined : picture}
        // Apple's own maps put the middle of it on the place, all others the tip of the pin.
        centerOffset={isDrawn ? { x: 0, y: -PIN.height / 2 } : undefined}
        stopPropagation
        style={{ zIndex: 1 }}
        {...props}
      >
        {isDrawn && <ApplePicture source={picture} isActive={isActive} />}
      </PlatformMarker>
    );
  },
  (last, next) =>
    last.coordinate.latitude === next.coordinate.latitude &&
    last.coordinate.longitude === next.coordinate.longitude &&
    last.id === next.id &&
    last.iconName === next.iconName &&
    last.isActive === next.isActive,
);

export const Marker = ({ onPress, ...props }: MarkerProps) => <Pin {...props} onPress={useLatest(onPress)} />;
