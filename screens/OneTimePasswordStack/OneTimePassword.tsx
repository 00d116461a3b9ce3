import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OneTimePasswordParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<OneTimePasswordParamList>();

export const OneTimePassword = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.ONE_TIME_PASSWORD_DETAIL}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_DETAIL} component={PlainScreen} />
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_FORM} component={PlainScreen} />
    <Stack.Screen name={Routes.ONE_TIME_PASSWORD_EXCEEDED} component={PlainScreen} />
  </Stack.Navigator>
);
