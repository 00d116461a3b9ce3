import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProfileParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';

import { OrdersStack } from './OrdersStack';

const Stack = createNativeStackNavigator<ProfileParamList>();

export const ProfileStack = () => (
  <Stack.Navigator initialRouteName={Routes.ACCOUNT} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.ACCOUNT} component={PlainScreen} />
    <Stack.Screen name={Routes.ORDERS} component={OrdersStack} />
    <Stack.Screen name={Routes.CLUB} component={PlainScreen} />
  </Stack.Navigator>
);
