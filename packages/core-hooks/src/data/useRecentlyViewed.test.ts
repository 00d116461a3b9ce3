import { act, renderHook, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient } from 'core-api';
import { useProductsStore } from 'core-stores';

import { useRecentlyViewed } from './useRecentlyViewed';

it('keeps the products in sight while one more is added, and shows none of them to the next customer', async () => {
  const request = jest.spyOn(gqlClient, 'request').mockResolvedValue({ products: { showcases: null } });
  const view = (id: string) => act(() => useProductsStore.getState().setViewProduct(id));
  view('1');
  const { result } = renderHook(() => useRecentlyViewed(), { wrapper: QueryClient });
  await waitFor(() => expect(result.current.data).toBeDefined());

  request.mockReturnValue(new Promise(() => {}));
  view('2');
  expect(result.current.data).toBeDefined();

  act(() => useProductsStore.reset());
  expect(result.current.data).toBeUndefined();
  view('3');
  expect(result.current.data).toBeUndefined();
});
