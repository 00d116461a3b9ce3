import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MyAddressesParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';

const Stack = createNativeStackNavigator<MyAddressesParamList>();

export const MyAddresses = () => (
  <Stack.Navigator initialRouteName={Routes.MY_ADDRESSES_DETAIL} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.MY_ADDRESSES_DETAIL} component={PlainScreen} />
    <Stack.Screen name={Routes.MY_ADDRESSES_EDIT} component={PlainScreen} />
  </Stack.Navigator>
);
