import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { type CartQuery, gqlClient, QueryClient, queryClient, useCartQuery } from 'core-api';
import { navigationRefGlobal as navigation } from 'core-hooks';
import { useBottomTabStore } from 'core-stores';
import 'locales';

import { BottomTab } from './BottomTab';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;
const Home = () => (
  <Stack.Navigator>
    <Stack.Screen name="Trovana" component={Nothing} />
    <Stack.Screen name="TrovanaInspiration" component={Nothing} />
  </Stack.Navigator>
);

const noCart = { response: { errors: [{ message: 'No cart', extensions: { code: 'EMPTY_CART' } }] } };

beforeEach(() => {
  jest.spyOn(gqlClient, 'request').mockRejectedValue(noCart);
  const cart = { items: [{ quantity: 2 }, { quantity: 3 }] };
  queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart } as CartQuery);
  render(
    <QueryClient>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator tabBar={(props) => <BottomTab {...props} />}>
          <Tabs.Screen name="Home" component={Home} />
          <Tabs.Screen name="MyCart" component={Nothing} />
        </Tabs.Navigator>
      </NavigationContainer>
    </QueryClient>,
  );
});
afterEach(() => queryClient.clear());

it('counts all pieces in the cart, and none once the shop has no cart any more', async () => {
  expect(screen.getByText('5')).toBeTruthy();
  void queryClient.invalidateQueries({ queryKey: useCartQuery.getKey() });
  await waitFor(() => expect(screen.queryByText('5')).toBeNull());
});

it('comes back when a list is left that has hidden it', () => {
  act(() => navigation.navigate('TrovanaInspiration' as never));
  act(() => useBottomTabStore.getState().setVisibility('scrolling'));
  act(() => navigation.goBack());
  expect(useBottomTabStore.getState().visibility).toBe('visible');
});
