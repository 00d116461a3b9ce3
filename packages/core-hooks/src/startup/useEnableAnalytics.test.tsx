import { act, renderHook } from '@testing-library/react-native';
import { useAppsflyerStore, useUserStore } from 'core-stores';

import { useEnableAnalytics } from './useEnableAnalytics';

jest.mock('core-config', () => jest.requireActual('../../../core-services/src/stagingConfig').default);

const heard = (name: string) => __services.calls.filter((call) => call.name === name).map(({ args }) => args);
const cookies = () => heard('cookies.set').map(([address, cookie]) => [address, (cookie as { name: string }).name]);

beforeEach(() => {
  __services.reset();
  useUserStore.setState({ publicShopUrl: null });
  useAppsflyerStore.setState({ params: undefined });
});

it('writes the session cookies on the address of each chosen shop', async () => {
  renderHook(useEnableAnalytics);
  await act(async () => {});
  expect(cookies()).toEqual([]);
  await act(async () => useUserStore.setState({ publicShopUrl: 'https://shop.example.cz/' }));
  expect(cookies()).toEqual(
    ['X-App-Id', 'X-App-Instance-Id', 'X-App-Session-Id', 'X-App-Platform'].map((name) => [
      'https://shop.example.cz/',
      name,
    ]),
  );

  __services.reset();
  __services.outcomes['firebase.getSessionId'] = new Error('no session');
  await act(async () => useUserStore.setState({ publicShopUrl: 'https://shop.example.sk/' }));
  expect(cookies()).toEqual([['https://shop.example.sk/', 'X-App-Platform']]);
});

it.each([
  ['a campaign', 'c'.repeat(40), 1],
  ['a campaign with too long a name', 'c'.repeat(41), 0],
  ['no campaign', undefined, 0],
])('an install by %s', async (_title, campaign, events) => {
  useAppsflyerStore.setState({ params: { pid: 'news', campaign, deep_link_sub1: 'email' } });
  renderHook(useEnableAnalytics);
  await act(async () => {});
  expect(heard('facebook.setAdvertiserTrackingEnabled')).toEqual([[true]]);
  expect(heard('firebase.setAnalyticsCollectionEnabled')).toEqual([[true]]);
  expect(heard('firebase.logEvent')).toHaveLength(events);
});
