import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PersonalPickupsParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { startAfresh } from 'screens/startAfresh';

import { PersonalPickupFinished } from './PersonalPickupFinished/PersonalPickupFinished';
import { PersonalPickupPicking } from './PersonalPickupPicking/PersonalPickupPicking';
import { PersonalPickupReady } from './PersonalPickupReady/PersonalPickupReady';
import { PersonalPickupsDetail } from './PersonalPickupsDetail/PersonalPickupsDetail';

const Stack = createNativeStackNavigator<PersonalPickupsParamList>();

export const PersonalPickups = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.PERSONAL_PICKUPS_DETAIL}
    screenOptions={{ headerShown: false, animation: 'slide_from_right', gestureEnabled: false }}
  >
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_DETAIL} getComponent={() => PersonalPickupsDetail} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_PICKING} getComponent={() => PersonalPickupPicking} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_READY} getComponent={() => PersonalPickupReady} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_FINISHED} getComponent={() => PersonalPickupFinished} />
  </Stack.Navigator>
);
