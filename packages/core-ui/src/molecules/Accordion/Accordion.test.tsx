import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Accordion } from './Accordion';

const Stack = createNativeStackNavigator();
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };

const row = (title: string) => ({ id: title, title, link: { url: `https://example.com/${title}` } });
const menu = (contents: ReturnType<typeof row>[], onPressItem = jest.fn()) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Menu">
          {() => <Accordion items={[{ id: '1', title: 'Shoes', contents }]} onPressItem={onPressItem} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

test('an open section shows rows that come later, and its rows call the newest handler', () => {
  jest.useFakeTimers();
  const [first, newest] = [jest.fn(), jest.fn()];
  const { rerender } = render(menu([row('Trail')], first));
  fireEvent.press(screen.getByRole('button', { name: 'Shoes', expanded: false }));
  act(() => jest.advanceTimersByTime(1000));
  rerender(menu([row('Trail'), row('Skate')], newest));
  act(() => jest.advanceTimersByTime(100));

  expect(screen.getByText('Skate')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Shoes', expanded: true })).toBeTruthy();
  fireEvent.press(screen.getByText('Trail'));
  expect(first).not.toHaveBeenCalled();
  expect(newest).toHaveBeenCalledWith({ url: 'https://example.com/Trail' });
  jest.useRealTimers();
});
