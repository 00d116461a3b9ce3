import { createStandIn } from '../standIn';
import type { CrashSdk, RoutingInstrumentation } from './crashSdk.types';

const navigation = createStandIn('crash', { registerNavigationContainer: () => {} });

export const routingInstrumentation: RoutingInstrumentation = {
  name: 'ReactNavigation',
  registerNavigationContainer: () => navigation.registerNavigationContainer(),
};

export const crashSdk = createStandIn<CrashSdk>('crash', {
  start: () => {},
  captureException: () => {},
  captureMessage: () => {},
  addBreadcrumb: () => {},
  setUser: () => {},
});
