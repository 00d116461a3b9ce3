/*
 * Checks what the user is told when the request for an extension fails on the network: the date in
 * the order decides between success and error.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient } from 'core-api';
import { useAlertsStore } from 'core-stores';
import 'locales';

import { ExtendOrder } from './ExtendOrder';

it.each([
  ['has worked when the store keeps the order for longer', '2026-03-08', 'The order has been extended'],
  ['has failed when the date is the old one', '2026-03-05', 'Network Error'],
])('an extension whose answer got lost %s', async (_, reservedUntil, message) => {
  // The store outlives a test, so the first case's alert would still be there in the second.
  useAlertsStore.setState({ alerts: [] });
  // Only the mutation throws; other requests get an order with the case's date.
  jest.spyOn(gqlClient, 'request').mockImplementation(async (operation) => {
    if (JSON.stringify(operation).includes('extendPickupTime')) throw new Error('Network request failed');
    return { orders: { detail: { pickupInfo: { reservedUntil } } } } as never;
  });
  render(<ExtendOrder orderId="7" reservedUntil="2026-03-05" />, { wrapper: QueryClient });
  fireEvent.press(screen.getByRole('button', { name: 'Extend the shipment' }));
  await waitFor(() => expect(useAlertsStore.getState().alerts).toMatchObject([{ message }]));
});
