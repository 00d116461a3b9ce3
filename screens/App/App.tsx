import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { BottomTabStack } from 'screens/BottomTabStack/BottomTabStack';
import { ChangeShop } from 'screens/ChangeShop/ChangeShop';
import { Filters } from 'screens/FiltersStack/Filters';
import { Introduction } from 'screens/Introduction/Introduction';
import { Login } from 'screens/LoginStack/Login';
import { MyAddresses } from 'screens/MyAddressesStack/MyAddresses';
import { NotFound } from 'screens/NotFound/NotFound';
import { NotificationsReminder } from 'screens/NotificationsReminder/NotificationsReminder';
import { OneTimePassword } from 'screens/OneTimePasswordStack/OneTimePassword';
import { Order } from 'screens/OrderStack/Order';
import { PersonalPickups } from 'screens/PersonalPickupsStack/PersonalPickups';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { type AppProps, Providers } from 'screens/Providers/Providers';
import { SaveMySizes } from 'screens/SaveMySizesStack/SaveMySizes';
import { startAfresh } from 'screens/startAfresh';
import { Web } from 'screens/Web/Web';

const Stack = createNativeStackNavigator<RootParamList>();

/**
 * Everything above the tabs. Before the introduction is seen, only the way through it exists. A screen that is named by
 * `getComponent` runs its code when it is first opened and not at the start.
 */
export const App = (props: AppProps) => (
  <Providers {...props}>
    {({ initialRouteName, introductionSeen, theme }) => {
      const contentStyle = { backgroundColor: theme.colors.background };
      return (
        <Stack.Navigator
          initialRouteName={initialRouteName as keyof RootParamList}
          screenOptions={{ headerShown: false, contentStyle }}
          screenLayout={startAfresh}
        >
          {introductionSeen ? (
            <>
              <Stack.Screen name={Routes.BOTTOM_TAB} component={BottomTabStack} />
              <Stack.Group screenOptions={{ animation: 'slide_from_right' }}>
                <Stack.Screen name={Routes.RELEASE_DETAIL} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASES} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASE_SELECT_SIZE} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASE_SHIPPING_ADDRESS} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASE_REGISTRATION_SUCCESS} component={PlainScreen} />
                <Stack.Screen name={Routes.FILTER} getComponent={() => Filters} />
                <Stack.Screen name={Routes.SAVE_MY_SIZES} getComponent={() => SaveMySizes} />
                <Stack.Screen name={Routes.THANK_YOU} component={PlainScreen} />
                <Stack.Screen name={Routes.STOCK_ALERT} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASE_REGISTRATION} component={PlainScreen} />
                <Stack.Screen name={Routes.CART_ORDER} getComponent={() => Order} />
                <Stack.Screen name={Routes.REVIEWS} component={PlainScreen} />
                <Stack.Screen name={Routes.SAVE_MY_BRANDS} component={PlainScreen} />
                <Stack.Screen name={Routes.CART_COUNTRY_SELECT} component={PlainScreen} />
              </Stack.Group>
              <Stack.Group screenOptions={{ animation: 'fade', gestureDirection: 'vertical', gestureEnabled: false }}>
                <Stack.Screen name={Routes.CART_ORDER_PICKUP_POINTS} component={PlainScreen} />
                <Stack.Screen name={Routes.NOT_FOUND} getComponent={() => NotFound} />
              </Stack.Group>
              <Stack.Group
                screenOptions={{ animation: 'slide_from_bottom', gestureDirection: 'vertical', gestureEnabled: false }}
              >
                <Stack.Screen name={Routes.PERSONAL_PICKUPS} getComponent={() => PersonalPickups} />
                <Stack.Screen name={Routes.MY_ADDRESSES} getComponent={() => MyAddresses} />
                <Stack.Screen name={Routes.NOTIFICATIONS_REMINDER} getComponent={() => NotificationsReminder} />
                <Stack.Screen name={Routes.BENEFITS} component={PlainScreen} />
                <Stack.Screen name={Routes.LOGIN} getComponent={() => Login} navigationKey="app-navigaiton-key" />
              </Stack.Group>
              <Stack.Group screenOptions={{ presentation: 'modal' }}>
                <Stack.Screen name={Routes.CHANGE_SHOP} getComponent={() => ChangeShop} />
                <Stack.Screen name={Routes.SIZE_GUIDE} component={PlainScreen} />
                <Stack.Screen name={Routes.CART_YOUR_ORDER} component={PlainScreen} />
              </Stack.Group>
              <Stack.Group screenOptions={{ presentation: 'transparentModal', contentStyle: undefined }}>
                <Stack.Screen name={Routes.ONE_TIME_PASSWORD} getComponent={() => OneTimePassword} />
                <Stack.Screen name={Routes.CHRISTMAS_SCRATCH_CARD} component={PlainScreen} />
                <Stack.Screen name={Routes.TIPS_FOR_GIFTS} component={PlainScreen} />
                <Stack.Screen name={Routes.WEB} getComponent={() => Web} />
                <Stack.Screen name={Routes.WEB_CART} component={PlainScreen} />
                <Stack.Screen name={Routes.RELEASES_GALLERY} component={PlainScreen} />
                <Stack.Screen name={Routes.GALLERY} component={PlainScreen} />
                <Stack.Screen name={Routes.OUTFIT_DETAIL_GALLERY} component={PlainScreen} />
              </Stack.Group>
            </>
          ) : (
            <Stack.Group screenOptions={{ gestureEnabled: false }}>
              <Stack.Screen name={Routes.ENTRANCE} getComponent={() => Introduction} />
              <Stack.Screen
                name={Routes.CHANGE_SHOP}
                getComponent={() => ChangeShop}
                options={{ presentation: 'modal', gestureEnabled: true }}
              />
              <Stack.Screen name={Routes.LOGIN} getComponent={() => Login} navigationKey="onboarding-navigaiton-key" />
            </Stack.Group>
          )}
        </Stack.Navigator>
      );
    }}
  </Providers>
);
