import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PersonalPickupsParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';

const Stack = createNativeStackNavigator<PersonalPickupsParamList>();

export const PersonalPickups = () => (
  <Stack.Navigator initialRouteName={Routes.PERSONAL_PICKUPS_DETAIL} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_DETAIL} component={PlainScreen} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_PICKING} component={PlainScreen} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_READY} component={PlainScreen} />
    <Stack.Screen name={Routes.PERSONAL_PICKUPS_FINISHED} component={PlainScreen} />
  </Stack.Navigator>
);
