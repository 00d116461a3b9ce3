import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CartOrderParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { startAfresh } from 'screens/startAfresh';

import { DeliveryAndPayment } from './DeliveryAndPayment/DeliveryAndPayment';
import { Payments } from './Payments/Payments';
import { PaypalCheckout } from './PaypalCheckout/PaypalCheckout';
import { ShippingInformation } from './ShippingInformation/ShippingInformation';
import { Summary } from './Summary/Summary';
import { ThankYou } from './ThankYou/ThankYou';

const Stack = createNativeStackNavigator<CartOrderParamList>();

export const Order = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.CART_ORDER_DELIVERY_AND_PAYMENT}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={Routes.CART_ORDER_DELIVERY_AND_PAYMENT} getComponent={() => DeliveryAndPayment} />
    <Stack.Screen name={Routes.CART_ORDER_SHIPPING_INFORMATION} getComponent={() => ShippingInformation} />
    <Stack.Screen name={Routes.CART_ORDER_SUMMARY} getComponent={() => Summary} />
    <Stack.Screen name={Routes.CART_ORDER_PAYMENTS} getComponent={() => Payments} />
    <Stack.Screen name={Routes.CART_ORDER_THANK_YOU} getComponent={() => ThankYou} />
    <Stack.Screen name={Routes.CART_ORDER_PAYPAL_CHECKOUT} getComponent={() => PaypalCheckout} />
  </Stack.Navigator>
);
