/*
 * Turns the places of the trending query into tabs and keeps track of the open one. The query runs
 * on the link's parameters and not on the provider's state, so changing tab or group leaves the
 * tabs as they are. The picked tab is kept here by its path and passed on to the provider as a
 * slug, which the header reads.
 */
import { gqlClient, type LinkDataFragment, useTrendingQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { useState } from 'react';

import { getPath, getPlaceSlug } from './slugs';
import { TrendingPlace } from './TrendingPlace';
import { actionSetPlaceSlug, useTrendingDispatch } from './TrendingProvider';

export interface TrendingTab {
  key: string;
  title: string;
  icon?: string;
}

const createTab = (place: LinkDataFragment): TrendingTab => ({
  key: getPath(place),
  title: place.title ?? '',
  icon: place.image ?? undefined,
});

/**
 * Each tab needs a key of its own, so of several places with one path the first stays: a, b, a
 * becomes a, b.
 */
function createTabs(places?: LinkDataFragment[] | null) {
  const tabs = (places ?? []).map(createTab);
  return tabs.filter(({ key }, index) => tabs.findIndex((other) => other.key === key) === index);
}

/** Pages further away than this are not drawn. */
const REACH = 2;

/** The tabs, one for each place. The first one is open where the link names none of them. */
export function useTabView() {
  const { placeSlug = '', groupSlug = '' } = useParams('Trending');
  const dispatch = useTrendingDispatch();
  const [picked, setPicked] = useState<string>();
  const query = useTrendingQuery(gqlClient, { groupSlug, placeSlug }, { select: ({ products }) => products?.trending });

  const routes = createTabs(query.data?.places);
  // Until a tab is picked the link's place decides. No match gives -1, which `Math.max` below
  // turns into the first tab.
  const isOpen = ({ key }: TrendingTab) => (picked === undefined ? getPlaceSlug(key) === placeSlug : key === picked);
  const index = Math.max(0, routes.findIndex(isOpen));

  return {
    routes,
    index,
    groups: query.data?.groups ?? [],
    isLoading: query.isPending,
    isFetching: query.isFetching,
    error: query.data ? null : query.error,
    refetch: query.refetch,
    // With index 3 open, 1 to 5 are drawn and the others are `null`, which unmounts their lists.
    renderScene: ({ route }: { route: TrendingTab }) =>
      Math.abs(routes.findIndex(({ key }) => key === route.key) - index) > REACH ? null : (
        <TrendingPlace placeSlug={getPlaceSlug(route.key)} />
      ),
    onIndexChange: (next: number) => {
      const key = routes[next]?.key ?? '';
      setPicked(key);
      const slug = getPlaceSlug(key);
      if (slug) actionSetPlaceSlug(dispatch, slug);
    },
  };
}
