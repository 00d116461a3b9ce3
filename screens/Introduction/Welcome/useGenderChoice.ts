import type { SizeKind } from 'core-api';
import { Config } from 'core-config';
import { goFlow, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { analyticsScreensMap, Firebase, setAffiliateCookie } from 'core-services';
import { useUserStore } from 'core-stores';
import { atMost } from 'core-utils';
import { useRef, useState } from 'react';

import { prefetchHomePageQuery, prefetchLoyaltyQuery, prefetchReleasesListingQuery } from './prefetch';

/** On a slow network the answers arrive while the shopper reads the next steps. */
const PATIENCE = 4000;

const prepare = (gender: SizeKind) =>
  Promise.all([
    Config.IS_TROVANA && prefetchReleasesListingQuery(),
    Firebase.Analytics.logEvent('gender_select', {
      gender_preference: gender.toLowerCase(),
      location: analyticsScreensMap[Routes.WELCOME]?.screenType ?? null,
    }),
    prefetchHomePageQuery(gender),
    prefetchLoyaltyQuery(),
    setAffiliateCookie(useUserStore.getState().publicShopUrl),
  ]);

/** Readies the home page for the chosen catalogue, then goes on. `applying` is the choice under way. */
export function useGenderChoice() {
  const navigation = useAppNavigation();
  const [applying, setApplying] = useState<SizeKind | null>(null);
  const latest = useRef<symbol>(undefined);

  const choose = async (gender: SizeKind) => {
    const own = Symbol(gender);
    latest.current = own;
    setApplying(gender);
    await atMost(PATIENCE, prepare(gender));
    // Of two presses the last one counts.
    if (latest.current !== own) return;
    setApplying(null);
    useUserStore.getState().setGender(gender);
    // Whoever has opened the list of countries meanwhile stays there.
    if (navigation.isFocused()) goFlow(navigation, Routes.ENTRANCE, { name: Routes.NOTIFICATIONS });
  };

  return { applying, choose };
}
