import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { findTarget } from 'core-navigation';
import { Routes } from 'core-routes';
import { useUserStore } from 'core-stores';
import { BackHandler, Platform } from 'react-native';

import { watchPages } from '../session/openPages';
import { useDeepLinkNavigation } from './useDeepLinkNavigation';
import { navigationRefGlobal as navigation } from './useNavigationHistory';
import { useSafeBackButton, useSafeGoBack } from './useSafeGoBack';
import { useStackHome } from './useStackHome';
import { useStackShopping } from './useStackShopping';

const useMoves = () => ({
  ...useStackHome(),
  shopping: useStackShopping(),
  goBack: useSafeGoBack(),
  follow: useDeepLinkNavigation('Shopping', 'push'),
  open: useDeepLinkNavigation(),
});

/** What each open screen can do, by its route's name. */
const screens: Record<string, ReturnType<typeof useMoves>> = {};
function Screen() {
  screens[useRoute().name] = useMoves();
  return null;
}

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const stackOf = (names: string[]) => () => (
  <Stack.Navigator>
    {names.map((name) => (
      <Stack.Screen key={name} name={name} component={Screen} />
    ))}
  </Stack.Navigator>
);
const Home = stackOf([Routes.TROVANA, Routes.TROVANA_PRODUCT_DETAIL, Routes.TROVANA_LISTING_CATEGORY]);
const Shopping = stackOf([Routes.SHOPPING_NAVIGATION, Routes.SHOPPING_LISTING_CATEGORY]);
const BottomTab = () => (
  <Tabs.Navigator>
    <Tabs.Screen name={Routes.HOME} component={Home} />
    <Tabs.Screen name={Routes.SHOPPING} component={Shopping} />
  </Tabs.Navigator>
);

function BackButton() {
  useSafeBackButton();
  return null;
}

function start(initialState?: object) {
  render(
    <NavigationContainer ref={navigation} initialState={initialState as never}>
      <BackButton />
      <Root.Navigator>
        <Root.Screen name={Routes.BOTTOM_TAB} component={BottomTab} />
        <Root.Screen name={Routes.RELEASES} component={Screen} />
        <Root.Screen name={Routes.WEB} component={Screen} />
        <Root.Screen name={Routes.LOGIN} component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );
}

const go = async (name: string, move: (screen: ReturnType<typeof useMoves>) => unknown) => {
  const screen = screens[name];
  if (!screen) throw new Error(`${name} was never open`);
  await act(async () => {
    await move(screen);
    // Some screens open once their questions have left.
    await new Promise((resolve) => setTimeout(resolve));
  });
};
const here = () => findTarget(navigation.getRootState());
const rootRoutes = () => navigation.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => useUserStore.setState({ introductionSeen: true }));

it('shows one product in a stack, and leads from it back to what was beneath', async () => {
  start();
  await go('Trovana', (screen) => screen.goListingCategories({ categoryId: '5' }));
  await go('TrovanaListingCategory', (screen) => screen.goProductDetail('A', 'Home'));
  await go('TrovanaProductDetail', (screen) => screen.goProductDetail('B', 'Home'));
  expect(here()).toMatchObject({ name: 'TrovanaProductDetail', params: { productId: 'B' } });
  // Two quick taps close one screen.
  await go('TrovanaProductDetail', ({ goBack }) => Promise.all([goBack(), goBack()]));
  expect(here()).toMatchObject({ name: 'TrovanaListingCategory', params: { categoryId: '5' } });
});

it('puts a second set of tabs over a listing once, however quick the taps', async () => {
  start();
  await go('Trovana', (screen) => screen.shopping.goListingCategories({ categoryId: '5' }));
  const link = { deeplink: { link: 'category/6' } };
  await go('ShoppingListingCategory', ({ follow }) => {
    const press = follow(link);
    press();
    press();
  });
  expect(rootRoutes()).toEqual(['BottomTab', 'BottomTab']);
  expect(here()?.params).toEqual({ categoryId: '6', stack: 'Shopping' });
  await go('ShoppingListingCategory', ({ goBack }) => goBack());
  expect(here()?.params).toMatchObject({ categoryId: '5' });
});

it('shows any page that the shop links to inside the app', async () => {
  start();
  const url = 'https://partner.example/a?b=1';
  await go('Trovana', ({ open }) => open({ deeplink: { link: `web/${encodeURIComponent(url)}` } })());
  expect(here()).toEqual({ name: 'Web', params: { url } });
});

it('goes home from a first screen', async () => {
  start();
  await go('Trovana', (screen) => screen.shopping.goListingCategories({ categoryId: '5' }));
  await go('ShoppingListingCategory', ({ goBack }) => goBack());
  expect(here()?.name).toBe('ShoppingNavigation');
  await go('ShoppingNavigation', ({ goBack }) => goBack());
  expect(here()?.name).toBe('Trovana');
});

it('leaves nothing beneath the home page when a link started the app elsewhere', async () => {
  start({ routes: [{ name: Routes.RELEASES }] });
  await go('Releases', ({ goBack }) => goBack());
  expect(here()?.name).toBe('Trovana');
  expect(rootRoutes()).toEqual(['BottomTab']);
});

it('keeps the pages of a customer who signs in again, and closes them for anybody else', async () => {
  watchPages();
  const { setToken, signIn } = useUserStore.getState();
  start();
  signIn('first', 'anna');
  await go('Trovana', (screen) => screen.shopping.goListingCategories({ categoryId: '5' }));
  await act(async () => setToken(null));
  await act(async () => signIn('second', 'anna'));
  expect(here()?.params).toMatchObject({ categoryId: '5' });

  await act(async () => setToken(null));
  await act(async () => navigation.navigate(Routes.LOGIN, { screen: Routes.AUTH }));
  await act(async () => signIn('third', 'ben'));
  expect(rootRoutes()).toEqual(['BottomTab', 'Login']);
  await go('Login', ({ goBack }) => goBack());
  expect(here()?.name).toBe('ShoppingNavigation');
});

it('leads home by the phone’s back button too, and from there out of the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.unshift(handler);
    return { remove: () => undefined };
  });
  const pressBack = () => act(async () => void pressed.push(handlers.some((handler) => handler({} as never))));
  const pressed: boolean[] = [];
  start({ routes: [{ name: Routes.RELEASES }] });
  await pressBack();
  expect(here()?.name).toBe('Trovana');
  expect(rootRoutes()).toEqual(['BottomTab']);
  await pressBack();
  expect(pressed).toEqual([true, false]);
});
