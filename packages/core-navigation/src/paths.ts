import {
  getActionFromState as buildAction,
  getStateFromPath as matchPath,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { config, isStackName, Routes, type StackName } from 'core-routes';
import { isSecretName, isWebAddress } from 'core-utils';

const table = config as Parameters<typeof matchPath<object>>[1];

type State = NavigationState | PartialState<NavigationState>;
export type LinkState = ReturnType<typeof matchPath>;

export interface LinkTarget {
  name: string;
  params: Record<string, unknown>;
}

type Nested = { screen?: string; params?: Nested; pop?: boolean };

/** A navigator that has not been drawn yet holds its screen in its parameters. */
const findNested = (name: string, params: Nested = {}): LinkTarget =>
  params.screen ? findNested(params.screen, params.params) : { name, params: { ...params } };

/** The route that a link leads to, below all navigators. */
export function findTarget(state: State | undefined): LinkTarget | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  return route.state ? findTarget(route.state) : findNested(route.name, route.params as Nested);
}

const isKnown = (path: string) => {
  const target = findTarget(matchPath(path, table));
  return target !== undefined && target.name !== Routes.NOT_FOUND;
};

/** Where each stack's screens have their paths, and the stack that a screen without a place there opens in. */
const STACK_PATHS: Record<StackName, { prefix: string; home: StackName }> = {
  Home: { prefix: '', home: 'Home' },
  HomeSearch: { prefix: 'home', home: 'HomeSearch' },
  Shopping: { prefix: 'shopping', home: 'Home' },
  ShoppingSearch: { prefix: 'shopping', home: 'Home' },
  WishlistList: { prefix: 'wishlist', home: 'Home' },
  Outfits: { prefix: 'outfits', home: 'Home' },
  Cart: { prefix: 'cart', home: 'Home' },
  Profile: { prefix: 'profile', home: 'Home' },
};

/** The path of a server's link inside a stack. Not every stack has every screen: `withRewrites` finds the place. */
export const createStackPath = (link: string, stack: StackName) =>
  [...STACK_PATHS[stack].prefix.split('/'), ...link.split('/'), stack]
    .filter(Boolean)
    .reduce((path, segment) => `${path}/${segment}`, '');

/**
 * Links of the server name a thing ("category/5", "releases") and not the stack that shows it, while listings and
 * details have a stack in their path. This drops or adds the stack's parts until the path names a screen; a thing that
 * a stack has no screen for opens in the Home stack.
 */
export function withRewrites(path: string) {
  const [address = '', query] = path.split(/(?=\?)/, 2);
  const segments = address.split('/').filter(Boolean);
  const last = segments[segments.length - 1];
  const stack = isStackName(last) ? last : undefined;
  const { prefix, home } = STACK_PATHS[stack ?? 'Home'];
  const thing = stack ? segments.slice(0, -1) : segments;
  const isPrefixed = prefix !== '' && thing[0] === prefix;
  const bare = isPrefixed ? thing.slice(1) : thing;

  // A link to the shop's first page.
  if (bare.length === 0) return 'home';

  const candidates = [
    segments,
    thing,
    [...bare, home],
    bare,
    ...(segments[0] === 'shopping' ? [[...segments, 'Shopping']] : []),
  ];
  const found = candidates.find((candidate) => {
    const target = findTarget(matchPath(candidate.join('/'), table));
    if (!target || target.name === Routes.NOT_FOUND) return false;
    // A stack's name must not stand in for an e-mail or an id that the link lacks.
    const end = candidate[candidate.length - 1];
    return !isStackName(end) || target.params.stack === end;
  });
  return (found ?? segments).join('/') + (query ?? '');
}

/** A path with broken percent signs can't be decoded. */
function isReadable(path: string) {
  try {
    return decodeURIComponent(path) !== '';
  } catch {
    return false;
  }
}

