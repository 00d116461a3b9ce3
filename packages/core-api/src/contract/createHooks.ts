// biome-ignore-all lint/correctness/noComponentHookFactories: each factory runs once for an operation, when the contract loads

import {
  type GetNextPageParamFunction,
  type InfiniteData,
  type QueryFunction,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
  type UseMutationOptions,
  type UseMutationResult,
  type UseQueryOptions,
  type UseQueryResult,
  useInfiniteQuery,
  useMutation,
  useQuery,
} from '@tanstack/react-query';
import { Dropped } from 'core-utils';

import type { RequestOptions } from '../client/createClient';
import { rememberVisit } from '../client/session';
import { type QueryEvents, useQueryEvents } from './useQueryEvents';

type Client = { request: <TData>(options: RequestOptions) => Promise<TData> };

/** The variables may be left out when the operation requires none of them. */
export type Arguments<TVariables, TOptions> =
  Record<string, never> extends TVariables
    ? [variables?: TVariables, options?: TOptions, headers?: HeadersInit]
    : [variables: TVariables, options?: TOptions, headers?: HeadersInit];

type GetKey<TVariables> = (variables?: TVariables) => QueryKey;

type Fetcher<TData, TVariables> = (
  client: Client,
  variables?: TVariables,
  headers?: HeadersInit,
) => () => Promise<TData>;

type QueryOptions<TData, TSelected> = Omit<UseQueryOptions<TData, Error, TSelected>, 'queryKey' | 'queryFn'> &
  QueryEvents<TData>;

export interface QueryHook<TData, TVariables> {
  <TSelected = TData>(
    client: Client,
    ...rest: Arguments<TVariables, QueryOptions<TData, TSelected>>
  ): UseQueryResult<TSelected>;
  document: string;
  getKey: GetKey<TVariables>;
  fetcher: Fetcher<TData, TVariables>;
}

type PageParam<TVariables> = Partial<TVariables> | undefined;

type InfiniteQueryOptions<TData, TVariables, TSelected> = Omit<
  UseInfiniteQueryOptions<TData, Error, TSelected, QueryKey, PageParam<TVariables>>,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam'
> &
  QueryEvents<InfiniteData<TData, PageParam<TVariables>>> & {
    /** Gives the variables that the next page changes, or nothing after the last page. */
    getNextPageParam?: GetNextPageParamFunction<PageParam<TVariables>, TData>;
  };

export interface InfiniteQueryHook<TData, TVariables> {
  <TSelected = InfiniteData<TData, PageParam<TVariables>>>(
    client: Client,
    ...rest: Arguments<TVariables, InfiniteQueryOptions<TData, TVariables, TSelected>>
  ): UseInfiniteQueryResult<TSelected>;
  getKey: GetKey<TVariables>;
  /** What the query library needs to load the first page. */
  describe: (client: Client, variables?: TVariables, headers?: HeadersInit) => PagesDescription<TData, TVariables>;
}

interface PagesDescription<TData, TVariables> {
  /** Knows no further page, as long as nobody says where the answers name it. */
  getNextPageParam: GetNextPageParamFunction<PageParam<TVariables>, TData>;
  initialPageParam: PageParam<TVariables>;
  queryKey: QueryKey;
  queryFn: QueryFunction<TData, QueryKey, PageParam<TVariables>>;
}

type MutationOptions<TData, TVariables, TContext> = Omit<
  UseMutationOptions<TData, Error, TVariables, TContext>,
  'mutationKey' | 'mutationFn'
>;

interface MutationHook<TData, TVariables> {
  <TContext = unknown>(
    client: Client,
    options?: MutationOptions<TData, TVariables, TContext>,
    headers?: HeadersInit,
  ): UseMutationResult<TData, Error, TVariables, TContext>;
  getKey: () => QueryKey;
  fetcher: Fetcher<TData, TVariables>;
}

interface Operation {
  name: string;
  document: string;
  /** Such an operation is never asked without variables, so its key always has a place for them. */
  requiresVariables?: boolean;
}

const createFetcher =
  <TData>(document: string): Fetcher<TData, object> =>
  (client, variables, requestHeaders) =>
  async () =>
    client.request<TData>({ document, variables, requestHeaders });

const createGetKey =
  <TVariables>(name: string, requiresVariables = false): GetKey<TVariables> =>
  (variables) =>
    variables === undefined && !requiresVariables ? [name] : [name, variables];

export function createQueryHook<TData, TVariables extends object>(operation: Operation): QueryHook<TData, TVariables> {
  const getKey = createGetKey<TVariables>(operation.name, operation.requiresVariables);
  const fetcher = createFetcher<TData>(operation.document);

  function useOperation<TSelected = TData>(
    client: Client,
    variables?: TVariables,
    { onSuccess, onError, ...options }: QueryOptions<TData, TSelected> = {},
    headers?: HeadersInit,
  ) {
    const queryKey = getKey(variables);
    useQueryEvents(queryKey, { onSuccess, onError });
    return useQuery({ ...options, queryKey, queryFn: fetcher(client, variables, headers) });
  }

  return Object.assign(useOperation, { document: operation.document, getKey, fetcher });
}

export function createInfiniteQueryHook<TData, TVariables extends object>(
  operation: Operation,
): InfiniteQueryHook<TData, TVariables> {
  const getKey = createGetKey<TVariables>(`${operation.name}.infinite`, operation.requiresVariables);
  const fetcher = createFetcher<TData>(operation.document);
  const describe: InfiniteQueryHook<TData, TVariables>['describe'] = (client, variables, headers) => ({
    getNextPageParam: () => undefined,
    initialPageParam: undefined,
    queryKey: getKey(variables),
    queryFn: ({ pageParam }) => fetcher(client, pageParam ? { ...variables, ...pageParam } : variables, headers)(),
  });

  function useOperation<TSelected = InfiniteData<TData, PageParam<TVariables>>>(
    client: Client,
    variables?: TVariables,
    { onSuccess, onError, ...options }: InfiniteQueryOptions<TData, TVariables, TSelected> = {},
    headers?: HeadersInit,
  ) {
    useQueryEvents(getKey(variables), { onSuccess, onError });
    return useInfiniteQuery({
      ...describe(client, variables, headers),
      ...options,
    });
  }

  return Object.assign(useOperation, { getKey, describe });
}

export function createMutationHook<TData, TVariables extends object>(
  operation: Operation,
): MutationHook<TData, TVariables> {
  const getKey = () => [operation.name];
  const fetcher = createFetcher<TData>(operation.document);
  /** By the variables of each press: whether the customer who pressed has left the shop since. */
  const leavers = new WeakMap<TVariables, () => boolean>();

  function useOperation<TContext = unknown>(
    client: Client,
    options?: MutationOptions<TData, TVariables, TContext>,
    headers?: HeadersInit,
  ) {
    return useMutation<TData, Error, TVariables, TContext>({
      ...options,
      mutationKey: getKey(),
      onMutate: (variables, context) => {
        leavers.set(variables, rememberVisit());
        return options?.onMutate?.(variables, context) as TContext;
      },
      mutationFn: async (variables) => {
        // Those of one scope wait for each other. What still waits must not be sent in the next customer's name, or to
        // the next shop.
        if (leavers.get(variables)?.()) throw new Dropped();
        return fetcher(client, variables, headers)();
      },
    });
  }

  return Object.assign(useOperation, { getKey, fetcher });
}
