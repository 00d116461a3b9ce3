import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'core-hooks';
import type { CartOrderParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { TopNavigation } from 'core-ui';
import { useRef } from 'react';
import { startAfresh } from 'screens/startAfresh';

import { DeliveryAndPayment } from './DeliveryAndPayment/DeliveryAndPayment';
import { Footer } from './Footer/Footer';
import { ClosePayments, LeavePayments } from './Payments/ClosePayments';
import { Payments } from './Payments/Payments';
import { PaypalCheckout } from './PaypalCheckout/PaypalCheckout';
import { ShippingInformation } from './ShippingInformation/ShippingInformation';
import { type ShippingForm, ShippingFormContext } from './ShippingInformation/shippingForm';
import { Summary } from './Summary/Summary';
import { ThankYou } from './ThankYou/ThankYou';

const Stack = createNativeStackNavigator<CartOrderParamList>();

function PaymentsHeader() {
  const { t } = useTranslation();
  return (
    <TopNavigation
      title={t('general.payment')}
      divider
      accessoryLeft={<LeavePayments />}
      accessoryRight={<ClosePayments />}
    />
  );
}

/** The checkout: its steps, with the one footer that leads through them. */
export function Order() {
  const shippingForm: ShippingForm = useRef(null);
  return (
    <ShippingFormContext.Provider value={shippingForm}>
      <Stack.Navigator
        screenLayout={startAfresh}
        initialRouteName={Routes.CART_ORDER_DELIVERY_AND_PAYMENT}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name={Routes.CART_ORDER_DELIVERY_AND_PAYMENT} getComponent={() => DeliveryAndPayment} />
        <Stack.Screen name={Routes.CART_ORDER_SHIPPING_INFORMATION} getComponent={() => ShippingInformation} />
        <Stack.Screen name={Routes.CART_ORDER_SUMMARY} getComponent={() => Summary} />
        <Stack.Screen
          name={Routes.CART_ORDER_PAYMENTS}
          getComponent={() => Payments}
          options={{ headerShown: true, header: () => <PaymentsHeader /> }}
        />
        <Stack.Screen name={Routes.CART_ORDER_THANK_YOU} getComponent={() => ThankYou} />
        <Stack.Screen name={Routes.CART_ORDER_PAYPAL_CHECKOUT} getComponent={() => PaypalCheckout} />
      </Stack.Navigator>
      <Footer />
    </ShippingFormContext.Provider>
  );
}
