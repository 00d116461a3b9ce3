import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AuthParams, LoginParamList } from 'core-navigation';

/** A link opens the sign-in without any. */
export const useAuthParams = (): AuthParams => useRoute<RouteProp<LoginParamList, 'Auth'>>().params ?? {};
