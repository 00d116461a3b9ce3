/*
 * Builds the sections of the profile list. useLinksData fetches the shop's menu and hands it to
 * createSections with the sign-in state, and passes the state of the query on beside the result.
 */
import {
  gqlClient,
  type NavigationItemDataFragment,
  type NavigationQuery,
  NavigationSectionType,
  useNavigationQuery,
} from 'core-api';
import { useAuthPrefetchQueries, useIsUserAuthenticated, useTranslation } from 'core-hooks';
import { Logger, nonNullableArray } from 'core-utils';
import { useEffect } from 'react';

/**
 * The type tells the rows apart, and general rows alone carry data, taken from the menu.
 */
export type ProfileItem =
  | { type: 'user' | 'club' | 'selectCountry' | 'gender' | 'privacyPolicy' | 'logout' | 'deleteAccount' }
  | ({ type: 'general' } & NavigationItemDataFragment);
export type ProfileItemType = ProfileItem['type'];

export interface ProfileSection {
  title?: string | null;
  data: ProfileItem[];
}

/**
 * The order matters: the row for deleting the account rounds its bottom corners, so it has to stay
 * last.
 */
const ACCOUNT_ITEMS: ProfileItem[] = [{ type: 'privacyPolicy' }, { type: 'logout' }, { type: 'deleteAccount' }];

/** Puts the shop's menu below what the app knows of the shopper. Without a menu there is nothing. */
export function createSections(
  menu: NavigationQuery['navigation'],
  isSignedIn: boolean,
  preferences: string,
): ProfileSection[] {
  if (!nonNullableArray(menu)) return [];
  const sections = menu.flatMap(({ type, title, items }) => {
    // A section without a type is dropped whole, whatever its items.
    if (!type) return [];
    const links = nonNullableArray(items) ? items.map((item) => ({ ...item, type: 'general' as const })) : [];
    return { title, data: type === NavigationSectionType.Account ? [...links, ...ACCOUNT_ITEMS] : links };
  });
  return [
    { data: [{ type: isSignedIn ? 'user' : 'club' }] },
    { title: preferences, data: [{ type: 'selectCountry' }, { type: 'gender' }] },
    ...sections,
  ];
}

export function useLinksData() {
  const { t } = useTranslation();
  const isSignedIn = useIsUserAuthenticated();
  const prefetchForms = useAuthPrefetchQueries();
  const query = useNavigationQuery(gqlClient);

  // Fetches for guests what signing in will need, and again once a shopper has signed out.
  useEffect(() => {
    if (!isSignedIn) prefetchForms().catch(Logger.sentry.captureException);
  }, [isSignedIn, prefetchForms]);

  return {
    data: createSections(query.data?.navigation, isSignedIn, t('screens.profile.shoppingPreferences')),
    error: query.error,
    isLoading: query.isLoading,
    isFetching: query.isFetching,
    // A rejection is caught and reported, so callers can await this without a catch of their own.
    refetch: async () => {
      await query.refetch().catch(Logger.sentry.captureException);
    },
  };
}
