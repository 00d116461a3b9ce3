import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OneTimePasswordParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { startAfresh } from 'screens/startAfresh';

import { OTPDetail } from './OTPDetail';
import { OTPExceeded } from './OTPExceeded';
import { OTPForm } from './OTPForm';

const Stack = createNativeStackNavigator<OneTimePasswordParamList>();

/** Confirms a phone number by a code. */
export const OneTimePassword = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.ONE_TIME_PASSWORD_DETAIL}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_DETAIL} getComponent={() => OTPDetail} />
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_FORM} getComponent={() => OTPForm} />
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_EXCEEDED} getComponent={() => OTPExceeded} />
  </Stack.Navigator>
);
