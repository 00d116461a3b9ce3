import { gqlClient, queryClient, useRaffleQuery } from 'core-api';
import { Config } from 'core-config';
import { Logger } from 'core-utils';

/** Loads releases before they are opened. */
export async function prefetchReleasesDetail(ids?: string[] | null) {
  if (Config.IS_LUMISSE) return;
  if (!ids) {
    Logger.sentry.captureMessage('PrefetchReleasesDetail - No data to prefetch');
    return;
  }
  await Promise.all(
    ids.map((id) =>
      queryClient.fetchQuery({
        queryKey: useRaffleQuery.getKey({ id }),
        queryFn: useRaffleQuery.fetcher(gqlClient, { id }),
      }),
    ),
  ).catch(Logger.sentry.captureException);
}
