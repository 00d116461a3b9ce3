import { act, renderHook } from '@testing-library/react-native';
import { type CartQuery, gqlClient, QueryClient, queryClient, useCartQuery } from 'core-api';
import { useAlertsStore, useUserStore } from 'core-stores';

import { useMoveCart } from './useMoveCart';

const austria = {
  id: '17',
  name: 'Österreich',
  url: 'https://shop.example/at/',
  site: 'trovana-at',
  currency: 'EUR',
  language: 'en',
};
const redirect = { cart: { id: '1', token: 'T' }, redirect: { shopId: austria, title: null } };
const unavailable = 'Unfortunately, this product is no longer available.';

afterEach(() => queryClient.clear());

it.each([
  ['whole', 'ALL', 1, '17', []],
  ['in part', 'PARTIAL', 1, '17', [{ subMessage: unavailable }]],
  ['in no part', 'NOTHING', 1, '2', [{ subMessage: unavailable }]],
  ['not at all', 'FAILED', 1, '2', [{ message: 'Unknown error' }]],
  ['as empty as it was', 'NOTHING', 0, '17', []],
])(
  'where the cart can be copied %s, the shopper is in the right shop and knows',
  async (_, result, count, id, alerts) => {
    useUserStore.setState({ id: '2' });
    useAlertsStore.setState({ alerts: [] });
    queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart: { items: Array(count).fill({ quantity: 1 }) } });
    jest.spyOn(gqlClient, 'request').mockResolvedValue({ CartOps: { clone: { result } } });
    const { result: hook } = renderHook(useMoveCart, { wrapper: QueryClient });
    const hasMoved = await act(() => hook.current(redirect));
    expect(useUserStore.getState().id).toBe(id);
    expect(hasMoved).toBe(id === '17');
    expect(useAlertsStore.getState().alerts).toMatchObject(alerts);
  },
);

it('a cart whose copy has arrived without an answer is not copied again', async () => {
  useUserStore.setState({ id: '2' });
  let pieces = 0;
  let copies = 0;
  let isOnline = true;
  jest.spyOn(gqlClient, 'request').mockImplementation(async ({ document }) => {
    if (document.includes('mutation clone')) {
      copies += 1;
      pieces += 1;
      isOnline = false;
    }
    if (!isOnline) throw new Error('Network request failed');
    return { cart: { items: pieces ? [{ quantity: pieces }] : [] } } as never;
  });
  const { result: hook } = renderHook(useMoveCart, { wrapper: QueryClient });
  expect(await act(() => hook.current(redirect))).toBe(false);
  isOnline = true;
  expect(await act(() => hook.current(redirect))).toBe(true);
  expect(copies).toBe(1);
});
