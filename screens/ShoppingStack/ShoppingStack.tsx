import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ShoppingParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<ShoppingParamList>();

export const ShoppingStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.SHOPPING_NAVIGATION}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.SHOPPING_NAVIGATION} component={PlainScreen} />
    <Stack.Screen
      name={Routes.SHOPPING_LISTING_CATEGORY}
      component={PlainScreen}
      initialParams={{ stack: 'Shopping' }}
    />
    <Stack.Screen name={Routes.SHOPPING_LISTING_BRAND} component={PlainScreen} initialParams={{ stack: 'Shopping' }} />
    <Stack.Screen name={Routes.SHOPPING_PRODUCT_DETAIL} component={PlainScreen} initialParams={{ stack: 'Shopping' }} />
    <Stack.Screen name={Routes.SHOPPING_SEARCH} component={PlainScreen} initialParams={{ stack: 'ShoppingSearch' }} />
    <Stack.Screen
      name={Routes.SHOPPING_SEARCH_RESULT}
      component={PlainScreen}
      initialParams={{ stack: 'ShoppingSearch' }}
    />
    <Stack.Screen name={Routes.SHOPPING_OUTFIT_DETAIL} component={PlainScreen} initialParams={{ stack: 'Shopping' }} />
  </Stack.Navigator>
);
