import { gqlClient, type RaffleQuery, useRaffleQuery } from 'core-api';

import { getFreshness, getNextLook } from './releaseTimes';

const getReleases = (answer?: RaffleQuery) => (answer?.releases?.raffle ? [answer.releases.raffle] : []);

/** One limited release. It is asked for again as soon as it opens or closes, also while it is on the screen. */
export const useRelease = (releaseId = '') =>
  useRaffleQuery(
    gqlClient,
    { id: releaseId },
    {
      enabled: releaseId !== '',
      select: (answer) => answer.releases?.raffle ?? null,
      staleTime: ({ state }) => getFreshness(getReleases(state.data), state.dataUpdatedAt),
      refetchInterval: ({ state }) => getNextLook(getReleases(state.data)),
    },
  );
