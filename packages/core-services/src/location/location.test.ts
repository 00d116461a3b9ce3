import { AppState } from 'react-native';

import { Location } from './Location';
import type { LocationSdk } from './locationSdk.types';

const mockPermission = { granted: false, answer: () => {} };
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => mockPermission,
  requestForegroundPermissionsAsync: () =>
    new Promise<void>((resolve) => {
      mockPermission.answer = resolve;
    }),
}));

const { locationSdk } = jest.requireActual<{ locationSdk: LocationSdk }>('./locationSdk.ts');
const settle = () => new Promise((resolve) => setImmediate(resolve));

it.each([
  ['an answer', false, true],
  ['the locked screen, which takes the question away', true, false],
])('a question about the place ends with %s', async (_, isLocked, granted) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReset();
  const remove = jest.fn();
  listen.mockReturnValue({ remove });
  let permission: boolean | undefined;
  void locationSdk.requestPermission().then((answer) => {
    permission = answer;
  });
  const tell = listen.mock.calls[0]?.[1];
  // The system's question itself takes the app out of front.
  for (const state of ['inactive', 'active'] as const) tell?.(state);
  await settle();
  expect(permission).toBeUndefined();
  mockPermission.granted = granted;
  if (isLocked) for (const state of ['inactive', 'background', 'active'] as const) tell?.(state);
  else mockPermission.answer();
  await settle();
  expect([permission, remove.mock.calls.length]).toEqual([granted, 1]);
});

it('looks for the place for five seconds, not counting the time for the system’s question', async () => {
  jest.useFakeTimers();
  let switchOn = () => {};
  __services.outcomes = {
    'location.switchOn': () =>
      new Promise<void>((resolve) => {
        switchOn = resolve;
      }),
    'location.getPosition': () => new Promise((resolve) => setTimeout(resolve, 4000, { latitude: 50, longitude: 14 })),
  };
  const slow = Location.getPosition();
  await jest.advanceTimersByTimeAsync(60_000);
  switchOn();
  await jest.advanceTimersByTimeAsync(4000);
  expect(await slow).toEqual({ latitude: 50, longitude: 14 });

  __services.outcomes = { 'location.getPosition': () => new Promise(() => undefined) };
  const never = Location.getPosition();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await never).toBeNull();
});
