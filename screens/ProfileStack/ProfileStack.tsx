/*
 * Sets up the native stack of the profile, which begins at the account screen. The native header
 * is off for all its screens, and startAfresh is the layout around each of them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProfileParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { startAfresh } from 'screens/startAfresh';

import { Club } from './Club/Club';
import { OrdersStack } from './OrdersStack';
import { Profile } from './Profile/Profile';

const Stack = createNativeStackNavigator<ProfileParamList>();

/**
 * A component given by getComponent is asked for when its screen is drawn.
 */
export const ProfileStack = () => (
  <Stack.Navigator screenLayout={startAfresh} initialRouteName={Routes.ACCOUNT} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.ACCOUNT} getComponent={() => Profile} />
    <Stack.Screen name={Routes.ORDERS} component={OrdersStack} />
    <Stack.Screen name={Routes.CLUB} getComponent={() => Club} />
  </Stack.Navigator>
);
