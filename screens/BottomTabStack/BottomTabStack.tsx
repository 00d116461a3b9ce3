import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import type { BottomTabParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { AfterFirstScreen, FABPersonalPickup } from 'core-ui';
import { Platform } from 'react-native';
import { CartStack } from 'screens/CartStack/CartStack';
import { HomeStack } from 'screens/HomeStack/HomeStack';
import { ProfileStack } from 'screens/ProfileStack/ProfileStack';
import { ShoppingStack } from 'screens/ShoppingStack/ShoppingStack';
import { startAfresh } from 'screens/startAfresh';
import { WishlistStack } from 'screens/WishlistStack/WishlistStack';

import { BottomTab } from './BottomTab';

const Tabs = createBottomTabNavigator<BottomTabParamList>();

/**
 * The phone's back button leads through the home page out of the app, and from tabs that were opened on top of others
 * back to those. Browsers go back through every page that was shown.
 */
function useBackBehavior() {
  const { key } = useRoute();
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  if (Platform.OS === 'web') return 'fullHistory';
  return isFirst ? 'firstRoute' : 'history';
}

export function BottomTabStack() {
  const backBehavior = useBackBehavior();
  return (
    <>
      <Tabs.Navigator
        screenLayout={startAfresh}
        initialRouteName={Routes.HOME}
        backBehavior={backBehavior}
        // A tab that is left right after it was opened would freeze in front, with its content over the next one's.
        screenOptions={{ headerShown: false, lazy: true, freezeOnBlur: false }}
        tabBar={(props) => (
          <AfterFirstScreen>
            <BottomTab {...props} />
          </AfterFirstScreen>
        )}
      >
        <Tabs.Screen name={Routes.HOME} component={HomeStack} />
        <Tabs.Screen name={Routes.SHOPPING} getComponent={() => ShoppingStack} />
        <Tabs.Screen name={Routes.WISHLIST} getComponent={() => WishlistStack} />
        <Tabs.Screen name={Routes.MY_CART} getComponent={() => CartStack} />
        <Tabs.Screen name={Routes.PROFILE} getComponent={() => ProfileStack} />
      </Tabs.Navigator>
      <AfterFirstScreen>
        <FABPersonalPickup />
      </AfterFirstScreen>
    </>
  );
}
