import type { Arguments, InfiniteQueryHook, QueryHook } from '../contract/createHooks';
import { queryClient } from './cache';
import { gqlClient } from './gqlClient';

interface Options {
  retry?: boolean | number;
  staleTime?: number;
  gcTime?: number;
}

/**
 * Loads an answer before a screen asks for it, unless it is there: `prefetch(useRaffleQuery, { id })`. Ends when it has
 * come or failed, and never fails itself: the screen asks again.
 */
export const prefetch = <TData, TVariables extends object>(
  { getKey, fetcher }: Pick<QueryHook<TData, TVariables>, 'getKey' | 'fetcher'>,
  ...[variables, options]: Arguments<TVariables, Options>
) => queryClient.prefetchQuery({ ...options, queryKey: getKey(variables), queryFn: fetcher(gqlClient, variables) });

/**
 * Asks anew, however fresh the known answer is, or waits for the same question that is already on its way. Gives the
 * answer, which all screens show from then on, or fails.
 */
export const fetchNow = <TData, TVariables extends object>(
  { getKey, fetcher }: Pick<QueryHook<TData, TVariables>, 'getKey' | 'fetcher'>,
  ...[variables, options]: Arguments<TVariables, Omit<Options, 'staleTime'>>
) =>
  queryClient.fetchQuery({
    ...options,
    staleTime: 0,
    queryKey: getKey(variables),
    queryFn: fetcher(gqlClient, variables),
  });

/** The same as `prefetch` for the first page of a list. */
export const prefetchPages = <TData, TVariables extends object>(
  { describe }: Pick<InfiniteQueryHook<TData, TVariables>, 'describe'>,
  ...[variables, options]: Arguments<TVariables, Options>
) => queryClient.prefetchInfiniteQuery({ ...options, ...describe(gqlClient, variables) });
