import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useUserStore } from 'core-stores';
import { Dropped } from 'core-utils';
import type { ReactNode } from 'react';

import {
  type CartQuery,
  UpdateProductQuantityDocument,
  useAddProductMutation,
  useCartQuery,
  useInfiniteCustomerListsDetailQuery,
  useInfiniteProductsListingQuery,
  useProductDetailQuery,
  useRemoveAddressMutation,
} from './generated';

const request = jest.fn();
const client = { request };
let queryClient: QueryClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

beforeEach(() => {
  request.mockReset();
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Number.POSITIVE_INFINITY } } });
});
afterEach(() => queryClient.clear());

it('names the entries of the cache', () => {
  expect(useCartQuery.getKey()).toEqual(['cart']);
  expect(useCartQuery.getKey({})).toEqual(['cart', {}]);
  expect(useProductDetailQuery.getKey({ id: '1' })).toEqual(['productDetail', { id: '1' }]);
  expect(useProductDetailQuery.getKey()).toHaveLength(2);
  expect(useInfiniteProductsListingQuery.getKey()[0]).toBe('productsListing.infinite');
  expect(useAddProductMutation.getKey()).toEqual(['addProduct']);
});

it('sends every fragment once, in the order of first use', () => {
  const fragments = [...UpdateProductQuantityDocument.matchAll(/^fragment (\w+)/gm)].map(([, name]) => name);
  expect(fragments.join(' ')).toBe(
    'CartData CartProductData BadgeData CarrierData MoneyData StoreData VoucherData CartEcommerceData AddressData ' +
      'PaymentData PickupPointData StoreAddressData CoordinatesData OpeningHourData CountryData GiftThresholdData ' +
      'GiftData CartWarningData',
  );
});

it('pages with the variables that the next page changes', async () => {
  const page = (nextPage: number) => ({ customerLists: { detail: { products: { nextPage } } } });
  request.mockResolvedValueOnce(page(2)).mockResolvedValueOnce(page(0));

  const { result } = renderHook(
    () =>
      useInfiniteCustomerListsDetailQuery(
        client,
        { uuid: 'a', page: 1 },
        {
          getNextPageParam: ({ customerLists }) => {
            const nextPage = customerLists?.detail?.products?.nextPage;
            return nextPage ? { page: nextPage } : undefined;
          },
        },
      ),
    { wrapper },
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());

  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(request.mock.calls.map(([{ variables }]) => variables)).toEqual([
    { uuid: 'a', page: 1 },
    { uuid: 'a', page: 2 },
  ]);
});

it('tells how each fetch of a query ended, but not what the app writes', async () => {
  const onSuccess = jest.fn();
  const onError = jest.fn();
  const answer: CartQuery = { cart: { id: 'server' } };
  const failure = new Error('Network request failed');
  request.mockResolvedValueOnce(answer).mockResolvedValueOnce(answer).mockRejectedValueOnce(failure);

  const { result } = renderHook(() => useCartQuery(client, undefined, { onSuccess, onError }), { wrapper });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith(answer));

  act(() => void queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart: null }));
  await waitFor(() => expect(result.current.data).toEqual({ cart: null }));
  expect(onSuccess).toHaveBeenCalledTimes(1);

  await act(() => result.current.refetch());
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(2));
  expect(onError).not.toHaveBeenCalled();

  await act(() => result.current.refetch());
  await waitFor(() => expect(onError).toHaveBeenCalledWith(failure));
  expect(onSuccess).toHaveBeenCalledTimes(2);
});

it.each([
  ['in the name of the next customer', { endedSessions: 1 }],
  ['to the next shop', { shopUrl: 'https://shop.example/de/graphql/' }],
])('sends nothing %s that has waited for its turn', async (_, change) => {
  request.mockClear();
  let answer = (_: object) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const onError = jest.fn();
  const { result } = renderHook(() => useRemoveAddressMutation(client, { scope: { id: 'addresses' }, onError }), {
    wrapper,
  });
  await act(async () => result.current.mutate({ addressId: 'first' }));
  await act(async () => result.current.mutate({ addressId: 'second' }));

  act(() => useUserStore.setState(change));
  await act(async () => answer({}));

  await waitFor(() => expect(onError.mock.calls[0]?.[0]).toBeInstanceOf(Dropped));
  expect(request).toHaveBeenCalledTimes(1);
});
