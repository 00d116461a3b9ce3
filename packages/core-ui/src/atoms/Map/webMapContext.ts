import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

export const WebMapContext = createContext<LeafletMap | null>(null);
