import { act, renderHook, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient } from 'core-api';
import { useAlertsStore } from 'core-stores';

import { useUserWishlist } from './useUserWishlist';

it.each([
  ['is gone without a word when the shop has deleted it', false, 0],
  ['comes back with a reason when the shop has not', true, 1],
])('a deleted wishlist whose answer got lost %s', async (_, isStillThere, count) => {
  queryClient.clear();
  useAlertsStore.setState({ alerts: [] });
  let lists = [{ id: '1', name: 'Birthday' }];
  jest.spyOn(gqlClient, 'request').mockImplementation(async (operation) => {
    if (!JSON.stringify(operation).includes('customerListDelete')) return { viewer: { customerLists: lists } } as never;
    if (!isStillThere) lists = [];
    throw new Error('Network request failed');
  });
  const { result } = renderHook(() => useUserWishlist(), { wrapper: QueryClient });
  await waitFor(() => expect(result.current[0].customerLists).toHaveLength(1));
  act(() => result.current[1].deleteWishlist('1'));
  await waitFor(() => expect(queryClient.getMutationCache().getAll()[0]?.state.status).not.toBe('pending'));
  expect(result.current[0].customerLists).toHaveLength(count);
  expect(useAlertsStore.getState().alerts).toHaveLength(count);
});
