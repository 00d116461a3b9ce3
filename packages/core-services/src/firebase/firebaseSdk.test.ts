import type { FirebaseSdk } from './firebaseSdk.types';

type Values = Record<string, unknown>;

/** What an Apple phone's service holds. The nulls of a record never reach it. */
const mockHeld = { properties: {} as Values, parameters: {} as Values };

jest.mock('@react-native-firebase/app', () => ({ getApps: () => ['shop'] }));
jest.mock('@react-native-firebase/auth', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/analytics', () => {
  const add = (held: Values, values: Values) => {
    for (const name in values) if (values[name] !== null) held[name] = values[name];
  };
  return {
    getAnalytics: () => ({
      setDefaultEventParameters: () => {
        mockHeld.parameters = {};
      },
    }),
    setUserProperty: async (_: unknown, name: string, value: unknown) => {
      if (value === null) delete mockHeld.properties[name];
    },
    setUserProperties: async (_: unknown, properties: Values) => add(mockHeld.properties, properties),
    setDefaultEventParameters: async (_: unknown, parameters: Values) => add(mockHeld.parameters, parameters),
  };
});

const { firebaseSdk } = jest.requireActual<{ firebaseSdk: FirebaseSdk }>('./firebaseSdk.ts');

it('clears what has no value any more on Apple’s phones, too', async () => {
  await firebaseSdk.setUserProperties({ user_age: '30', user_club: 'vip' });
  await firebaseSdk.setUserProperties({ user_age: null, user_club: 'standard' });
  expect(mockHeld.properties).toEqual({ user_club: 'standard' });

  await firebaseSdk.setDefaultEventParameters({ content_group: 'product' });
  expect(mockHeld.parameters).toEqual({ content_group: 'product' });
  await firebaseSdk.setDefaultEventParameters({ content_group: null });
  expect(mockHeld.parameters).toEqual({});
});
