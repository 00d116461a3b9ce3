import { act, renderHook } from '@testing-library/react-native';
import { cookieJar } from 'core-services';
import { Logger } from 'core-utils';

import { useDebugCookies } from './useDebugCookies';

it('logs the names of the cookies once a second, never their values', async () => {
  jest.useFakeTimers();
  const json = jest.spyOn(Logger, 'json');
  await cookieJar.set('https://shop.example.com', { name: 'session', value: 'hush' });
  const { unmount } = renderHook(useDebugCookies);
  await act(() => jest.advanceTimersByTimeAsync(2500));
  unmount();
  await jest.advanceTimersByTimeAsync(2500);
  expect(json.mock.calls).toEqual([[['session']], [['session']]]);
});
