import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useCartQuery, useNavigationQuery } from '../contract/generated';
import { queryClient, resetCache } from './cache';
import { QueryClient } from './QueryClient';

it('leaves nothing of the old shop after a change', async () => {
  const request = jest.fn();
  const { result } = renderHook(() => useCartQuery({ request }), { wrapper: QueryClient });
  act(() => void queryClient.setQueryData(useCartQuery.getKey(), { cart: { id: 'old' } }));
  act(() => void queryClient.setQueryData(useNavigationQuery.getKey(), { navigation: [] }));

  let answerLate = (_cart: object) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isFetching).toBe(true));

  request.mockResolvedValueOnce({ cart: { id: 'new' } });
  const seen: unknown[] = [];
  const unsubscribe = queryClient.getQueryCache().subscribe(() => seen.push(result.current.data?.cart?.id));
  await act(resetCache);
  answerLate({ cart: { id: 'late' } });

  await waitFor(() => expect(result.current.data).toEqual({ cart: { id: 'new' } }));
  expect(queryClient.getQueryData(useNavigationQuery.getKey())).toBeUndefined();
  unsubscribe();
});
