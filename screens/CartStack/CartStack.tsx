import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CartParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<CartParamList>();

export const CartStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.MY_CART_DETAIL}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.MY_CART_DETAIL} component={PlainScreen} />
    <Stack.Screen name={Routes.CART_PRODUCT_DETAIL} component={PlainScreen} initialParams={{ stack: 'Cart' }} />
    <Stack.Screen name={Routes.CART_OUTFIT_DETAIL} component={PlainScreen} initialParams={{ stack: 'Cart' }} />
  </Stack.Navigator>
);
