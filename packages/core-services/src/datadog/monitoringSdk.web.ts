import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { createStandIn } from '../standIn';
import type { MonitoringSdk } from './monitoringSdk.types';

export const monitoringSdk = createStandIn<MonitoringSdk>('monitoring', {
  start: async () => {},
  setConsent: async () => {},
  setUser: async () => {},
});

const views = createStandIn('monitoring', { trackViews: () => {} });

export const trackViews = (_container: NavigationContainerRef<ParamListBase>) => views.trackViews();
