import { act, render } from '@testing-library/react-native';
import { useAlertsStore, useDeviceStore, useUserStore } from 'core-stores';

import { Notifications } from './Notifications';

jest.mock('core-config', () => jest.requireActual('../../../../core-services/src/stagingConfig').default);

const names = () => __services.calls.map(({ name }) => name);

beforeEach(() => {
  __services.reset();
  useAlertsStore.setState({ alerts: [] });
  useDeviceStore.setState({ isConnected: false });
  useUserStore.setState({ notificationToken: 'token' });
});

async function comeOnline() {
  render(<Notifications />);
  expect(names()).toEqual([]);
  await act(async () => useDeviceStore.setState({ isConnected: true }));
}

test('subscribes when the device comes online, unless it is subscribed', async () => {
  await comeOnline();
  expect(names()).toEqual(['push.isSubscribed', 'push.subscribe']);
  await act(async () => useUserStore.setState({ language: 'sk' }));
  expect(names().slice(2)).toEqual(['push.isSubscribed']);
  expect(useAlertsStore.getState().alerts).toEqual([]);
});

test.each([
  ['a failure is told to the shopper', new Error('no service'), 1],
  ['the shopper’s own refusal is not', false, 0],
])('%s', async (_title, outcome, alerts) => {
  __services.outcomes = { 'push.isSubscribed': false, 'push.subscribe': outcome };
  await comeOnline();
  expect(useAlertsStore.getState().alerts).toHaveLength(alerts);
});
