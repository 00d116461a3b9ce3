import { MapView } from './MapView';
import { Marker } from './Marker';

const KitMap = { View: MapView, Marker };

export { KitMap as Map };
