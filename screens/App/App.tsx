import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { Benefits } from 'screens/Benefits/Benefits';
import { BottomTabStack } from 'screens/BottomTabStack/BottomTabStack';
import { ChangeShop } from 'screens/ChangeShop/ChangeShop';
import { ChristmasScratchCard } from 'screens/ChristmasScratchCard/ChristmasScratchCard';
import { CountrySelect } from 'screens/CountrySelect/CountrySelect';
import { Filters } from 'screens/FiltersStack/Filters';
import { Introduction } from 'screens/Introduction/Introduction';
import { Login } from 'screens/LoginStack/Login';
import { MyAddresses } from 'screens/MyAddressesStack/MyAddresses';
import { NotFound } from 'screens/NotFound/NotFound';
import { NotificationsReminder } from 'screens/NotificationsReminder/NotificationsReminder';
import { OneTimePassword } from 'screens/OneTimePasswordStack/OneTimePassword';
import { Order } from 'screens/OrderStack/Order';
import { OutfitDetailGallery } from 'screens/OutfitDetailGallery/OutfitDetailGallery';
import { PersonalPickups } from 'screens/PersonalPickupsStack/PersonalPickups';
import { PickupPoints } from 'screens/PickupPoints/PickupPoints';
import { ProductDetailGallery } from 'screens/ProductDetailGallery/ProductDetailGallery';
import { type AppProps, Providers } from 'screens/Providers/Providers';
import { ReleaseDetail } from 'screens/ReleaseDetail/ReleaseDetail';
import { ReleaseRegistration } from 'screens/ReleaseRegistration/ReleaseRegistration';
import { ReleaseRegistrationSuccess } from 'screens/ReleaseRegistrationSuccess/ReleaseRegistrationSuccess';
import { ReleaseSelectSize } from 'screens/ReleaseSelectSize/ReleaseSelectSize';
import { ReleaseShippingAddress } from 'screens/ReleaseShippingAddress/ReleaseShippingAddress';
import { Releases } from 'screens/Releases/Releases';
import { ReleasesGallery } from 'screens/ReleasesGallery/ReleasesGallery';
import { Reviews } from 'screens/Reviews/Reviews';
import { SaveMyBrands } from 'screens/SaveMyBrands/SaveMyBrands';
import { SaveMySizes } from 'screens/SaveMySizesStack/SaveMySizes';
import { SizeGuide } from 'screens/SizeGuide/SizeGuide';
import { StockAlert } from 'screens/StockAlert/StockAlert';
import { startAfresh } from 'screens/startAfresh';
import { ThankYouDeprecated } from 'screens/ThankYouDeprecated/ThankYouDeprecated';
import { TipsForGifts } from 'screens/TipsForGifts/TipsForGifts';
import { Web } from 'screens/Web/Web';
import { WebCart } from 'screens/WebCart/WebCart';
import { YourOrder } from 'screens/YourOrder/YourOrder';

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
                <Stack.Screen name={Routes.RELEASE_DETAIL} getComponent={() => ReleaseDetail} />
                <Stack.Screen name={Routes.RELEASES} getComponent={() => Releases} />
                <Stack.Screen name={Routes.RELEASE_SELECT_SIZE} getComponent={() => ReleaseSelectSize} />
                <Stack.Screen name={Routes.RELEASE_SHIPPING_ADDRESS} getComponent={() => ReleaseShippingAddress} />
                <Stack.Screen
                  name={Routes.RELEASE_REGISTRATION_SUCCESS}
                  getComponent={() => ReleaseRegistrationSuccess}
                />
                <Stack.Screen name={Routes.FILTER} getComponent={() => Filters} />
                <Stack.Screen name={Routes.SAVE_MY_SIZES} getComponent={() => SaveMySizes} />
                <Stack.Screen name={Routes.THANK_YOU} getComponent={() => ThankYouDeprecated} />
                <Stack.Screen name={Routes.STOCK_ALERT} getComponent={() => StockAlert} />
                <Stack.Screen name={Routes.RELEASE_REGISTRATION} getComponent={() => ReleaseRegistration} />
                <Stack.Screen name={Routes.CART_ORDER} getComponent={() => Order} />
                <Stack.Screen name={Routes.REVIEWS} getComponent={() => Reviews} />
                <Stack.Screen name={Routes.SAVE_MY_BRANDS} getComponent={() => SaveMyBrands} />
                <Stack.Screen name={Routes.CART_COUNTRY_SELECT} getComponent={() => CountrySelect} />
              </Stack.Group>
              <Stack.Group screenOptions={{ animation: 'fade', gestureDirection: 'vertical', gestureEnabled: false }}>
                <Stack.Screen name={Routes.CART_ORDER_PICKUP_POINTS} getComponent={() => PickupPoints} />
                <Stack.Screen name={Routes.NOT_FOUND} getComponent={() => NotFound} />
              </Stack.Group>
              <Stack.Group
                screenOptions={{ animation: 'slide_from_bottom', gestureDirection: 'vertical', gestureEnabled: false }}
              >
                <Stack.Screen name={Routes.PERSONAL_PICKUPS} getComponent={() => PersonalPickups} />
                <Stack.Screen name={Routes.MY_ADDRESSES} getComponent={() => MyAddresses} />
                <Stack.Screen name={Routes.NOTIFICATIONS_REMINDER} getComponent={() => NotificationsReminder} />
                <Stack.Screen name={Routes.BENEFITS} getComponent={() => Benefits} />
                <Stack.Screen name={Routes.LOGIN} getComponent={() => Login} navigationKey="app-navigaiton-key" />
              </Stack.Group>
              <Stack.Group screenOptions={{ presentation: 'modal' }}>
                <Stack.Screen name={Routes.CHANGE_SHOP} getComponent={() => ChangeShop} />
                <Stack.Screen name={Routes.SIZE_GUIDE} getComponent={() => SizeGuide} />
                <Stack.Screen name={Routes.CART_YOUR_ORDER} getComponent={() => YourOrder} />
              </Stack.Group>
              <Stack.Group screenOptions={{ presentation: 'transparentModal', contentStyle: undefined }}>
                <Stack.Screen name={Routes.ONE_TIME_PASSWORD} getComponent={() => OneTimePassword} />
                <Stack.Screen name={Routes.CHRISTMAS_SCRATCH_CARD} getComponent={() => ChristmasScratchCard} />
                <Stack.Screen name={Routes.TIPS_FOR_GIFTS} getComponent={() => TipsForGifts} />
                <Stack.Screen name={Routes.WEB} getComponent={() => Web} />
                <Stack.Screen name={Routes.WEB_CART} getComponent={() => WebCart} />
                <Stack.Screen name={Routes.RELEASES_GALLERY} getComponent={() => ReleasesGallery} />
                <Stack.Screen name={Routes.GALLERY} getComponent={() => ProductDetailGallery} />
                <Stack.Screen name={Routes.OUTFIT_DETAIL_GALLERY} getComponent={() => OutfitDetailGallery} />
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
