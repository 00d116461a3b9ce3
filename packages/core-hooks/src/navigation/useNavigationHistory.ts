import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import { screeViewParams } from 'core-analytics';
import type { RootParamList } from 'core-navigation';
import { analyticsScreensMap, Datadog, Firebase, routingInstrumentation, Sentry } from 'core-services';
import { hideSecrets, quietly, replaceDeepLinkPlaceholders } from 'core-utils';
import { useCallback, useRef } from 'react';

/** The app's one navigation container, also for code outside of screens. */
export const navigationRefGlobal = createNavigationContainerRef<RootParamList>();

/** Replaces everything that is open; false when the navigation is not there yet. */
export function navigationReset(state: NavigationState | PartialState<NavigationState>) {
  if (!navigationRefGlobal.isReady()) return false;
  navigationRefGlobal.resetRoot(state);
  return true;
}

/** The screen type goes first: it belongs to the screen's own event and to all that follow. */
function reportScreen({ key, name, params }: Route<string>) {
  const screen = analyticsScreensMap[name];
  const safeParams = params ? hideSecrets<Record<string, unknown>>({ ...params }) : null;
  const screenUrl = replaceDeepLinkPlaceholders(screen?.screenUrl, safeParams ?? {});
  Firebase.Analytics.setDefaultEventParameters({ content_group: screen?.screenType ?? null });
  Firebase.Analytics.logEvent('screen_view', screeViewParams({ screenKey: key, screenName: name, screenUrl }));
  return { params: safeParams, route: name, screenUrl };
}

/** Tells analytics and the crash reporter about every new screen. For the app's navigation container. */
export function useNavigationHistory() {
  const previousName = useRef<string>(undefined);

  const onReady = useCallback(() => {
    quietly(() => routingInstrumentation.registerNavigationContainer(navigationRefGlobal));
    Datadog.trackViews(navigationRefGlobal);
    const route = navigationRefGlobal.getCurrentRoute();
    if (!route?.name || !route.key) return;
    previousName.current = route.name;
    reportScreen(route);
  }, []);

  const onStateChange = useCallback(() => {
    const route = navigationRefGlobal.getCurrentRoute();
    if (route?.name && route.name !== previousName.current) {
      const data = reportScreen(route);
      Sentry.addBreadcrumb({ category: 'navigation', level: 'info', message: `Navigated to ${route.name}`, data });
    }
    previousName.current = route?.name;
  }, []);

  return { navigationRef: navigationRefGlobal, onReady, onStateChange };
}
