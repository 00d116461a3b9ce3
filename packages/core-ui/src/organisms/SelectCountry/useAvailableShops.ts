import { type AvailableShopsQuery, gqlClient, queryClient, useAvailableShopsQuery } from 'core-api';
import type { RouteName } from 'core-routes';
import { useUserStore } from 'core-stores';
import { getDeviceLocale, Logger } from 'core-utils';
import { useEffect } from 'react';

import { isValidShop, type ValidShop } from './createShop';
import { shopFlags } from './shopFlags';
import { adoptShop } from './switchShop';

type Offers = AvailableShopsQuery['availableShops'];
type Options = Parameters<typeof useAvailableShopsQuery<AvailableShopsQuery>>[2];

export type ShopRow = ValidShop & { icon?: (typeof shopFlags)[string] };

const readShops = (offers: Offers): ShopRow[] =>
  (offers ?? [])
    .map((offer) => offer.shop)
    .filter(isValidShop)
    .map((shop) => ({ ...shop, icon: shopFlags[shop.id] }));

function findSuggestion(offers: Offers) {
  const suggested = (offers ?? []).filter((offer) => offer.suggested && isValidShop(offer.shop));
  return suggested.length === 1 ? suggested[0]?.shop?.id : undefined;
}

/** Several screens may read the same answer. */
const considered = new WeakSet<AvailableShopsQuery>();

/**
 * Someone new gets the shop that the server suggests, unless it leaves the choice open. After the first run a cart can be
 * in the shop for everybody else, and a look at the list must not lead away from it.
 */
function considerSuggestion(answer: AvailableShopsQuery, location?: RouteName) {
  const { id, introductionSeen } = useUserStore.getState();
  if (id || introductionSeen || considered.has(answer)) return;
  considered.add(answer);
  if (!answer.availableShops) return;
  const [suggestion, ...others] = answer.availableShops.filter((offer) => offer.suggested);
  if (!suggestion?.shop) Logger.warn('No suggested shop found');
  else if (others.length > 0) Logger.warn('More than one suggested shop found');
  else if (!isValidShop(suggestion.shop)) Logger.sentry.captureMessage('Shop is not valid');
  else adoptShop(suggestion.shop, location);
}

/** For ways into the app that lead past the choice of a shop. */
export async function adoptSuggestedShop(location?: RouteName) {
  const variables = { language: getDeviceLocale() };
  const answer = await queryClient.fetchQuery({
    queryKey: useAvailableShopsQuery.getKey(variables),
    queryFn: useAvailableShopsQuery.fetcher(gqlClient, variables),
  });
  considerSuggestion(answer, location);
}

/** The country shops for this phone's language. `location` is the screen on which a suggested one would be opened. */
export function useAvailableShops(location?: RouteName, options?: Options) {
  const query = useAvailableShopsQuery(gqlClient, { language: getDeviceLocale() }, options);
  const { data } = query;

  useEffect(() => {
    if (data) considerSuggestion(data, location);
  }, [data, location]);

  return { ...query, shops: readShops(data?.availableShops), suggestedShopId: findSuggestion(data?.availableShops) };
}
