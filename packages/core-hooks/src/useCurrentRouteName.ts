import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';

/** The screen shown inside the navigator that the calling screen hosts. */
export const useCurrentRouteName = () => getFocusedRouteNameFromRoute(useRoute());
