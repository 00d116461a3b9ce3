import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CartParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { OutfitDetail } from 'screens/OutfitDetail/OutfitDetail';
import { productRoute } from 'screens/ProductDetail/productRoute';
import { startAfresh } from 'screens/startAfresh';
import { PUSH } from 'screens/transitions';

import { MyCart } from './MyCart/MyCart';

const Stack = createNativeStackNavigator<CartParamList>();

export const CartStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.MY_CART_DETAIL}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.MY_CART_DETAIL} getComponent={() => MyCart} />
    <Stack.Screen name={Routes.CART_PRODUCT_DETAIL} {...productRoute} initialParams={{ stack: 'Cart' }} />
    <Stack.Screen
      name={Routes.CART_OUTFIT_DETAIL}
      getComponent={() => OutfitDetail}
      options={PUSH}
      initialParams={{ stack: 'Cart' }}
    />
  </Stack.Navigator>
);
