import { QueryClient } from '@tanstack/react-query';

const HOUR = 3_600_000;

/** The one cache of the server's answers. Screens reach it through the provider, other code reads it here. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: 2 * HOUR,
      staleTime: HOUR,
      retry: 1,
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
      networkMode: 'always',
    },
    // Otherwise a button pressed without a network would wait for ever, and send once nobody expects it any more.
    mutations: { networkMode: 'always' },
  },
});

/**
 * Call it once another shop is chosen: stops the fetches under way, forgets every answer, and loads again what is on
 * screen. Ends when that is there.
 */
export async function resetCache() {
  const isLoaded = queryClient.resetQueries();
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
  await isLoaded;
}
