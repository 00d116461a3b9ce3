import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FilterParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { PlainScreen } from 'screens/PlainScreen/PlainScreen';
import { startAfresh } from 'screens/startAfresh';

const Stack = createNativeStackNavigator<FilterParamList>();

export const Filters = () => (
  <Stack.Navigator
    screenLayout={startAfresh}
    initialRouteName={Routes.FILTER_PRODUCTS}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={Routes.FILTER_PRODUCTS} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_COLLECTIONS} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_ITEMS} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_MANUFACTURER} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_SIZE} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_SIZE_FOOTWEAR} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_SIZE_CATEGORIES} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_SORT_BY} component={PlainScreen} />
    <Stack.Screen name={Routes.FILTER_PRICE} component={PlainScreen} />
  </Stack.Navigator>
);
