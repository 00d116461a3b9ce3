/*
 * Draws QuickActions as the first screen of a small stack with the app's real linking, then plays
 * the launcher by calling the handler that was registered.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { navigationRefGlobal } from 'core-hooks';
import { linking } from 'core-navigation';
import { useAppLoaderStore } from 'core-stores';

import { QuickActions } from './QuickActions';

const Stack = createNativeStackNavigator();

it('opens what the icon’s menu offers, and no page that another app names', async () => {
  // Set by hand, as no AppLoader is drawn here.
  useAppLoaderStore.setState({ isLoaded: true });
  render(
    <NavigationContainer ref={navigationRefGlobal} linking={linking}>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={QuickActions} />
        <Stack.Screen name="BottomTab">{() => null}</Stack.Screen>
        <Stack.Screen name="Web">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The handler is the first argument of the recorded call, and it may be registered only after
  // drawing.
  const findChoice = () => __services.calls.find(({ name }) => name === 'launcher.onChoice')?.args[0];
  await waitFor(() => expect(findChoice()).toBeDefined());
  const choose = (id: string) => act(() => (findChoice() as (id: string) => void)(id));

  // The stack has a Web screen, so staying on Start shows that the id was turned down and not
  // merely unknown to the stack.
  choose(`web/${encodeURIComponent('https://stranger.example/sign-in')}`);
  expect(navigationRefGlobal.getCurrentRoute()?.name).toBe('Start');
  choose('cart');
  expect(navigationRefGlobal.getCurrentRoute()).toMatchObject({ name: 'BottomTab', params: { screen: 'MyCart' } });
});
