import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useAppLoaderStore } from 'core-stores';

import { StatusBar } from './StatusBar';

jest.mock('expo-status-bar', () => ({ StatusBar: 'SystemBar' }));
jest.mock('expo-navigation-bar', () => ({ NavigationBar: 'LowerBar' }));

it.each([
  [false, { isDark: true }, []],
  [false, { isDark: true, forceLoad: true }, ['dark', 'dark']],
  [true, { isDark: true }, ['light', 'light']],
  [true, { isDarkAtTop: true }, ['light', 'dark']],
  [true, {}, ['dark', 'dark']],
  [true, { isDark: false, style: 'light' as const }, ['light', 'light']],
])('after loading: %s, with %j, the upper and the lower bar are %j', (isLoaded, props, styles) => {
  useAppLoaderStore.setState({ isLoaded });
  render(<StatusBar {...props} />);
  const bars = [screen.toJSON() ?? []].flat();
  expect(bars.map((bar) => bar.props.style)).toEqual(styles);
});

it('is set by the screen in front alone', () => {
  useAppLoaderStore.setState({ isLoaded: true });
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ Dark: undefined; Silent: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Dark">{() => <StatusBar isDark />}</Stack.Screen>
        <Stack.Screen name="Silent">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const countBars = () => JSON.stringify(screen.toJSON()).split('"SystemBar"').length - 1;
  expect(countBars()).toBe(1);
  act(() => navigation.navigate('Silent'));
  expect(countBars()).toBe(0);
  act(() => navigation.goBack());
  expect(countBars()).toBe(1);
});