/** The stacks that the screens of a tab belong to. Filters and product choices are kept by stack. */
const STACKS_OF_TABS: Record<string, StackName[]> = {
  [Routes.HOME]: ['Home', 'HomeSearch', 'Outfits'],
  [Routes.SHOPPING]: ['Shopping', 'ShoppingSearch'],
  [Routes.WISHLIST]: ['WishlistList'],
  [Routes.MY_CART]: ['Cart'],
  [Routes.FILTER]: ['Home', 'HomeSearch', 'Shopping', 'ShoppingSearch', 'Outfits'],
};

type LinkedParams = { stack?: StackName } | undefined;

/** Anybody can write a link: a stack that the screen's tab doesn't have gives way to the screen's own. */
function keepFittingStack(params: LinkedParams, navigator: string) {
  if (!params?.stack || STACKS_OF_TABS[navigator]?.includes(params.stack)) return params;
  const { stack: _, ...rest } = params;
  return navigator === Routes.FILTER ? { ...rest, stack: 'Home' } : rest;
}

/** Leaves out the routes' paths: a route that knows its link's path would show it in the address bar, secrets included. */
const tidy = (state: PartialState<NavigationState>, navigator = ''): PartialState<NavigationState> => ({
  ...state,
  routes: state.routes.map(({ path: _, ...route }) => ({
    ...route,
    ...(route.params && { params: keepFittingStack(route.params as LinkedParams, navigator) }),
    ...(route.state && { state: tidy(route.state as PartialState<NavigationState>, route.name) }),
  })),
});

const HOME = matchPath('home', table) as PartialState<NavigationState>;

/** The screens of web pages open no other addresses, whatever a link asks for. */
function leadsOffTheWeb(state: State) {
  const { name, params } = findTarget(state) ?? {};
  return (name === Routes.WEB || name === Routes.WEB_CART) && !isWebAddress(String(params?.url));
}

/** The navigation state of a link's path, or nothing for links that only pass through. */
export function getStateFromPath(path: string): LinkState {
  if (path.replace(/^\/+/, '') === '' || path.includes('oauthredirect')) return undefined;
  const state = matchPath(isReadable(path) ? withRewrites(path) : 'home', table);
  return state && tidy(leadsOffTheWeb(state) ? HOME : state);
}

const returnToOpenScreens = (params: Nested): Nested =>
  params.screen
    ? { ...params, pop: true, ...(params.params && { params: returnToOpenScreens(params.params) }) }
    : params;

/** The move that a link makes. A screen that is open already is returned to, as everywhere in the app. */
export const getActionFromState: typeof buildAction = (state, options) => {
  const action = buildAction(state, options);
  if (action?.type !== 'NAVIGATE') return action;
  const { payload } = action as Extract<typeof action, { type: 'NAVIGATE' }>;
  const params = payload.params && returnToOpenScreens(payload.params as Nested);
  return { ...action, payload: { ...payload, params, pop: true } } as typeof action;
};

function findPattern(name: string, screens: object): string | undefined {
  for (const [key, entry] of Object.entries(screens) as [string, string | { path?: string; screens?: object }][]) {
    const pattern = typeof entry === 'string' ? entry : entry.path;
    if (key === name) return pattern;
    const below = typeof entry === 'object' && entry.screens ? findPattern(name, entry.screens) : undefined;
    if (below) return below;
  }
  return undefined;
}

/**
 * The address that a browser shows: what the path names and nothing else, and no secret. A screen that a secret opens
 * shows the nearest address above it.
 */
export function getPathFromState(state: State): string {
  const target = findTarget(state);
  const pattern = target && findPattern(target.name, config.screens);
  if (!target || !pattern || pattern === '*') return '/';
  const segments = pattern.split('/');
  const parameterOf = (segment: string) => /^:(\w+)/.exec(segment)?.[1];
  if (!segments.some((segment) => isSecretName(parameterOf(segment) ?? ''))) {
    const filled = segments.map((segment) => {
      const name = parameterOf(segment);
      return name ? encodeURIComponent(String(target.params[name] ?? '')) : segment;
    });
    return `/${filled.filter(Boolean).join('/')}`;
  }
  while (segments.length > 0 && (segments.some((segment) => segment.startsWith(':')) || !isKnown(segments.join('/'))))
    segments.pop();
  return `/${segments.join('/')}`;
}
