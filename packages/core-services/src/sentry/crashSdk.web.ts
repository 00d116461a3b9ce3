import { createStandIn } from '../standIn';
import type { CrashSdk, RoutingInstrumentation, WrapRoot } from './crashSdk.types';

const navigation = createStandIn('crash', { registerNavigationContainer: () => {} });

export const routingInstrumentation: RoutingInstrumentation = {
  name: 'ReactNavigation',
  registerNavigationContainer: () => navigation.registerNavigationContainer(),
};

export const wrapRoot: WrapRoot = (root) => root;

export const crashSdk = createStandIn<CrashSdk>('crash', {
  start: () => {},
  captureException: () => {},
  captureMessage: () => {},
  setContext: () => {},
  addBreadcrumb: () => {},
  setUser: () => {},
});
