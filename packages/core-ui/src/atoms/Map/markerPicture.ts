import { pickupPointMarkers, pickupPointMarkers1x } from 'core-resources';
import { Device } from 'core-theme';

const isCoarse = Device.pixelRatio <= 2;

/** Of all pictures, in points. */
export const PIN = isCoarse ? { width: 74, height: 84 } : { width: 66, height: 66 };

const pictures = isCoarse ? pickupPointMarkers1x : pickupPointMarkers;

/** An unknown network has none: the marker then looks like any other map's. */
export const getMarkerPicture = (iconName: string | null | undefined) => (iconName ? pictures[iconName] : undefined);
