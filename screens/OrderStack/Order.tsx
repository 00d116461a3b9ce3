import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CartOrderParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';

const Stack = createNativeStackNavigator<CartOrderParamList>();

export const Order = () => (
  <Stack.Navigator initialRouteName={Routes.CART_ORDER_DELIVERY_AND_PAYMENT} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Routes.CART_ORDER_DELIVERY_AND_PAYMENT} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_ORDER_SHIPPING_INFORMATION} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_ORDER_SUMMARY} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_ORDER_PAYMENTS} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_ORDER_THANK_YOU} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_ORDER_PAYPAL_CHECKOUT} component={PlainScreen} />
  </Stack.Navigator>
);
