import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MyAddressesParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { startAfresh } from 'screens/startAfresh';

import { MyAddressesDetail } from './MyAddressesDetail/MyAddressesDetail';
import { MyAddressesEdit } from './MyAddressesEdit/MyAddressesEdit';

const Stack = createNativeStackNavigator<MyAddressesParamList>();

export const MyAddresses = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.MY_ADDRESSES_DETAIL}
    screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
  >
    <Stack.Screen name={Routes.MY_ADDRESSES_DETAIL} getComponent={() => MyAddressesDetail} />
    <Stack.Screen name={Routes.MY_ADDRESSES_EDIT} getComponent={() => MyAddressesEdit} />
  </Stack.Navigator>
);
