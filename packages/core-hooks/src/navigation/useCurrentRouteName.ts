import { getFocusedRouteNameFromRoute, useNavigationState, useRoute } from '@react-navigation/native';

/**
 * The screen shown inside the navigator that the calling screen hosts. Read from the state: the route itself stays the
 * same object while the shopper moves about inside it.
 */
export function useCurrentRouteName() {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => {
    const route = routes.find((candidate) => candidate.key === key);
    return route && getFocusedRouteNameFromRoute(route);
  });
}
