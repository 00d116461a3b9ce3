import { useNavigationState, useRoute } from '@react-navigation/native';
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import type { FilterParamList, FilterRouteParams } from 'core-navigation';
import { Routes } from 'core-routes';
import { Box, FiltersFooter, StatusBar, TopNavigation } from 'core-ui';
import type { TextKey } from 'locales';
import { startAfresh } from 'screens/startAfresh';
import { useSlidingStack } from 'screens/useSlidingStack';

import { Collections } from './Collections/Collections';
import { Filter } from './Filter/Filter';
import { Items } from './Items/Items';
import { Manufacturer } from './Manufacturer/Manufacturer';
import { Price } from './Price/Price';
import { Size } from './Size/Size';
import { SizeCategories } from './Size/SizeCategories';
import { SizeFootwear } from './Size/SizeFootwear';
import { SortBy } from './SortBy/SortBy';
import { useOpenFilter } from './useOpenFilter';

const Stack = createStackNavigator<FilterParamList>();

/** The other screens are named after their filter. */
const TITLES: Record<string, TextKey | undefined> = {
  [Routes.FILTER_PRODUCTS]: 'general.filter',
  [Routes.FILTER_SORT_BY]: 'screens.filters.sortBy',
  [Routes.FILTER_PRICE]: 'general.price',
};

function Header({ route, progress }: StackHeaderProps) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const { title } = (route.params ?? {}) as Partial<FilterRouteParams>;
  const { filter } = useOpenFilter();
  const key = TITLES[route.name];
  return (
    <TopNavigation
      title={key ? t(key) : (title ?? filter?.name ?? '')}
      restrictTitleWidth
      divider
      progress={progress}
      accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
    />
  );
}

/** Those who open the filters name their listing; after a link it stands with the screen inside. */
function useListing(): Partial<FilterRouteParams> {
  const { key } = useRoute();
  const handed = useParams('Filter') as { params?: FilterRouteParams };
  const inner = useNavigationState((state) => state.routes.find((route) => route.key === key)?.state?.routes.at(-1));
  return { ...handed.params, ...inner?.params };
}

/** Everything that narrows and sorts a listing. Each choice is in force at once; the bar below leads back. */
export function Filters() {
  const { stack = 'Home', ...listing } = useListing();
  const options = useSlidingStack((props) => <Header {...props} />);
  return (
    <Box flex={1} bg="background">
      <StatusBar />
      <Box flex={1}>
        <Stack.Navigator
          initialRouteName={Routes.FILTER_PRODUCTS}
          detachInactiveScreens
          screenOptions={options}
          screenLayout={startAfresh}
        >
          <Stack.Screen name={Routes.FILTER_PRODUCTS} component={Filter} />
          <Stack.Screen name={Routes.FILTER_SORT_BY} component={SortBy} />
          <Stack.Screen name={Routes.FILTER_ITEMS} component={Items} />
          <Stack.Screen name={Routes.FILTER_MANUFACTURER} component={Manufacturer} />
          <Stack.Screen name={Routes.FILTER_COLLECTIONS} component={Collections} />
          <Stack.Screen name={Routes.FILTER_SIZE} component={Size} />
          <Stack.Screen name={Routes.FILTER_SIZE_CATEGORIES} component={SizeCategories} />
          <Stack.Screen name={Routes.FILTER_PRICE} component={Price} />
          <Stack.Screen name={Routes.FILTER_SIZE_FOOTWEAR} component={SizeFootwear} />
        </Stack.Navigator>
      </Box>
      <FiltersFooter {...listing} stack={stack} />
    </Box>
  );
}
