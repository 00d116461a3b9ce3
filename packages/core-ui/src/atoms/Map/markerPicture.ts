import { pickupPointMarkers, pickupPointMarkers1x } from 'core-resources';
import { Device } from 'core-theme';

export const isCoarse = Device.pixelRatio <= 2;

const pictures = isCoarse ? pickupPointMarkers1x : pickupPointMarkers;

/** An unknown network has none: the marker then looks like any other map's. */
export const getMarkerPicture = (iconName: string | null | undefined) => (iconName ? pictures[iconName] : undefined);
