import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ShoppingParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { useTheme } from 'core-theme';
import { ListingBrands } from 'screens/Listing/ListingBrands';
import { ListingCategories } from 'screens/Listing/ListingCategories';
import { ListingSearchResult } from 'screens/Listing/ListingSearchResult';
import { OutfitDetail } from 'screens/OutfitDetail/OutfitDetail';
import { productRoute } from 'screens/ProductDetail/productRoute';
import { Search } from 'screens/Search/Search';
import { startAfresh } from 'screens/startAfresh';
import { NO_PUSH, PUSH } from 'screens/transitions';

import { Shopping } from './Shopping/Shopping';

const Stack = createNativeStackNavigator<ShoppingParamList>();

const inShopping = { stack: 'Shopping' } as const;
const inSearch = { stack: 'ShoppingSearch' } as const;

/** The catalogue's menu, and everything that opens from it without leaving its tab. */
export function ShoppingStack() {
  const { background } = useTheme().colors;
  return (
    <Stack.Navigator
      initialRouteName={Routes.SHOPPING_NAVIGATION}
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: background } }}
      screenLayout={startAfresh}
    >
      <Stack.Screen name={Routes.SHOPPING_NAVIGATION} getComponent={() => Shopping} />
      <Stack.Group screenOptions={PUSH}>
        <Stack.Screen
          name={Routes.SHOPPING_LISTING_CATEGORY}
          getComponent={() => ListingCategories}
          initialParams={inShopping}
        />
        <Stack.Screen
          name={Routes.SHOPPING_LISTING_BRAND}
          getComponent={() => ListingBrands}
          initialParams={inShopping}
        />
        <Stack.Screen name={Routes.SHOPPING_PRODUCT_DETAIL} {...productRoute} initialParams={inShopping} />
        <Stack.Screen
          name={Routes.SHOPPING_SEARCH}
          getComponent={() => Search}
          initialParams={inSearch}
          options={NO_PUSH}
        />
        <Stack.Screen
          name={Routes.SHOPPING_SEARCH_RESULT}
          getComponent={() => ListingSearchResult}
          initialParams={inSearch}
        />
        <Stack.Screen
          name={Routes.SHOPPING_OUTFIT_DETAIL}
          getComponent={() => OutfitDetail}
          initialParams={inShopping}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
