import type { LinkingOptions } from '@react-navigation/native';
import { gqlClient, useDetectDeeplinkRedirectQuery } from 'core-api';
import { Config } from 'core-config';
import { config } from 'core-routes';
import { Brevo } from 'core-services';
import { addDeepLinkFilters, addSortBy, useFiltersStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

import { handleUrlParams } from './linkParameters';
import type { RootParamList } from './params';
import { getActionFromState, getPathFromState, getStateFromPath } from './paths';
import { platformLinks } from './platformLinks';
import { createPrefixLinks } from './prefixes';

const NEW_PASSWORD = 'auth/forgot-password/new-password';
/** The start doesn't wait longer for the server to say where a link leads; a late answer opens behind it. */
const START_PATIENCE = 3000;

const isWebLink = (url: string) => /^https?:\/\//i.test(url);

/** Links that belong to the app itself, or to a sign-in or payment on its way back. */
const isPassedThrough = (url: string) =>
  !/^https?:/i.test(url) &&
  ['oauthredirect', `fb${Config.FACEBOOK_APP_ID}`, Config.SCHEME, 'x-callback-url/paypal-sdk/'].some((marker) =>
    url.includes(marker),
  );

/** Names a page in reports: its site, country and kind. What follows can hold keys, such as that of a new password. */
const namePage = (url: string) => /^(?:https?:\/\/)?((?:[^/?#]+\/?){0,3})/i.exec(url)?.[1] ?? '';

const inApp = (path: string) => platformLinks.base + path;

/** Where a link to the shop's web pages leads inside the app. */
export async function detectDeeplinkRedirect(url: string) {
  const { introductionSeen } = useUserStore.getState();
  try {
    await handleUrlParams(url);
    if (!introductionSeen && !url.includes(NEW_PASSWORD)) return inApp('onboarding/welcome');
    const answer = await useDetectDeeplinkRedirectQuery.fetcher(gqlClient, { url })();
    const redirect = answer.detectDeeplinkRedirect;
    if (!redirect?.link) {
      const page = namePage(url);
      Logger.sentry.captureMessage(`DeepLinkRedirect - ${page}`, {
        extra: { link: redirect?.link, url: page },
        tags: { scope: 'deepLinking', url: page },
      });
      return inApp(isWebLink(url) ? `web/${encodeURIComponent(url)}` : 'home');
    }
    const { dispatch } = useFiltersStore.getState().Home;
    const { filters, orderBy, orderWay } = redirect;
    if (filters) addDeepLinkFilters(dispatch, { selectedFilters: filters });
    if (orderBy || orderWay) {
      addSortBy(dispatch, { sortBy: { orderBy: orderBy ?? null, orderWay: orderWay?.toUpperCase() ?? null } });
    }
    return inApp(redirect.link);
  } catch (error) {
    Logger.sentry.captureException(error);
    return inApp('home');
  }
}

/** Of two links the last one wins, however long the server takes for each. */
let newest = 0;
let deliverLate: ((url: string) => void) | undefined;

async function resolve(url: string, deliver: (url: string) => void) {
  newest += 1;
  const turn = newest;
  const target = isPassedThrough(url) ? url : await detectDeeplinkRedirect(url);
  if (turn === newest) deliver(target);
}

async function getInitialURL() {
  const url = (await platformLinks.getInitialLink()) ?? (await Brevo.getInitialURL());
  if (!url) return null;
  if (isPassedThrough(url)) return url;
  return new Promise<string | null>((start) => {
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      start(null);
    }, START_PATIENCE);
    void resolve(url, (target) => {
      clearTimeout(timer);
      if (isLate) deliverLate?.(target);
      else start(target);
    });
  });
}

function subscribe(listener: (url: string) => void) {
  deliverLate = listener;
  const stop = platformLinks.onLink((url) => void resolve(url, listener));
  return () => {
    deliverLate = undefined;
    stop();
  };
}

export const linking = {
  prefixes: [platformLinks.base, ...createPrefixLinks(Config.STAGE)],
  config: config as LinkingOptions<RootParamList>['config'],
  getInitialURL,
  subscribe,
  getStateFromPath,
  getPathFromState,
  getActionFromState,
} satisfies LinkingOptions<RootParamList>;
