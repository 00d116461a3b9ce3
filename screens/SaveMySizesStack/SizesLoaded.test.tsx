/*
 * Checks that a failed load of the customer's own sizes offers a retry, and that pressing it leads
 * to the content once the request succeeds.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient } from 'core-api';
import { useSaveMySizesStore, useUserStore } from 'core-stores';
import { Text } from 'core-ui';
import 'locales';

import { SizesLoaded } from './SizesLoaded';

afterAll(() => queryClient.clear());

it('offers another try when the customer’s own sizes could not be loaded', async () => {
  useUserStore.setState({ authState: 'authenticated' });
  // The store has to be unfilled here, as a failure is no longer shown once the sizes are filled
  // in.
  useSaveMySizesStore.getState().resetSizes();
  let isDown = true;
  jest.spyOn(gqlClient, 'request').mockImplementation(async ({ document }) => {
    // The catalogue answers each time, so the customer query alone can cause the error.
    if (!document.includes('query customer')) return { products: { sizes: [] } } as never;
    if (isDown) throw Object.assign(new Error(), { response: { errors: [{ message: 'No customer now' }] } });
    return { viewer: { sizes: [] } } as never;
  });
  render(
    <QueryClient>
      <SizesLoaded>{() => <Text>Sizes</Text>}</SizesLoaded>
    </QueryClient>,
  );
  const retry = await screen.findByText('Try again');
  isDown = false;
  fireEvent.press(retry);
  expect(await screen.findByText('Sizes')).toBeTruthy();
});
