import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { WishlistParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { useUserStore } from 'core-stores';
import { OutfitDetail } from 'screens/OutfitDetail/OutfitDetail';
import { productRoute } from 'screens/ProductDetail/productRoute';
import { startAfresh } from 'screens/startAfresh';
import { PUSH } from 'screens/transitions';

import { Wishlist } from './Wishlist/Wishlist';
import { WishlistListDetail } from './WishlistListDetail/WishlistListDetail';

const Stack = createNativeStackNavigator<WishlistParamList>();

export const WishlistStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.WISHLIST_LIST}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.WISHLIST_LIST} getComponent={() => Wishlist} />
    <Stack.Screen
      name={Routes.WISHLIST_LIST_DETAIL}
      getComponent={() => WishlistListDetail}
      options={PUSH}
      // An open list closes when its owner signs out: the shop shows it to everybody who asks for it.
      navigationKey={String(useUserStore.use.endedSessions())}
    />
    <Stack.Screen
      name={Routes.WISHLIST_LIST_PRODUCT_DETAIL}
      {...productRoute}
      initialParams={{ stack: 'WishlistList' }}
    />
    <Stack.Screen
      name={Routes.WISHLIST_OUTFIT_DETAIL}
      getComponent={() => OutfitDetail}
      options={PUSH}
      initialParams={{ stack: 'WishlistList' }}
    />
  </Stack.Navigator>
);
