import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MyAddressesParamList } from 'core-navigation';
import { Routes } from 'core-routes';

import { MyAddressesDetail } from './MyAddressesDetail/MyAddressesDetail';
import { MyAddressesEdit } from './MyAddressesEdit/MyAddressesEdit';

const Stack = createNativeStackNavigator<MyAddressesParamList>();

export const MyAddresses = () => (
  <Stack.Navigator initialRouteName={Routes.MY_ADDRESSES_DETAIL} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.MY_ADDRESSES_DETAIL} getComponent={() => MyAddressesDetail} />
    <Stack.Screen name={Routes.MY_ADDRESSES_EDIT} getComponent={() => MyAddressesEdit} />
  </Stack.Navigator>
);
