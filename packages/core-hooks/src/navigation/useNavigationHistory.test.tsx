import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Routes } from 'core-routes';

import { navigationRefGlobal, navigationReset, useNavigationHistory } from './useNavigationHistory';

jest.mock('core-config', () => jest.requireActual('../../../core-services/src/stagingConfig').default);

const Stack = createNativeStackNavigator();
const SCREENS = [Routes.TROVANA, Routes.TROVANA_PRODUCT_DETAIL, Routes.THANK_YOU, Routes.WEB, Routes.STOCK_ALERT];

function App() {
  const { navigationRef, onReady, onStateChange } = useNavigationHistory();
  return (
    <NavigationContainer ref={navigationRef} onReady={onReady} onStateChange={onStateChange}>
      <Stack.Navigator>
        {SCREENS.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const open = (name: string, params?: object) =>
  act(async () => navigationRefGlobal.dispatch({ type: 'PUSH', payload: { name, params } }));

/** What the services heard, without the parts that every screen has in common. */
const heard = () =>
  __services.calls.map(({ name, args }) => {
    if (name !== 'firebase.logEvent') return [name, ...args];
    const { screen_type, screen_url } = args[1] as Record<string, unknown>;
    return [args[0], screen_type, screen_url];
  });

beforeEach(() => __services.reset());

it('reports the first screen, then each screen of another name', async () => {
  expect(navigationReset({ index: 0, routes: [{ name: Routes.WEB }] })).toBe(false);
  render(<App />);
  expect(heard()).toEqual([
    ['crash.registerNavigationContainer'],
    ['firebase.setDefaultEventParameters', { content_group: 'homepage' }],
    ['screen_view', 'homepage', 'home'],
  ]);

  __services.reset();
  await open(Routes.TROVANA_PRODUCT_DETAIL, { productId: 12, stack: 'Home' });
  await open(Routes.TROVANA_PRODUCT_DETAIL, { productId: 15, stack: 'Home' });
  await open(Routes.STOCK_ALERT);
  expect(heard()).toEqual([
    ['firebase.setDefaultEventParameters', { content_group: 'product' }],
    ['screen_view', 'product', 'product/detail/12/Home'],
    [
      'crash.addBreadcrumb',
      {
        category: 'navigation',
        level: 'info',
        message: 'Navigated to TrovanaProductDetail',
        data: {
          params: { productId: 12, stack: 'Home' },
          route: 'TrovanaProductDetail',
          screenUrl: 'product/detail/12/Home',
        },
      },
    ],
    ['firebase.setDefaultEventParameters', { content_group: null }],
    ['screen_view', null, null],
    ['crash.addBreadcrumb', expect.objectContaining({ data: { params: null, route: 'StockAlert', screenUrl: null } })],
  ]);

  act(() => {
    expect(navigationReset({ index: 0, routes: [{ name: Routes.TROVANA }] })).toBe(true);
  });
  expect(navigationRefGlobal.getRootState()?.routes).toHaveLength(1);
});

it('a broken crash reporter stops neither the app nor the other reports', async () => {
  const failure = new Error('broken service');
  __services.outcomes = { 'crash.registerNavigationContainer': failure, 'crash.addBreadcrumb': failure };
  render(<App />);
  await open(Routes.STOCK_ALERT);
  await open(Routes.WEB);
  expect(heard()).toContainEqual(['screen_view', 'web_view', 'web/:url']);
});

it('no secret of a route leaves the phone', async () => {
  render(<App />);
  await open(Routes.THANK_YOU, { orderId: '7', secureKey: 'hush' });
  await open(Routes.WEB, { url: 'https://pay.example.com/order?key=hush' });
  expect(heard()).toContainEqual(['screen_view', 'purchase', 'thank-you/7/***']);
  expect(heard()).toContainEqual(['screen_view', 'web_view', 'web/pay.example.com']);
  expect(JSON.stringify(__services.calls)).not.toContain('hush');
});
