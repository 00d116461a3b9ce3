import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ShoppingParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { ListingBrands } from 'screens/Listing/ListingBrands';
import { ListingCategories } from 'screens/Listing/ListingCategories';
import { ListingSearchResult } from 'screens/Listing/ListingSearchResult';
import { OutfitDetail } from 'screens/OutfitDetail/OutfitDetail';
import { productRoute } from 'screens/ProductDetail/productRoute';
import { Search } from 'screens/Search/Search';
import { startAfresh } from 'screens/startAfresh';

import { Shopping } from './Shopping/Shopping';

const Stack = createNativeStackNavigator<ShoppingParamList>();

export const ShoppingStack = () => (
  <Stack.Navigator
    initialRouteName={Routes.SHOPPING_NAVIGATION}
    screenOptions={{ headerShown: false }}
    screenLayout={startAfresh}
  >
    <Stack.Screen name={Routes.SHOPPING_NAVIGATION} getComponent={() => Shopping} />
    <Stack.Screen
      name={Routes.SHOPPING_LISTING_CATEGORY}
      getComponent={() => ListingCategories}
      initialParams={{ stack: 'Shopping' }}
    />
    <Stack.Screen
      name={Routes.SHOPPING_LISTING_BRAND}
      getComponent={() => ListingBrands}
      initialParams={{ stack: 'Shopping' }}
    />
    <Stack.Screen name={Routes.SHOPPING_PRODUCT_DETAIL} {...productRoute} initialParams={{ stack: 'Shopping' }} />
    <Stack.Screen
      name={Routes.SHOPPING_SEARCH}
      getComponent={() => Search}
      initialParams={{ stack: 'ShoppingSearch' }}
    />
    <Stack.Screen
      name={Routes.SHOPPING_SEARCH_RESULT}
      getComponent={() => ListingSearchResult}
      initialParams={{ stack: 'ShoppingSearch' }}
    />
    <Stack.Screen
      name={Routes.SHOPPING_OUTFIT_DETAIL}
      getComponent={() => OutfitDetail}
      initialParams={{ stack: 'Shopping' }}
    />
  </Stack.Navigator>
);
