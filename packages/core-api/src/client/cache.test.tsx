import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useActiveFeaturesQuery, useCartQuery, useNavigationQuery } from '../contract/generated';
import { queryClient, resetCache } from './cache';
import { QueryClient } from './QueryClient';

it('leaves nothing of the old shop after a change', async () => {
  let answerLate = (_cart: object) => {};
  const request = jest
    .fn()
    .mockResolvedValueOnce({ cart: { id: 'old' } })
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce({ cart: { id: 'new' } });
  const { result } = renderHook(() => useCartQuery({ request }), { wrapper: QueryClient });
  await waitFor(() => expect(result.current.data?.cart?.id).toBe('old'));
  const requestFeatures = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({ activeFeatures: [] });
  const readFeatures = () =>
    renderHook(() => useActiveFeaturesQuery({ request: requestFeatures }).data, { wrapper: QueryClient }).result;
  const readers = [readFeatures(), readFeatures(), readFeatures()];
  queryClient.setQueryData(useNavigationQuery.getKey(), { navigation: [] });
  act(() => void result.current.refetch());

  await act(resetCache);
  answerLate({ cart: { id: 'late' } });

  await waitFor(() => expect(result.current.data?.cart?.id).toBe('new'));
  for (const reader of readers) await waitFor(() => expect(reader.current).toEqual({ activeFeatures: [] }));
  expect(queryClient.getQueryData(useNavigationQuery.getKey())).toBeUndefined();
});
