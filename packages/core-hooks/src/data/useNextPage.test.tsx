import { act, renderHook, waitFor } from '@testing-library/react-native';
import { gqlClient, QueryClient, useInfiniteReleasesListingQuery } from 'core-api';

import { useNextPage } from './useNextPage';

const pageOf = (id: string) => ({ releases: { listing: { raffles: [{ id }] } } });

it('loads the next page once a refresh is through', async () => {
  let answer: (page: object) => void = () => undefined;
  const slowAnswer = new Promise<object>((resolve) => {
    answer = resolve;
  });
  jest
    .spyOn(gqlClient, 'request')
    .mockResolvedValueOnce(pageOf('1'))
    .mockReturnValueOnce(slowAnswer)
    .mockResolvedValueOnce(pageOf('2'));
  const { result } = renderHook(
    () => {
      const query = useInfiniteReleasesListingQuery(
        gqlClient,
        { page: 1 },
        { getNextPageParam: (_, pages) => ({ page: pages.length + 1 }) },
      );
      return { ...query, loadNextPage: useNextPage(query) };
    },
    { wrapper: QueryClient },
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));

  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isRefetching).toBe(true));
  act(() => void result.current.loadNextPage());
  answer(pageOf('1'));
  await waitFor(() => expect(result.current.data?.pages).toEqual([pageOf('1'), pageOf('2')]));
});
