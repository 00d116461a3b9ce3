/*
 * Checks that the editor counts as filled only after a guest has logged in and the saved sizes
 * have reached the store.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import {
  gqlClient,
  LoginUserDocument,
  QueryClient,
  queryClient,
  requestMiddleware,
  responseMiddleware,
} from 'core-api';
import { useSaveMySizesStore } from 'core-stores';

import { visitShop } from '../../sample-shop/visitShop';
import { useFilledSizes } from './useFilledSizes';

visitShop();
// Puts the middleware on the client before the test, so the login passes through it as well.
beforeAll(() => Object.assign(gqlClient.requestConfig, { requestMiddleware, responseMiddleware }));
afterAll(() => queryClient.clear());

it('waits for the customer’s own sizes when a guest has opened the editor', async () => {
  const { result } = renderHook(useFilledSizes, { wrapper: QueryClient });
  expect(result.current).toBe(false);
  await act(() => gqlClient.request(LoginUserDocument, { input: { email: 'alex@example.com', password: 'sneakers' } }));
  // The sizes arrive by a request and an effect after the login, so the test has to wait.
  await waitFor(() => expect(result.current).toBe(true));
  expect([...useSaveMySizesStore.getState().sizes.values()].map(({ value }) => value)).toEqual(['42', 'M']);
});
