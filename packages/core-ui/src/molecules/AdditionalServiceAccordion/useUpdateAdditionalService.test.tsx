import { act, renderHook } from '@testing-library/react-native';
import { gqlClient, QueryClient, queryClient, useAdditionalServicesQuery, useCartQuery } from 'core-api';
import { useAlertsStore } from 'core-stores';

import { useUpdateAdditionalService } from './useUpdateAdditionalService';

const queryKey = useAdditionalServicesQuery.getKey();
const listOf = (inCart: boolean) => ({ checkout: { additionalServices: [{ id: '1', inCart }] } });

/** A server that keeps what it is told and needs a moment for each answer. */
function createServer() {
  const server = { inCart: false, fails: false, sent: [] as string[] };
  jest.spyOn(gqlClient, 'request').mockImplementation(async ({ document }: { document: string }) => {
    const [, name = ''] = /mutation (\w+)/.exec(document) ?? [];
    server.sent.push(name);
    await new Promise((resolve) => setTimeout(resolve, 20));
    if (server.fails) throw new Error('Network request failed');
    server.inCart = name === 'addAdditionalService';
    return { CartOps: { [name]: { cart: { id: name }, checkout: listOf(server.inCart).checkout } } };
  });
  return server;
}

function setUp() {
  queryClient.setQueryData(queryKey, listOf(false));
  const seen: unknown[] = [];
  queryClient.getQueryCache().subscribe(() => {
    const { checkout } = queryClient.getQueryData<ReturnType<typeof listOf>>(queryKey) ?? listOf(false);
    const inCart = checkout.additionalServices[0]?.inCart;
    if (inCart !== seen.at(-1)) seen.push(inCart);
  });
  const { result } = renderHook(() => useUpdateAdditionalService(), { wrapper: QueryClient });
  return { seen, change: result.current.onChange('1') };
}

/** Ends once the hook has heard of the end, too. */
const finish = (...changes: Promise<void>[]) =>
  act(async () => {
    await Promise.all(changes);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });

afterEach(() => queryClient.clear());

test('quick toggles reach the server one by one, and the switch follows the finger only', async () => {
  const server = createServer();
  const { seen, change } = setUp();
  await finish(change(true), change(false), change(true), change(false));
  expect(server.sent).toHaveLength(4);
  expect(server.inCart).toBe(false);
  expect(seen.slice(-4)).toEqual([true, false, true, false]);
  expect(queryClient.getQueryData(useCartQuery.getKey())).toEqual({ cart: { id: 'removeAdditionalService' } });
});

test('refused changes flip back to what the server holds, and tell the shopper', async () => {
  const server = createServer();
  server.fails = true;
  const { seen, change } = setUp();
  await finish(change(true), change(false));
  expect(seen).toContain(true);
  expect(queryClient.getQueryData(queryKey)).toEqual(listOf(false));
  expect(useAlertsStore.getState().alerts).toHaveLength(1);
});

test('a change that is refused after an accepted one leaves the accepted one', async () => {
  const server = createServer();
  const { change } = setUp();
  const accepted = change(true).then(() => {
    server.fails = true;
  });
  await finish(accepted, change(false));
  expect(server.inCart).toBe(true);
  expect(queryClient.getQueryData(queryKey)).toEqual(listOf(true));
});
