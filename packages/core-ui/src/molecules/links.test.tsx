import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';
import { Logger } from 'core-utils';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { Banner } from './Banner';
import { Markdown } from './Markdown';

const Stack = createNativeStackNavigator();
const Page = () => <Text>{`Page ${JSON.stringify(useRoute().params)}`}</Text>;

const show = (content: ReactNode) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => content}</Stack.Screen>
        <Stack.Screen name={Routes.WEB} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('a text opens web pages in the app and nothing else', () => {
  const report = jest.spyOn(Logger.sentry, 'captureMessage').mockReturnValue();
  show(<Markdown>{'[Terms](https://example.com/a) and [script](javascript:alert(1))'}</Markdown>);
  fireEvent.press(screen.getByText('script'));
  expect(screen.queryByText(/^Page/)).toBeNull();
  expect(report).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Terms'));
  expect(screen.getByText('Page {"url":"https://example.com/a"}')).toBeTruthy();
});

const action = { url: 'https://example.com/sale' };

test.each([
  ['opens its link and reports the promotion', { action, creativeSlot: 0 }, true, ['select_promotion']],
  ['without a place in the promotion opens its link only', { action }, true, []],
  ['without a link does nothing', { creativeSlot: 1 }, false, []],
])('a banner %s', (_, props, isOpened, events) => {
  const log = jest.spyOn(Firebase.Analytics, 'logEvent').mockResolvedValue(undefined as never);
  log.mockClear();
  show(<Banner title="Sale" {...props} />);
  fireEvent.press(screen.getByText('Sale'));
  expect(screen.queryByText(/^Page/) !== null).toBe(isOpened);
  expect(log.mock.calls.map(([name]) => name)).toEqual(events);
});
