import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { WishlistParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<WishlistParamList>();

export const WishlistStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.WISHLIST_LIST}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.WISHLIST_LIST} component={PlainScreen} />
    <Stack.Screen name={Routes.WISHLIST_LIST_DETAIL} component={PlainScreen} />
    <Stack.Screen
      name={Routes.WISHLIST_LIST_PRODUCT_DETAIL}
      component={PlainScreen}
      initialParams={{ stack: 'WishlistList' }}
    />
    <Stack.Screen
      name={Routes.WISHLIST_OUTFIT_DETAIL}
      component={PlainScreen}
      initialParams={{ stack: 'WishlistList' }}
    />
  </Stack.Navigator>
);
